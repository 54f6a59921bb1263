import { inPhrases } from './inPhrases'

const japanese = /[\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Han}]/u

/**
 * Ends Japanese lines between phrases wherever a style says `word-break: var(--phrases)`. Only Chromium
 * finds them by itself. Here the texts on the page are marked, and no others: what is compared, copied or
 * sent stays as it was written. So does what stands inside `data-as-written`.
 */
export function keepPhrasesWhole(): void {
  if (CSS.supports('word-break', 'auto-phrase')) return
  const root = document.documentElement
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'childList' ? addedNodes : [target]) markTexts(node)
  }).observe(root, {
    subtree: true,
    childList: true,
    characterData: true,
    // In another language the styles are others, for texts that stay too.
    attributeFilter: ['lang'],
  })
  markTexts(root)
}

function markTexts(node: Node): void {
  const walker = document.createTreeWalker(node, NodeFilter.SHOW_TEXT)
  // A walk leaves out where it starts.
  let text = node instanceof Text ? node : (walker.nextNode() as Text | null)
  for (; text; text = walker.nextNode() as Text | null) {
    const element = text.parentElement
    if (!element || !japanese.test(text.data) || element.closest('[data-as-written]')) continue
    if (getComputedStyle(element).wordBreak !== 'keep-all') continue
    const marked = inPhrases(text.data, textBefore(text))
    if (marked !== text.data) text.data = marked
  }
}

/** What stands before it in its line, as the words before a link do. */
function textBefore(node: Node): string {
  const { previousSibling, parentElement } = node
  if (previousSibling) return isInLine(previousSibling) ? previousSibling.textContent! : ''
  return parentElement && isInLine(parentElement) ? textBefore(parentElement) : ''
}

function isInLine(node: Node): boolean {
  return (
    node instanceof Text || (node instanceof Element && getComputedStyle(node).display === 'inline')
  )
}
