import type { App } from '../../core/app'
import { bool, record, text, type RecordOf } from '../../models/record'

/** Whether the next locked episode of a season is bought without asking. */
export const AutoPurchaseEpisodeSetting = record('AutoPurchaseEpisodeSetting', {
  seasonId: text,
  isAutoEnabled: bool,
})
export type AutoPurchaseEpisodeSetting = RecordOf<typeof AutoPurchaseEpisodeSetting>

const prefix = 'auto_purchase_episode_'

/** Off until the viewer has switched it on. */
export async function isAutoPurchaseEnabled(app: App, seasonId: string): Promise<boolean> {
  return (await app.preferences()).flag(prefix + seasonId) ?? false
}

export async function writeAutoPurchaseSetting(
  app: App,
  { seasonId, isAutoEnabled }: AutoPurchaseEpisodeSetting,
): Promise<void> {
  await (await app.preferences()).set(prefix + seasonId, isAutoEnabled)
}

/** A free episode plays: whoever watches it has asked for no purchase. */
export async function switchOffAutoPurchase(app: App, seasonId: string): Promise<void> {
  if (await isAutoPurchaseEnabled(app, seasonId))
    await writeAutoPurchaseSetting(app, { seasonId, isAutoEnabled: false })
}

/** Subscribers have nothing to buy. */
export async function clearAutoPurchaseSettings(app: App): Promise<void> {
  const preferences = await app.preferences()
  const stored = preferences.keys().filter((key) => key.startsWith(prefix))
  await Promise.all(stored.map((key) => preferences.remove(key)))
}
