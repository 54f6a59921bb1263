/** Made when it is first needed: the browser then loads a whole dictionary. */
let words: Intl.Segmenter | undefined

/** Particles and endings are written in these letters, and belong to the word before them. */
const endsPhrase = /[\p{Script=Hiragana}\p{Pe}\p{Pf}\p{Po}\s]$/u
const isWithinPhrase = /^[\p{Script=Hiragana}\p{Pe}\p{Pf}\p{Po}\sー]/u
/** Polite, and part of the word after it. */
const isPrefix = /^[ごお]$/

/** Marks where a Japanese text may break, with spaces of no width; `before` is what stands before it in its line. */
export function inPhrases(text: string, before = ''): string {
  if (!/\p{Script=Hiragana}/u.test(before + text) || text.includes('\u200B')) return text
  words ??= new Intl.Segmenter('ja', { granularity: 'word' })
  return Array.from(words.segment(text), ({ segment }) => {
    const mayBreak = endsPhrase.test(before) && !isPrefix.test(before)
    const isNew = mayBreak && (isPrefix.test(segment) || !isWithinPhrase.test(segment))
    before = segment
    return isNew ? `\u200B${segment}` : segment
  }).join('')
}
