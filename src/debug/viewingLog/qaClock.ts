import { toJapanTimeText } from '../../core/japanTime'

/** Such as "2026-11-01 00:00:00", in Japan. */
export const japanText = (at: Date): string =>
  toJapanTimeText(at).slice(0, 'yyyy-MM-ddTHH:mm:ss'.length).replace('T', ' ')

/** The moment at which clocks in Japan show this text; undefined for what is no time. */
export function readJapanText(text: string): Date | undefined {
  if (!/^\d{4}-\d{2}-\d{2} \d{2}:\d{2}:\d{2}$/.test(text)) return undefined
  const at = new Date(`${text.replace(' ', 'T')}+09:00`)
  // Some browsers take 30 February for a day in March.
  return !Number.isNaN(at.getTime()) && japanText(at) === text ? at : undefined
}
