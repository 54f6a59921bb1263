import { atom } from 'jotai'

import { perApp, type App } from '../core/app'
import { stackAtom } from './stack'

export interface NavigationState {
  /** Names of pages, dialogs and sheets, such as 'workDetailPage'. */
  readonly currentRoute?: string
  readonly lastPushRoute?: string
  readonly lastPopRoute?: string
}

const stateAtom = atom<NavigationState>({})
export const navigationStateAtom = atom((get) => get(stateAtom))

/** Notes every opened and closed page for the crash reports, and what was opened and closed last. */
export const startNavigationLog: (app: App) => void = perApp((app) => {
  const { store, platform } = app
  let uppermost = store.get(stackAtom).at(-1)
  return store.sub(stackAtom, () => {
    const top = uppermost
    const next = store.get(stackAtom).at(-1)
    uppermost = next
    if (next?.id === top?.id) return
    const isPush = next !== undefined && next.id > (top?.id ?? 0)
    const [from, to] = [top?.name ?? 'none', next?.name ?? 'none']
    platform.crashReports.log(`${isPush ? 'PUSH' : 'POP'}: ${from} -> ${to}`)
    const change = isPush ? { lastPushRoute: next.name } : { lastPopRoute: top?.name }
    store.set(stateAtom, (state) => ({ ...state, currentRoute: next?.name, ...change }))
  })
})
