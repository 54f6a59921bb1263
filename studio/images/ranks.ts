/*
 * Draws the numerals 1 to 15 and fills `rankPictures` with them while the module loads.
 */
import { letters } from './lettering'
import { down, linear, page, type Pictures, svg } from './picture'

const metals: Record<number, string[]> = {
  1: ['#FFF2B0', '#FFC21F', '#F08A00'],
  2: ['#FFFFFF', '#C9D1DE', '#8D98AB'],
  3: ['#FFD9B8', '#E08A4A', '#A9501B'],
}
const rest = ['#E6E8F0', '#A9ADBD', '#717589']

// The numerals overlap a thumbnail's lower edge; the rim in the page's colour keeps them apart.
function numeral(rank: number) {
  // The rim's stroke is 5 wide and half of it lies outside the outline, so the 5 extra units of
  // width make room for it on both sides.
  const { path, width } = letters(String(rank), { size: 62, weight: 900, spacing: 0.4 })
  return svg(
    Math.ceil(width + 5),
    48,
    `<defs>${linear('n', metals[rank] ?? rest, down)}</defs>` +
      `<path transform="translate(2 45.5)" d="${path}" fill="url(#n)" stroke="${page}" stroke-width="5" ` +
      `stroke-linejoin="round" paint-order="stroke"/>`,
  )
}

export const rankPictures: Pictures = {}
for (let rank = 1; rank <= 15; rank++) rankPictures[`images/ranking_${rank}.svg`] = numeral(rank)
