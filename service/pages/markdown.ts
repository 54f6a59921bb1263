/** The few forms that our own texts use: headings, lists, bold, line breaks and paragraphs. */
export function toHtml(markdown: string): string {
  return markdown
    .trim()
    .split(/\n{2,}/)
    .map((block) => {
      const heading = /^(#{1,2}) (.+)$/.exec(block)
      if (heading) {
        const tag = `h${heading[1]!.length}`
        return `<${tag}>${inline(heading[2]!)}</${tag}>`
      }
      if (block.startsWith('- ')) {
        const items = block.split(/\n(?=- )/).map((item) => `<li>${inline(item.slice(2))}</li>`)
        return `<ul>${items.join('')}</ul>`
      }
      return `<p>${inline(block)}</p>`
    })
    .join('\n')
}

function inline(text: string): string {
  return escapeHtml(text)
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/([\w.]+@[\w.]+\w)/g, '<a href="mailto:$1">$1</a>')
    .replace(/ {2}\n/g, '<br>')
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`)
}
