/** Of two quick presses, the second comes up to half a second after the first. */
const QUICK_MS = 500
/** Nobody can aim a finger at something new in less. */
const GLANCE_MS = 300
/** Whoever still goes on pressing by then has seen what is there. */
const NOTICED_MS = 1200

/**
 * For a vendor's layer that has just opened: the second of two presses on what opened it would close it again,
 * or pay, be it by a finger, a key or a screen reader. A trembling hand goes on pressing, and a slow one lets
 * go late. Call what it returns when the layer closes.
 */
export function dropQuickPresses(host: HTMLElement, dialog: HTMLDialogElement): () => void {
  const openedAt = performance.now()
  let end: number
  /** When the press began that may end in a click; screen readers click without one. */
  let pressedAt: number | undefined

  function restUntil(time: number) {
    end = time
    dialog.toggleAttribute('data-resting', true)
    setTimeout(() => {
      if (end === time) dialog.toggleAttribute('data-resting', false)
    }, time - performance.now())
  }

  function onPress(event: Event) {
    // A finger that scrolls and all other keys end in no click: the next one may be a screen reader's.
    const clicks =
      event instanceof KeyboardEvent
        ? event.key === 'Enter' || event.key === ' '
        : event.type === 'pointerdown'
    pressedAt = clicks ? event.timeStamp : undefined
  }

  function onClick(event: MouseEvent) {
    const at = pressedAt ?? event.timeStamp
    pressedAt = undefined
    if (at > end) return
    const isAimed = event.detail > 0 && at > openedAt + GLANCE_MS
    if (!isAimed) restUntil(Math.min(at + QUICK_MS, openedAt + NOTICED_MS))
    event.preventDefault()
    event.stopPropagation()
  }

  restUntil(openedAt + QUICK_MS)
  host.addEventListener('click', onClick, { capture: true })
  const stop = new AbortController()
  // On the window: while the app waits for the layer, it lets no key through to anything.
  for (const type of ['pointerdown', 'pointercancel', 'keydown'])
    window.addEventListener(type, onPress, { capture: true, signal: stop.signal })
  return () => stop.abort()
}
