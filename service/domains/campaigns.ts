import {
  RequestCampaignGenerateGFRURLRequestBody,
  RequestCampaignGenerateGFRURLResponse,
  ResponseGFRCampaignsResponse,
} from '../../src/models/api/offerWall'
import { answer, type Caller, type Domain } from '../domain'
import { inLanguage } from '../catalogue/catalogue'
import { openCampaigns } from '../offerWall/completeCampaign'

/** The way to the offer wall on the web, which has an address for each viewer. */
export const campaigns = (): Domain => ({
  rest: {
    async 'POST /v1/offer-wall/gf/generate-gfr-url'(call) {
      await call.body(RequestCampaignGenerateGFRURLRequestBody)
      return answer(RequestCampaignGenerateGFRURLResponse, { url: wallOf(call) })
    },

    'GET /v1/offer-wall/gf/campaigns': (call) =>
      answer(ResponseGFRCampaignsResponse, {
        campaigns: openCampaigns(call.viewer()).map(({ id, name, task, icon, coins }) => {
          const campaignUrl = `${wallOf(call)}/${id}`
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
})

const wallOf = ({ viewer, media }: Caller) => new URL(`/offers/${viewer().id}`, media('')).href
