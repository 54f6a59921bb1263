/*
 * Gives a viewer the address of their offer wall and the campaigns that are still open to them.
 * Both routes build on the same `addressOf`, so the link of a campaign is the viewer's wall
 * address with the campaign's id behind it.
 */
import { record, text } from '../../src/models/record'
import { inLanguage } from '../catalogue/catalogue'
import type { Backend, Caller, Domain } from '../domain'
import { wallOf } from '../offerWall/address'
import { openCampaigns } from '../offerWall/completeCampaign'

const Phone = record({ deviceModel: text, deviceType: text, osVersion: text, owContentID: text })

/** The way to the offer wall on the web, which has an address for each viewer. */
export const campaigns = ({ data }: Backend): Domain => {
  // `media('')` serves as the base against which a relative wall address becomes a full one.
  const addressOf = ({ viewer, media }: Caller) => new URL(wallOf(data, viewer()), media('')).href
  return {
    rest: {
      async 'POST /v1/offer-wall/gf/generate-gfr-url'(call) {
        // The details of the phone aren't used; reading them refuses a request whose body has
        // another shape.
        await call.body(Phone)
        return { url: addressOf(call) }
      },

      'GET /v1/offer-wall/gf/campaigns': (call) => ({
        campaigns: openCampaigns(call.viewer()).map(({ id, name, task, icon, coins }) => {
          const campaignUrl = `${addressOf(call)}/${id}`
          return {
            campaignId: id,
            campaignUrl,
            clickUrl: `${campaignUrl}/advertiser?eb=true`,
            coin: coins,
            description: inLanguage(task, call.language),
            iconUrl: call.media(icon),
            name: inLanguage(name, call.language),
          }
        }),
      }),
    },
  }
}
