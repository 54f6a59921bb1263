/*
 * Wraps a title and a body in the complete HTML document that the other pages share, with common
 * fonts, colours and spacing. The title is plain text and escaped here; the body must already be
 * HTML and only gets its phrase marks.
 */
import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { markPhrases, phrasesStyle } from './phrases'

/** A web page as the client shows it inside: dark, narrow, readable at arm's length. */
export function page(language: string, title: string, body: string): string {
  // The body comes after these styles, so a page's own style block can override them. The Latin
  // font's range leaves out U+00B7, so the middle dot comes from the next font in the list.
  // :lang(zh) also covers zh-Hant. The h1.told rule hides a heading without removing it from the
  // document; tellTitle sets that class.
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${phrasesStyle}
@font-face {
  font-family: 'Latin'; font-weight: 100 900; font-display: swap;
  src: url('/fonts/noto-sans-jp-latin-wght-normal.woff2') format('woff2-variations');
  unicode-range: U+0000-00B6, U+00B8-00FF, U+2018-2019, U+201C-201D;
}
:root {
  color-scheme: dark;
  --font: 'Latin', 'Noto Sans CJK JP', 'Noto Sans JP', 'Hiragino Sans', 'Yu Gothic UI', system-ui, sans-serif;
}
:lang(en) { --font: 'Latin', system-ui, 'Noto Sans CJK JP', 'Hiragino Sans', sans-serif; }
:lang(ko) { --font: 'Latin', 'Apple SD Gothic Neo', 'Noto Sans KR', 'Noto Sans CJK KR', system-ui, sans-serif; }
:lang(zh) { --font: 'Latin', 'PingFang TC', 'Noto Sans TC', 'Noto Sans CJK TC', system-ui, sans-serif; }
body {
  margin: 0 auto; max-width: 640px; padding: 24px 16px 64px; background: #1b1d2a;
  color: #d6d8e2; font: 0.9375rem/1.8 var(--font); letter-spacing: 0.02em;
  overflow-wrap: anywhere; line-break: strict; text-wrap: pretty;
}
:lang(ko) { word-break: keep-all; }
h1, h2 { text-wrap: balance; word-break: var(--phrases); }
h1 { margin: 0 0 8px; color: #fff; font-size: 1.375rem; line-height: 1.4; }
h1 + p { margin: 0 0 24px; color: #9a9dae; font-size: 0.8125rem; }
/* The app's title bar says it. */
h1.told { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
h2 { margin: 36px 0 8px; color: #fff; font-size: 1rem; line-height: 1.5; }
p { margin: 0 0 12px; }
ul, ol { margin: 0 0 12px; padding-left: 1.3em; }
li { margin: 0 0 8px; }
li::marker { color: #ff9137; }
strong { color: #fff; font-weight: 600; }
a { color: #ff9137; }
</style>
</head>
<body>
${markPhrases(body)}
</body>
</html>
`
}
