/**
 * A key that is held clicks what has the focus anew each time it repeats, also what has opened meanwhile: it
 * would buy again and again. What writes or scrolls goes on.
 */
export function ignoreHeldKeys(view: Window): void {
  view.addEventListener('keydown', dropRepeatedPress, { capture: true })
}

function dropRepeatedPress(event: KeyboardEvent) {
  if (!event.repeat) return
  // The event's own target hides what is inside a vendor's layer.
  const focused = event.composedPath()[0] as Element
  const presses =
    event.key === 'Enter'
      ? !focused.matches('textarea')
      : event.key === ' ' && focused.matches('button')
  if (!presses) return
  event.preventDefault()
  // Others listen on the window too, for when a press begins.
  event.stopImmediatePropagation()
}
