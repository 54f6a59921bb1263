import type { FocusEvent } from 'react'

/**
 * For a row that scrolls sideways, `<ul onFocus={showFocused}>`: what the keyboard comes to is shown whole,
 * between the row's margins. Browsers leave alone what is partly in view.
 */
export function showFocused({ target, currentTarget: row }: FocusEvent<HTMLElement>): void {
  // What a finger taps stays below it.
  if (target === row || !target.matches(':focus-visible')) return
  const margin = parseFloat(getComputedStyle(row).paddingLeft)
  const view = row.getBoundingClientRect()
  const { left, right } = target.getBoundingClientRect()
  const beyond = Math.max(right - (view.right - margin), 0)
  row.scrollLeft += Math.min(beyond, left - (view.left + margin))
}
