import type { SyntheticEvent } from 'react'

/** Where the viewer was last in each page, dialog or sheet of the stack. */
const lastUsed = new WeakMap<Element, HTMLElement>()
/** Places that showed the ring of the focus: where a finger was, it would come out of nowhere. */
const ringed = new WeakSet<Element>()

/** For `focus` and `click` in the stack: Safari gives no focus to a button that is tapped. */
export function notePlace({ target }: SyntheticEvent): void {
  const place = (target as Element).closest<HTMLElement>('a, button, input, [tabindex]')
  const layer = place?.closest('[data-layer]')
  if (!layer) return
  // A page itself is looked up and named anew.
  if (isPage(place!)) lastUsed.delete(layer)
  else lastUsed.set(layer, place!)
  if (place!.matches(':focus-visible')) ringed.add(place!)
  else ringed.delete(place!)
}

/**
 * Where the viewer was last in the same page, dialog or sheet. Never a field: it would call up the phone's
 * keyboard.
 */
export function lastPlaceAround(element: Element): HTMLElement | undefined {
  const last = lastUsed.get(element.closest('[data-layer]')!)
  return last?.isConnected && !last.matches(':read-write') ? last : undefined
}

/**
 * Call it when something else is drawn. If nothing in reach has the focus then, as after a page has opened
 * or closed, the place where the viewer was gets it back, or else the page itself. Keys and screen readers
 * go on from there; nothing scrolls.
 */
export const recoverFocus = (): void => onceDrawn(recover)

/** Sooner, a change of the focus would make the browser lay out the page out of turn. */
function onceDrawn(act: () => void) {
  requestAnimationFrame(() => setTimeout(act))
}

function recover() {
  if (!isLost(document.activeElement)) return
  const layers = document.querySelectorAll('[data-layer]:not([inert])')
  for (const layer of [...layers].reverse()) {
    const last = lastPlaceAround(layer)
    if (last && takesFocus(last, ringed.has(last))) return
    // The innermost first: the hub holds a page for each of its tabs.
    for (const page of [...layer.querySelectorAll<HTMLElement>('[data-frame]')].reverse()) {
      const isNamed = nameAfterTitle(page)
      if (!takesFocus(page)) continue
      if (!isNamed) sayNameLater(page)
      return
    }
  }
}

const isPage = (element: Element) => element.matches('[data-frame]')

function isLost(focused: Element | null) {
  if (!focused || focused === document.body) return true
  // The hub took it before its tabs were there; only they have names.
  if (isPage(focused) && focused.querySelector('[data-frame]')) return true
  // The browser takes it away from them when it draws next.
  return focused.closest('[inert]') !== null || !focused.checkVisibility()
}

function takesFocus(element: HTMLElement, focusVisible?: boolean) {
  element.focus({ preventScroll: true, focusVisible })
  return document.activeElement === element
}

let titles = 0

/** False while the page has no title; an empty one names it as soon as it gets its text. */
function nameAfterTitle(page: HTMLElement): boolean {
  if (page.ariaLabel) return true
  const title = page.querySelector('h1')
  if (!title) return false
  title.id ||= `page-title-${++titles}`
  page.setAttribute('aria-labelledby', title.id)
  return Boolean(title.textContent)
}

/** Screen readers say a name when the focus comes. */
function sayNameLater(page: HTMLElement) {
  const changes = new MutationObserver(() => {
    if (!nameAfterTitle(page)) return
    changes.disconnect()
    onceDrawn(() => {
      if (document.activeElement !== page) return
      page.blur()
      takesFocus(page)
    })
  })
  changes.observe(page, { childList: true, characterData: true, subtree: true })
  page.addEventListener('blur', () => changes.disconnect(), { once: true })
}
