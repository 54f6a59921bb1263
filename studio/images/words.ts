import { letters } from './lettering'

export const locales = ['ja', 'en', 'ko', 'zh'] as const
export type Locale = (typeof locales)[number]

const families = { ja: 'Noto Sans CJK JP', ko: 'Noto Sans CJK KR', zh: 'Noto Sans CJK TC' }

type Style = { size: number; fill: string; bold?: boolean; anchor?: 'start' | 'middle' }

// A line of localized text for a rendered picture. English is drawn in the lettering of the badges,
// the others in the fonts of fonts-noto-cjk, which must be installed to render them.
export function words(locale: Locale, text: string, x: number, y: number, style: Style) {
  const { size, fill, bold = true, anchor = 'middle' } = style
  if (locale === 'en') {
    const { path, width } = letters(text, {
      size: size * 1.16,
      weight: bold ? 700 : 600,
      italic: false,
    })
    const left = anchor === 'middle' ? x - width / 2 : x
    return `<path fill="${fill}" transform="translate(${left} ${y})" d="${path}"/>`
  }
  return (
    `<text x="${x}" y="${y}" font-family="${families[locale]}" font-size="${size}" fill="${fill}" ` +
    `font-weight="${bold ? 700 : 400}" text-anchor="${anchor}">${text}</text>`
  )
}

export function perLocale<T>(name: string, draw: (locale: Locale) => T) {
  return Object.fromEntries(
    locales.map((locale) => [`images/localized/${name}_${locale}.png`, draw(locale)]),
  )
}
