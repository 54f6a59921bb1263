import type { Atom } from 'jotai'

import type { App } from '../../core/app'
import { keptEach } from '../../core/kept'
import { viewerAtom } from '../../core/viewer'

const settings = keptEach('auto_purchase_episode_', 'flag', { ofViewer: true })

const seasonsAtom = viewerAtom<ReadonlySet<string>>(new Set<string>())

/** The seasons whose next locked episode is bought without asking. Filled by the first look at one. */
export const autoPurchaseSeasonsAtom: Atom<ReadonlySet<string>> = seasonsAtom

/** Off until the viewer has switched it on. */
export async function isAutoPurchaseOn(app: App, seasonId: string): Promise<boolean> {
  return (await publish(app)).has(seasonId)
}

export async function setAutoPurchase(app: App, seasonId: string, isOn: boolean): Promise<void> {
  await Promise.all([settings.of(seasonId).write(app, isOn), publish(app)])
}

/** Such as for a free episode: whoever watches it has asked for no purchase. */
export async function switchOffAutoPurchase(app: App, seasonId: string): Promise<void> {
  if (await isAutoPurchaseOn(app, seasonId)) await setAutoPurchase(app, seasonId, false)
}

/** Subscribers have nothing to buy. */
export async function clearAutoPurchaseSettings(app: App): Promise<void> {
  await Promise.all([settings.removeAll(app), publish(app)])
}

async function publish(app: App): Promise<ReadonlySet<string>> {
  const { store } = app
  const all = await settings.readAll(app)
  const seasons = [...all].flatMap(([id, isOn]) => (isOn ? [id] : []))
  const before = store.get(seasonsAtom)
  const isSame = seasons.length === before.size && seasons.every((id) => before.has(id))
  if (!isSame) store.set(seasonsAtom, new Set(seasons))
  return store.get(seasonsAtom)
}
