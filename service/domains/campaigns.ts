import {
  RequestCampaignGenerateGFRURLRequestBody,
  RequestCampaignGenerateGFRURLResponse,
  ResponseGFRCampaignsResponse,
} from '../../src/models/api/offerWall'
import { answer, type Backend, type Caller, type Domain } from '../domain'
import { inLanguage } from '../catalogue/catalogue'
import { wallOf } from '../offerWall/address'
import { openCampaigns } from '../offerWall/completeCampaign'

/** The way to the offer wall on the web, which has an address for each viewer. */
export const campaigns = ({ data }: Backend): Domain => {
  const addressOf = ({ viewer, media }: Caller) => new URL(wallOf(data, viewer()), media('')).href
  return {
    rest: {
      async 'POST /v1/offer-wall/gf/generate-gfr-url'(call) {
        await call.body(RequestCampaignGenerateGFRURLRequestBody)
        return answer(RequestCampaignGenerateGFRURLResponse, { url: addressOf(call) })
      },

      'GET /v1/offer-wall/gf/campaigns': (call) =>
        answer(ResponseGFRCampaignsResponse, {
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
