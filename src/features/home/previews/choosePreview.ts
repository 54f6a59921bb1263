export interface PreviewCard {
  readonly id: string
  /** How far its upper edge lies below that of the list; negative when it is scrolled out above. */
  readonly top: number
  readonly height: number
}

/**
 * Which card moves in a list that rests: of those that begin in its upper half, the one nearest to the
 * upper edge if all of it is to be seen, else the one after it. Without any, the last one goes on for as long
 * as something of it shows.
 */
export function choosePreview(
  cards: readonly PreviewCard[],
  listHeight: number,
  currentId?: string,
): string | undefined {
  const shown = cards.filter(({ top, height }) => top < listHeight && top + height > 0)
  const [first, second] = shown
    .filter(({ top }) => top <= listHeight / 2)
    .toSorted((a, b) => distance(a) - distance(b))
  if (!first) return shown.find(({ id }) => id === currentId)?.id
  const isWhole = first.top >= 0 && first.top + first.height <= listHeight
  return (second && !isWhole ? second : first).id
}

/** Of its centre from the upper edge. */
const distance = ({ top, height }: PreviewCard) => Math.abs(top + height / 2)
