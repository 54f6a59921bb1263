import { ResponseUserKRVerificationResponseBody } from '../../src/models/api/verification'
import { partOf } from '../accounts'
import { answer, type Domain } from '../domain'

/** What the Korean identity check found out about the viewer; empty until they passed it. */
export const verification = (): Domain => ({
  rest: {
    'GET /v1/users/korea-verification': ({ viewer }) =>
      answer(
        ResponseUserKRVerificationResponseBody,
        partOf<ResponseUserKRVerificationResponseBody>(viewer(), 'koreaVerification', () => ({})),
      ),
  },
})
