import { int, optional, record, secret, text, type RecordOf } from '../record'

export const RequestUserPostNiceIDRequestBody = record('RequestUserPostNiceIDRequestBody', {
  callbackUrl: text,
})
export type RequestUserPostNiceIDRequestBody = RecordOf<typeof RequestUserPostNiceIDRequestBody>

export const ResponseUserNiceIDCheckPlusResponseBody = record(
  'ResponseUserNiceIDCheckPlusResponseBody',
  {
    encData: optional(secret(text)),
    integrity: optional(secret(text)),
    tokenVersionID: optional(secret(text)),
  },
)
export type ResponseUserNiceIDCheckPlusResponseBody = RecordOf<
  typeof ResponseUserNiceIDCheckPlusResponseBody
>

export const RequestUserPostNiceIDVerificationRequestBody = record(
  'RequestUserPostNiceIDVerificationRequestBody',
  {
    encData: secret(text),
    integrityValue: secret(text),
    tokenVersionId: secret(text),
  },
)
export type RequestUserPostNiceIDVerificationRequestBody = RecordOf<
  typeof RequestUserPostNiceIDVerificationRequestBody
>

export const ResponseUserKRVerificationResponseBody = record(
  'ResponseUserKRVerificationResponseBody',
  {
    koreaAge: optional(int),
    koreaBirthYear: optional(int),
  },
)
export type ResponseUserKRVerificationResponseBody = RecordOf<
  typeof ResponseUserKRVerificationResponseBody
>
