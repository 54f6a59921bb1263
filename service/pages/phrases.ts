import { inPhrases } from '../../src/ui/texts/inPhrases'

const shortText = /(?<=<(?:h1|h2|strong|small|summary><span|p class="intro")>)[^<&]+(?=<)/g

/**
 * Marks where the Japanese headings and other short texts of a web page may break, for the styles with
 * `word-break: var(--phrases)`. Only Chromium finds the phrases by itself, and takes no notice of the marks.
 */
export function markPhrases(html: string): string {
  return html.replace(shortText, (text) => inPhrases(text).replaceAll('\u200B', '<wbr>'))
}

export const phrasesStyle = `
:root { --phrases: auto-phrase; }
@supports (word-break: auto-phrase) { wbr { display: none; } }
@supports not (word-break: auto-phrase) { :lang(ja) { --phrases: keep-all; } }`
