import { atom } from 'jotai'

import type { App } from './app'

/** What has happened since the app was started and what screens still have to answer to. */
export type AppEvent =
  | 'accountCreated'
  | 'accountTransferred'
  | 'permissionStepDone'
  | 'seasonCompleted'

/**
 * Oldest first. Several screens may watch one event, and it stays until it is removed: look at
 * what is already there before you wait for a new one.
 */
export const appEventsAtom = atom<readonly AppEvent[]>([])

export function addAppEvent(app: App, event: AppEvent): void {
  app.store.set(appEventsAtom, (events) => [...events, event])
}

export function hasAppEvent(app: App, event: AppEvent): boolean {
  return app.store.get(appEventsAtom).includes(event)
}

/** Removes all events of the kind. */
export function removeAppEvents(app: App, event: AppEvent): void {
  app.store.set(appEventsAtom, (events) => events.filter((other) => other !== event))
}
