import { int, list, optional, record, secret, text, type RecordOf } from '../record'

export const RequestUserPostRequestBody = record('RequestUserPostRequestBody', {
  avatarId: text,
  birthday: optional(text),
  fcmTokenId: optional(secret(text)),
  name: text,
  sex: int,
})
export type RequestUserPostRequestBody = RecordOf<typeof RequestUserPostRequestBody>

export const RequestUserPatchRequestBody = record('RequestUserPatchRequestBody', {
  avatarId: text,
  birthday: optional(text),
  name: text,
  sex: int,
})
export type RequestUserPatchRequestBody = RecordOf<typeof RequestUserPatchRequestBody>

export const RequestUserPatchFcmTokenRequestBody = record('RequestUserPatchFcmTokenRequestBody', {
  fcmTokenId: secret(text),
})
export type RequestUserPatchFcmTokenRequestBody = RecordOf<
  typeof RequestUserPatchFcmTokenRequestBody
>

export const RequestUserPatchProviderRequestBody = record('RequestUserPatchProviderRequestBody', {
  providerName: optional(text),
  providerSub: optional(text),
})
export type RequestUserPatchProviderRequestBody = RecordOf<
  typeof RequestUserPatchProviderRequestBody
>

export const ResponseUserIDResponseBody = record('ResponseUserIDResponseBody', {
  userId: optional(text),
})
export type ResponseUserIDResponseBody = RecordOf<typeof ResponseUserIDResponseBody>

export const RequestUserPostInheritBeforeRegistrationRequestBody = record(
  'RequestUserPostInheritBeforeRegistrationRequestBody',
  {
    deviceId: text,
    inheritedUserId: text,
  },
)
export type RequestUserPostInheritBeforeRegistrationRequestBody = RecordOf<
  typeof RequestUserPostInheritBeforeRegistrationRequestBody
>

export const RequestUserPostInheritAfterRegistrationRequestBody = record(
  'RequestUserPostInheritAfterRegistrationRequestBody',
  {
    inheritedUserId: text,
  },
)
export type RequestUserPostInheritAfterRegistrationRequestBody = RecordOf<
  typeof RequestUserPostInheritAfterRegistrationRequestBody
>

export const ModelIPAddress = record('ModelIPAddress', {
  city: optional(text),
  country: optional(text),
  ip: optional(text),
  loc: optional(text),
  org: optional(text),
  postal: optional(text),
  region: optional(text),
  timezone: optional(text),
})
export type ModelIPAddress = RecordOf<typeof ModelIPAddress>

export const ResponseUserGetLocationResponseBody = record('ResponseUserGetLocationResponseBody', {
  ipInfo: optional(ModelIPAddress),
})
export type ResponseUserGetLocationResponseBody = RecordOf<
  typeof ResponseUserGetLocationResponseBody
>

export const ResponseAvatar = record('ResponseAvatar', {
  createdAt: optional(text),
  id: optional(text),
  imageUrl: optional(text),
  name: optional(text),
  updatedAt: optional(text),
})
export type ResponseAvatar = RecordOf<typeof ResponseAvatar>

export const ResponseAvatarsResponseBody = record('ResponseAvatarsResponseBody', {
  avatars: optional(list(ResponseAvatar)),
})
export type ResponseAvatarsResponseBody = RecordOf<typeof ResponseAvatarsResponseBody>
