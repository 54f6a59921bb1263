/*
 * Draws the labels for free episodes in four languages. `label` fixes a sign and its colours and
 * returns a function of the locale, which `perLocale` takes together with a base name. The ticket
 * is built in the same way, but with a shape and words of its own.
 */
import { at, down, linear, type Pictures, svg } from './picture'
import { type Locale, perLocale, words } from './words'

const free = { ja: '無料', en: 'FREE', ko: '무료', zh: '免費' }
const ticket = { ja: '無料チケット', en: 'FREE TICKET', ko: '무료 티켓', zh: '免費票券' }

export const green = ['#6BE34F', '#22A63B']
export const blue = ['#5FB4FF', '#2370F0']
/**
 * The disabled labels keep their sign and swap just the colours for these greys.
 */
const off = ['#8A8D9B', '#636676']

const stroke = (content: string) =>
  `<g fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${content}</g>`
export const clock = stroke('<circle cx="9" cy="9" r="7"/><path d="M9 5v4.2l2.8 1.7"/>')
export const advert =
  stroke('<rect x="1.5" y="2.5" width="15" height="12" rx="2.8"/>') +
  '<path fill="#fff" d="M7.3 6.3c0-.6.6-.9 1.1-.6l3.6 2.2c.5.3.5.9 0 1.2l-3.6 2.2c-.5.3-1.1 0-1.1-.6Z"/>'

// The label of a way to watch for free, 32 × 28: its sign over the word.
export function freeLabel(locale: Locale, sign: string, colours: string[]) {
  // The first colour without its # serves as the gradient's id, '#6BE34F' giving 6BE34F. Labels of
  // different colours can therefore share a drawing; two lists that start with the same colour
  // would share an id.
  const id = colours[0]!.slice(1)
  return (
    `<defs>${linear(id, colours, down)}</defs><rect width="32" height="28" rx="6.5" fill="url(#${id})"/>` +
    `<rect x=".5" y=".5" width="31" height="27" rx="6" fill="none" stroke="#fff" stroke-opacity=".35"/>` +
    at(9, 2.2, 0.78, sign) +
    words(locale, free[locale], 16, 24.6, { size: locale === 'en' ? 9 : 9.4, fill: '#fff' })
  )
}

const label = (sign: string, colours: string[]) => (locale: Locale) => ({
  svg: svg(32, 28, freeLabel(locale, sign, colours)),
  scale: 4,
})

/**
 * 120 × 36, the size of its picture. The notches of radius 5.5 run from 12.5 to 23.5, around the
 * middle at 18.
 */
const ticketShape =
  'M6 0h108a6 6 0 0 1 6 6v6.5a5.5 5.5 0 0 0 0 11V30a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6v-6.5a5.5 5.5 0 0 0 0-11V6a6 6 0 0 1 6-6Z'

export const labelPictures: Pictures = {
  ...perLocale('free_after_wait', label(clock, green)),
  ...perLocale('free_after_wait_disable', label(clock, off)),
  ...perLocale('free_after_ad', label(advert, blue)),
  ...perLocale('free_after_ad_disable', label(advert, off)),
  ...perLocale('rivomel', (locale) => ({
    svg: svg(
      120,
      36,
      `<defs>${linear('t', ['#FF7575', '#FFA800'], 'x2="1" y2="0"')}</defs><path fill="url(#t)" d="${ticketShape}"/>` +
        '<path stroke="#fff" stroke-opacity=".6" stroke-width="1.5" stroke-dasharray="3 3" d="M26 4v28"/>' +
        at(7.5, 9.5, 0.95, clock) +
        words(locale, ticket[locale], 71, 23, { size: locale === 'en' ? 13 : 12.5, fill: '#fff' }),
    ),
    scale: 3,
  })),
}
