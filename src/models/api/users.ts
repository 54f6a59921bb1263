import { int, list, optional, record, secret, text } from '../record'

export const RequestUserPostRequestBody = record('RequestUserPostRequestBody', {
  avatarId: text,
  birthday: optional(text),
  fcmTokenId: optional(secret(text)),
  name: text,
  sex: int,
})

export const RequestUserPatchRequestBody = record('RequestUserPatchRequestBody', {
  avatarId: text,
  birthday: optional(text),
  name: text,
  sex: int,
})

export const RequestUserPatchFcmTokenRequestBody = record('RequestUserPatchFcmTokenRequestBody', {
  fcmTokenId: secret(text),
})

export const RequestUserPatchProviderRequestBody = record('RequestUserPatchProviderRequestBody', {
  providerName: optional(text),
  providerSub: optional(text),
})

export const ResponseUserIDResponseBody = record('ResponseUserIDResponseBody', {
  userId: optional(text),
})

export const RequestUserPostInheritBeforeRegistrationRequestBody = record(
  'RequestUserPostInheritBeforeRegistrationRequestBody',
  {
    deviceId: text,
    inheritedUserId: text,
  },
)

export const RequestUserPostInheritAfterRegistrationRequestBody = record(
  'RequestUserPostInheritAfterRegistrationRequestBody',
  {
    inheritedUserId: text,
  },
)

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

export const ResponseUserGetLocationResponseBody = record('ResponseUserGetLocationResponseBody', {
  ipInfo: optional(ModelIPAddress),
})

export const ResponseAvatar = record('ResponseAvatar', {
  createdAt: optional(text),
  id: optional(text),
  imageUrl: optional(text),
  name: optional(text),
  updatedAt: optional(text),
})

export const ResponseAvatarsResponseBody = record('ResponseAvatarsResponseBody', {
  avatars: optional(list(ResponseAvatar)),
})
