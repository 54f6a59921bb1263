import { atom } from 'jotai'

import type { AppLifecycle } from '../platform/lifecycle'
import { perApp, type App } from './app'
import { whenAtom } from './whenAtom'

const lifecycleAtom = atom<AppLifecycle | null>(null)

/** The app's lifecycle; null until start-up has attached it. */
export const appRunStateAtom = atom((get) => ({ lifecycle: get(lifecycleAtom) }))

/** The viewer is in another app, or closes this one. */
export const isAwayAtom = atom((get) => {
  const lifecycle = get(lifecycleAtom)
  return lifecycle === 'paused' || lifecycle === 'detached'
})

const attached = perApp((app) => {
  const { lifecycle } = app.platform
  app.store.set(lifecycleAtom, lifecycle.current())
  return lifecycle.onChange((state) => app.store.set(lifecycleAtom, state))
})

export function startRunState(app: App): void {
  attached(app)
}

/** Runs each time when the viewer comes back to the app, until the returned function is called. */
export function onReturn(app: App, run: () => void): () => void {
  let before = app.store.get(lifecycleAtom)
  return app.store.sub(lifecycleAtom, () => {
    const lifecycle = app.store.get(lifecycleAtom)
    const isBack = lifecycle === 'resumed' && before !== 'resumed'
    before = lifecycle
    if (isBack) run()
  })
}

/** Waits for a viewer who is in another app: for ever if they close this one from there. */
export const whenThere = (app: App): Promise<unknown> =>
  whenAtom(app, isAwayAtom, (isAway) => !isAway)
