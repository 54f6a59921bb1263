import { escapeHtml } from './markdown'

/** A web page as the client shows it inside: dark, narrow, readable at arm's length. */
export function page(language: string, title: string, body: string): string {
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
:root { color-scheme: dark; }
body {
  margin: 0 auto; max-width: 640px; padding: 24px 20px 64px; background: #1b1d2a;
  color: #d6d8e2; font: 15px/1.8 'Noto Sans JP', 'Noto Sans KR', 'Noto Sans TC', system-ui, sans-serif;
  overflow-wrap: anywhere; line-break: strict; word-break: auto-phrase; text-wrap: pretty;
}
:lang(ko) { word-break: keep-all; }
h1 { margin: 0 0 8px; color: #fff; font-size: 22px; line-height: 1.4; }
h1 + p { margin: 0 0 24px; color: #9a9dae; font-size: 13px; }
h2 { margin: 36px 0 8px; color: #fff; font-size: 16px; line-height: 1.5; }
p { margin: 0 0 12px; }
ul, ol { margin: 0 0 12px; padding-left: 1.3em; }
li { margin: 0 0 8px; }
li::marker { color: #ff8a5c; }
strong { color: #fff; font-weight: 600; }
a { color: #ff9d73; }
</style>
</head>
<body>
${body}
</body>
</html>
`
}
