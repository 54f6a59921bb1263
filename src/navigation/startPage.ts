import { atom } from 'jotai'

import type { App } from '../core/app'
import { detach } from '../core/detach'
import type { Loadable } from '../core/loadable'
import {
  errorLocation,
  loadingLocation,
  tosLocation,
  welcomeLocation,
  workListLocation,
} from './routes'
import { go } from './stack'

/** The first real page of a viewer. */
export type AppInitPage = 'home' | 'welcome' | 'tos'

export const startPageAtom = atom<Loadable<AppInitPage>>({ state: 'idle' })

/** The version of the terms that is in force. */
export const currentTosVersion = 1

/** A viewer without an account is welcomed, and terms newer than those agreed to come first. */
export function chooseStartPage(viewer: {
  signedUp: boolean
  agreedTosVersionCode: number | undefined
}): AppInitPage {
  if (!viewer.signedUp) return 'welcome'
  return (viewer.agreedTosVersionCode ?? 0) >= currentTosVersion ? 'home' : 'tos'
}

/** Sets how far the start-up has come, and opens the page for that state. */
export function setStartPage(app: App, state: Loadable<AppInitPage>): void {
  const before = app.store.get(startPageAtom)
  app.store.set(startPageAtom, state)
  if (before.state !== state.state || before.data !== state.data) openStartPage(app)
}

/** What every way in ends with: a sign-up, a sign-in, an agreement to new terms. */
export function enterHome(app: App): void {
  app.store.set(startPageAtom, { state: 'data', data: 'home' })
  openStartPage(app)
}

export function openStartPage(app: App): void {
  const { screen } = app.platform
  detach(app, 'Holding the screen upright', () => screen.lockOrientation('portrait'))
  detach(app, 'Showing the system bars', () => screen.setImmersive(false))
  go(app, startLocation(app.store.get(startPageAtom)))
}

export function startLocation({ state, data }: Loadable<AppInitPage>) {
  if (state === 'error') return errorLocation()
  if (state !== 'data') return loadingLocation()
  return { home: workListLocation, welcome: welcomeLocation, tos: tosLocation }[data]()
}
