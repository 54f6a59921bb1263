import type { KeyboardEvent } from 'react'

const steps: Record<string, 1 | -1 | undefined> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
}

/** Arrow keys go round the radio buttons of a group. `chooses` takes the one that they reach. */
export function moveAmongRadios(event: KeyboardEvent<HTMLElement>, chooses: boolean): void {
  const step = steps[event.key]
  const group = event.currentTarget.closest('[role=radiogroup]')
  if (!step || !group) return
  event.preventDefault()
  const radios = [...group.querySelectorAll<HTMLElement>('[role=radio]')]
  const reached = radios.at((radios.indexOf(event.currentTarget) + step) % radios.length)!
  reached.focus()
  if (chooses) reached.click()
}
