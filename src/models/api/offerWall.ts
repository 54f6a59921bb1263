import { int, list, optional, record, text, type RecordOf } from '../record'

export const RequestCampaignGenerateGFRURLRequestBody = record(
  'RequestCampaignGenerateGFRURLRequestBody',
  {
    deviceModel: text,
    deviceType: text,
    osVersion: text,
    owContentID: text,
  },
)

export const RequestCampaignGenerateGFRURLResponse = record(
  'RequestCampaignGenerateGFRURLResponse',
  {
    url: optional(text),
  },
)

export const ResponseGFRCampaign = record('ResponseGFRCampaign', {
  campaignId: text,
  campaignUrl: text,
  clickUrl: text,
  coin: int,
  description: text,
  iconUrl: optional(text),
  name: text,
})
export type ResponseGFRCampaign = RecordOf<typeof ResponseGFRCampaign>

export const ResponseGFRCampaignsResponse = record('ResponseGFRCampaignsResponse', {
  campaigns: list(ResponseGFRCampaign),
})
