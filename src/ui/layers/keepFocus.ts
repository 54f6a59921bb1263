import type { MouseEvent } from 'react'

/** For what lies around a dialog or sheet: a press there would take the focus out of it. */
export function keepFocus(event: MouseEvent): void {
  if (event.target === event.currentTarget) event.preventDefault()
}
