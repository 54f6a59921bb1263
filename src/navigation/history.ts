import { atom } from 'jotai'

import type { App } from '../core/app'
import { goBack, stackAtom } from './stack'

/** The browser has just drawn the way back itself, as under a swipe from the edge. */
export const isDrawnByBrowserAtom = atom(false)

/**
 * Gives the browser's history one entry for each page and overlay above the lowest page, so that
 * Back of the browser or the phone closes the uppermost one. Returns the way to stop.
 */
export function startHistory(app: App): () => void {
  if (typeof window === 'undefined') return () => {}
  const { history } = window
  let depth = readDepth(history.state)
  let travelling = false

  // A step through the history takes a while; nothing may be added meanwhile.
  function follow() {
    if (travelling) return
    const wanted = Math.max(app.store.get(stackAtom).length - 1, 0)
    if (depth !== wanted) app.store.set(isDrawnByBrowserAtom, false)
    for (; depth < wanted; depth += 1) history.pushState({ depth: depth + 1 }, '')
    if (depth > wanted) {
      travelling = true
      goBackBy(depth - wanted)
    }
  }

  function onPopState(event: PopStateEvent) {
    const reached = readDepth(event.state)
    const steps = depth - reached
    depth = reached
    if (travelling) travelling = false
    else {
      app.store.set(isDrawnByBrowserAtom, event.hasUAVisualTransition)
      for (let step = 0; step < steps; step += 1) goBack(app)
    }
    follow()
  }

  window.addEventListener('popstate', onPopState)
  const unsubscribe = app.store.sub(stackAtom, follow)
  follow()
  return () => {
    window.removeEventListener('popstate', onPopState)
    unsubscribe()
  }
}

/** Past the steps that links inside web pages have left in between, which `history.go` would count. */
function goBackBy(steps: number): void {
  const { navigation } = window
  const from = navigation?.currentEntry?.index ?? -1
  const target = navigation?.entries()[from - steps]
  if (!target) return history.go(-steps)
  const { committed, finished } = navigation.traverseTo(target.key)
  // Settled by `popstate`; they reject when another step overtakes this one.
  for (const promise of [committed, finished]) promise?.catch(() => {})
}

function readDepth(state: unknown): number {
  const depth = (state as { depth?: unknown } | null)?.depth
  return typeof depth === 'number' ? depth : 0
}
