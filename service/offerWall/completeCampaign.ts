import { partOf } from '../accounts'
import { type Campaign, campaigns } from '../catalogue/campaigns'
import type { Account } from '../data/tables'
import { grantCoins } from '../wallet'

/** When the viewer did what each campaign asks for. */
const completionsOf = (viewer: Account) =>
  partOf<Record<string, string>>(viewer, 'campaigns', () => ({}))

export const isCompleted = (viewer: Account, { id }: Campaign): boolean =>
  Object.hasOwn(completionsOf(viewer), id)

export const openCampaigns = (viewer: Account): readonly Campaign[] =>
  campaigns.filter((campaign) => !isCompleted(viewer, campaign))

/** Gives the coins, once however often it is asked. */
export function completeCampaign(viewer: Account, campaign: Campaign, now: Date): void {
  if (isCompleted(viewer, campaign)) return
  completionsOf(viewer)[campaign.id] = now.toISOString()
  grantCoins(viewer, 'offer_wall', campaign.coins, now)
}
