import type { ComponentProps, KeyboardEvent } from 'react'

interface Props extends Omit<ComponentProps<'div'>, 'onSelect'> {
  /** The index of the chosen tab, the only one that Tab reaches. */
  active: number
  onSelect: (index: number) => void
}

/**
 * Holds tabs, elements of the role `tab`, among which the arrow keys choose. By hand: the library's own
 * would add a tenth to what the first screen waits for.
 */
export function TabList({ active, onSelect, ...list }: Props) {
  function step({ key, currentTarget }: KeyboardEvent) {
    const steps = { ArrowLeft: -1, ArrowRight: 1 }[key]
    const tab = steps && currentTarget.querySelectorAll<HTMLElement>('[role=tab]')[active + steps]
    if (!tab) return
    tab.focus({ preventScroll: true })
    onSelect(active + steps)
  }
  return <div role="tablist" tabIndex={-1} onKeyDown={step} {...list} />
}
