/*
 * Gets the address of the offer wall and the campaigns on it. Both calls identify the wall by
 * `offerWallMediaId` from the app's environment, once in a body and once in a query. The address
 * also depends on the device, whose model, type and system version are sent along.
 */
import type { App } from '../../core/app'
import {
  RequestCampaignGenerateGFRURLRequestBody,
  RequestCampaignGenerateGFRURLResponse,
  ResponseGFRCampaignsResponse,
  type ResponseGFRCampaign,
} from '../../models/api/offerWall'
import { text } from '../../models/record'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

/** Something that pays coins once it is done. */
export type GfrCampaign = ResponseGFRCampaign

const generateUrl = rest({
  method: 'POST',
  path: '/v1/offer-wall/gf/generate-gfr-url',
  body: RequestCampaignGenerateGFRURLRequestBody,
  answer: RequestCampaignGenerateGFRURLResponse,
})

const getCampaigns = rest({
  method: 'GET',
  path: '/v1/offer-wall/gf/campaigns',
  query: { ow_content_id: text, platform: 'android' },
  answer: ResponseGFRCampaignsResponse,
})

/** The offer wall on the web, for viewers in Japan. */
export const OfferWallRemoteDataSource = dataSource('OfferWallRemoteDataSource', {
  /** The viewer's own address of the wall. */
  async getOfferWallUrl(app: App): Promise<string> {
    // The values are renamed to the keys of the request body, so the shorthand object below must
    // keep these spellings.
    const { model: deviceModel, type: deviceType, osVersion } = app.platform.device
    const { offerWallMediaId: owContentID } = app.environment
    const { url } = await generateUrl(app, {
      body: { deviceModel, deviceType, osVersion, owContentID },
    })
    // A missing and an empty address both throw, so a caller that gets a string can count on its
    // not being empty.
    if (!url) throw new Error('URL invalid')
    return url
  },

  async getGfrCampaigns(app: App): Promise<readonly GfrCampaign[]> {
    const { campaigns } = await getCampaigns(app, {
      ow_content_id: app.environment.offerWallMediaId,
    })
    return campaigns
  },
})
