/*
 * Builds a complete HTML document from one announcement, with its styles inline. Title and
 * thumbnail address are escaped because they are plain text, while the body goes in as markup.
 */
import type { Locale } from '../../i18n/locale'
import type { NewsEntry } from '../../models/news'
import { escapeHtml } from '../../ui/texts/escapeHtml'

/** An announcement as a web page; its body is the back office's own HTML. */
export function newsDocument(
  { title, thumbnailUrl, body = '' }: NewsEntry,
  locale: Locale,
): string {
  const heading = escapeHtml(title)
  const picture = thumbnailUrl
    ? `<img src="${escapeHtml(thumbnailUrl)}" alt="${heading}" style="width: 100%;">`
    : ''
  // An empty title is falsy, so `heading &&` leaves the `h1` out instead of drawing an empty one.
  // Chinese is declared as 'zh-Hant'; other locales are used as they are.
  return `<!DOCTYPE html>
<html lang="${locale === 'zh' ? 'zh-Hant' : locale}">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
html, body { -webkit-text-size-adjust: 100%; text-size-adjust: 100%; }
body {
  font-size: 1rem; font-family: 'Arial', 'Noto Sans CJK JP', 'Hiragino Sans', 'Yu Gothic UI', sans-serif;
  color: white; padding: 0 30px 30px 30px;
  background: #1b1d2a; line-height: 1.7; overflow-wrap: anywhere; word-break: auto-phrase;
}
h1 { font-size: min(1.375rem, 8vw); line-height: 1.4; }
a { color: #ff9137; }
</style>
</head>
<body>
${heading && `<h1>${heading}</h1>`}
${picture}
${body}
</body>
</html>`
}
