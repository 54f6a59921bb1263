/*
 * Converts a small part of Markdown to HTML, block by block between blank lines, with inline()
 * handling the text within each block.
 */
import { escapeHtml } from '../../src/ui/texts/escapeHtml'

/** The few forms that our own texts use: headings, lists, links, bold, line breaks and paragraphs. */
export function toHtml(markdown: string): string {
  return markdown
    .trim()
    .split(/\n{2,}/)
    .map((block) => {
      // Matches only a heading alone in its block; with a text line directly below, the block
      // becomes a paragraph.
      const heading = /^(#{1,2}) (.+)$/.exec(block)
      if (heading) {
        const tag = `h${heading[1]!.length}`
        return `<${tag}>${inline(heading[2]!)}</${tag}>`
      }
      if (/^(?:-|1\.) /.test(block)) {
        // The marker at the very start leaves an empty first piece, dropped here: "- a\n- b" gives
        // "", "a", "b".
        const [, ...items] = block.split(/(?:^|\n)(?:-|\d\.) /)
        const tag = block.startsWith('-') ? 'ul' : 'ol'
        return `<${tag}>${items.map((item) => `<li>${inline(item)}</li>`).join('')}</${tag}>`
      }
      return `<p>${inline(block)}</p>`
    })
    .join('\n')
}

function inline(text: string): string {
  // Escaping comes first, or it would destroy the tags added after it.
  return escapeHtml(text)
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/\[(.+?)\]\((\/\S*?)\)/g, '<a href="$2">$1</a>')
    .replace(/([\w.]+@[\w.]+\w)/g, '<a href="mailto:$1">$1</a>')
    .replace(/ {2}\n/g, '<br>')
}
