/*
 * Declares the request and response bodies around a NiceID check. The values of the check are
 * marked secret, which masks them in the text that logs get.
 */
import { int, optional, record, secret, text } from '../record'

export const RequestUserPostNiceIDRequestBody = record('RequestUserPostNiceIDRequestBody', {
  callbackUrl: text,
})

export const ResponseUserNiceIDCheckPlusResponseBody = record(
  'ResponseUserNiceIDCheckPlusResponseBody',
  {
    encData: optional(secret(text)),
    integrity: optional(secret(text)),
    tokenVersionID: optional(secret(text)),
  },
)

/**
 * Names its values otherwise than the response above, `integrityValue` for `integrity` and
 * `tokenVersionId` for `tokenVersionID`, and lets none be absent.
 */
export const RequestUserPostNiceIDVerificationRequestBody = record(
  'RequestUserPostNiceIDVerificationRequestBody',
  {
    encData: secret(text),
    integrityValue: secret(text),
    tokenVersionId: secret(text),
  },
)

export const ResponseUserKRVerificationResponseBody = record(
  'ResponseUserKRVerificationResponseBody',
  {
    koreaAge: optional(int),
    koreaBirthYear: optional(int),
  },
)
