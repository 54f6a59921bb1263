import { bool, enumeration, int, list, optional, record, text } from '../../../record'

export const RequestCampaignRewardRequestBodyAttributeEnum = enumeration(
  'RequestCampaignRewardRequestBodyAttributeEnum',
  { csIssue: 'cs_issue', employeeReward: 'employee_reward' },
)

export const RequestCampaignRewardRequestBody = record('RequestCampaignRewardRequestBody', {
  attribute: optional(RequestCampaignRewardRequestBodyAttributeEnum),
  coin: int,
  notionUrl: optional(text),
  userId: text,
})

export const ResponseDeleteUserAdminResponseBody = record('ResponseDeleteUserAdminResponseBody', {
  id: optional(text),
})

export const ResponseUserAdmin = record('ResponseUserAdmin', {
  birthday: optional(text),
  email: optional(text),
  iconUrl: optional(text),
  id: optional(text),
  isBanned: optional(bool),
  isDeleted: optional(bool),
  isSubscribed: optional(bool),
  name: optional(text),
  segment: optional(text),
  sex: optional(int),
  spamApplied: optional(int),
})

export const ResponseGetUserAdminResponseBody = record('ResponseGetUserAdminResponseBody', {
  count: optional(int),
  users: optional(list(ResponseUserAdmin)),
})

export const ResponsePutUserAdminBanResponseBody = record('ResponsePutUserAdminBanResponseBody', {
  id: optional(text),
})
