import { atom } from 'jotai'

import type { App } from '../core/app'
import { offerBack } from '../platform/coveringLayers'
import { backsAtom, goBack, stackAtom } from './stack'

/** The browser has just drawn the way back itself, as under a swipe from the edge. */
export const isDrawnByBrowserAtom = atom(false)

/** Steps below the second page, for Backs that come faster than a refused one is undone. */
const SPARE = 2
/** Browsers keep 50 steps, those inside web pages included. Pages above that share the last one. */
const HIGHEST = 40

/** When a step has led to one of a web page, in browsers that can't say so. */
const LATE_MS = 300

/**
 * Gives the browser's history a step for each page and overlay above the lowest page, so that Back of
 * the browser or the phone closes the uppermost one, and a step where the lowest page refuses Back.
 * Returns a function that stops it.
 *
 * On Back, browsers skip every step that a page added without a touch before it, and so could leave the
 * app. A page that opened by itself, or after a Back, therefore gets its step with the next touch. For
 * WebKit a touch counts for some seconds only; the spare steps carry what opens later.
 */
export function startHistory(app: App): () => void {
  if (typeof window === 'undefined') return () => {}
  const { history } = window
  let depth = readDepth(history.state)
  /** The uppermost step that can still be returned to. */
  let highest = depth
  /** The depth to which the browser is stepping now; no steps may be added meanwhile. */
  let target: number | undefined
  let isTouched = false
  let late: ReturnType<typeof setTimeout> | undefined

  function follow() {
    if (target !== undefined) return
    const backs = app.store.get(backsAtom)
    const wanted = backs > 0 ? Math.min(backs + SPARE, HIGHEST) : 0
    if (depth < wanted && isTouched && mayAddSteps()) {
      while (depth < wanted) history.pushState({ depth: ++depth }, '')
      highest = depth
    } else if (depth !== Math.min(wanted, highest)) {
      target = Math.min(wanted, highest)
      travel(target - depth)
      if (!window.navigation) late = setTimeout(stepOn, LATE_MS)
    }
  }

  /** The steps left by web pages were counted, and bring no `popstate`. */
  function stepOn() {
    history.back()
    late = setTimeout(stepOn, LATE_MS)
  }

  function onPopState(event: PopStateEvent) {
    clearTimeout(late)
    const steps = depth - readDepth(event.state)
    depth -= steps
    const isOnItsWay = !window.navigation && target !== undefined && depth > target
    if (depth !== target && !isOnItsWay) {
      target = depth
      isTouched = false
      if (steps <= 0 || !offerBack()) {
        for (let step = 0; step < steps; step += 1) goBack(app)
        app.store.set(isDrawnByBrowserAtom, event.hasUAVisualTransition ?? isWebKit())
      }
    }
    target = undefined
    follow()
  }

  function onTap() {
    isTouched = true
    follow()
  }

  const stop = new AbortController()
  const whileStarted = { capture: true, signal: stop.signal }
  window.addEventListener('popstate', onPopState, whileStarted)
  window.addEventListener('click', onTap, whileStarted)
  const unsubscribe = [
    app.store.sub(stackAtom, () => app.store.set(isDrawnByBrowserAtom, false)),
    app.store.sub(backsAtom, follow),
  ]
  follow()
  return () => {
    stop.abort()
    clearTimeout(late)
    for (const end of unsubscribe) end()
  }
}

/** Before Safari 18 it didn't say what it has drawn; on a phone Back there mostly is a swipe. */
const isWebKit = () => navigator.vendor.startsWith('Apple')

const mayAddSteps = () => !isWebKit() || navigator.userActivation.isActive

/** Past the steps that links inside web pages have left in between, which `history.go` would count. */
function travel(steps: number): void {
  const { navigation } = window
  const from = navigation?.currentEntry?.index ?? -1
  const target = navigation?.entries()[from + steps]
  if (!target) return history.go(steps)
  const { committed, finished } = navigation.traverseTo(target.key)
  // Settled by `popstate`; they reject when another step overtakes this one.
  for (const promise of [committed, finished]) promise?.catch(() => {})
}

function readDepth(state: unknown): number {
  const depth = (state as { depth?: unknown } | null)?.depth
  return typeof depth === 'number' ? depth : 0
}
