import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import type { PreferenceStore } from '../../core/preferences'

const prefix = 'auto_purchase_episode_'

const seasonsAtom = atom<ReadonlySet<string>>(new Set<string>())

/** The seasons whose next locked episode is bought without asking. Filled by the first look at one. */
export const autoPurchaseSeasonsAtom: Atom<ReadonlySet<string>> = seasonsAtom

/** Off until the viewer has switched it on. */
export async function isAutoPurchaseOn(app: App, seasonId: string): Promise<boolean> {
  return publish(app, await app.preferences()).has(seasonId)
}

export async function setAutoPurchase(app: App, seasonId: string, isOn: boolean): Promise<void> {
  const preferences = await app.preferences()
  const written = preferences.set(prefix + seasonId, isOn)
  publish(app, preferences)
  await written
}

/** Such as for a free episode: whoever watches it has asked for no purchase. */
export async function switchOffAutoPurchase(app: App, seasonId: string): Promise<void> {
  if (await isAutoPurchaseOn(app, seasonId)) await setAutoPurchase(app, seasonId, false)
}

/** Subscribers have nothing to buy. */
export async function clearAutoPurchaseSettings(app: App): Promise<void> {
  const preferences = await app.preferences()
  const stored = preferences.keys().filter((key) => key.startsWith(prefix))
  const removed = stored.map((key) => preferences.remove(key))
  publish(app, preferences)
  await Promise.all(removed)
}

function publish({ store }: App, preferences: PreferenceStore): ReadonlySet<string> {
  const seasons = preferences
    .keys()
    .filter((key) => key.startsWith(prefix) && preferences.flag(key))
    .map((key) => key.slice(prefix.length))
  const before = store.get(seasonsAtom)
  const isSame = seasons.length === before.size && seasons.every((id) => before.has(id))
  if (!isSame) store.set(seasonsAtom, new Set(seasons))
  return store.get(seasonsAtom)
}
