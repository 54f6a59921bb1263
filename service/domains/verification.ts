/*
 * Runs the identity check in two steps and keeps its outcome on the viewer's account. The first
 * step stores a fresh request id and hands out sealed data that contains it. The second unseals
 * the result and accepts it only for that id, after which the year of birth can be read.
 */
import { randomUUID } from 'node:crypto'

import { record, text } from '../../src/models/record'
import { partOf } from '../accounts'
import type { Account } from '../data/tables'
import type { Backend, Domain } from '../domain'
import { CheckResult, unsealAs } from '../identityCheck/identityCheck'
import { seal } from '../identityCheck/seal'
import { badInput, Refusal } from '../refusal'
import { tokyoYear } from '../rules/release'

interface Verification {
  /** The check whose result the viewer may still bring. */
  openRequest?: string
  koreaBirthYear?: number
}

const verificationOf = (viewer: Account) =>
  partOf<Verification>(viewer, 'koreaVerification', () => ({}))

/** What the Korean identity check found out about the viewer; empty until they passed it. */
export const verification = ({ data, now }: Backend): Domain => ({
  rest: {
    'GET /v1/users/korea-verification'({ viewer }) {
      const { koreaBirthYear } = verificationOf(viewer())
      // What may be seen goes by the year of birth alone; Korea's clocks are those of Japan.
      const koreaAge = koreaBirthYear && tokyoYear(now()) - koreaBirthYear
      // Both are undefined before the check is passed. Somebody born in 2000 counts as 25
      // throughout 2025, whatever their birthday.
      return { koreaAge, koreaBirthYear }
    },

    async 'POST /v1/users/niceid'({ viewer, body }) {
      const account = viewer()
      const { callbackUrl } = await body(record({ callbackUrl: text }))
      // Parsability is tested first because the URL constructor throws on text it cannot parse.
      if (!URL.canParse(callbackUrl) || new URL(callbackUrl).protocol !== 'nice:')
        throw badInput('The check only returns to the client.')
      const requestId = randomUUID()
      // Overwrites an earlier request, so only the result of the latest one is accepted.
      verificationOf(account).openRequest = requestId
      const sealed = seal(data, { requestId, returnLink: callbackUrl })
      return {
        encData: sealed.encData,
        integrity: sealed.integrityValue,
        tokenVersionID: sealed.tokenVersionId,
      }
    },

    async 'POST /v1/users/niceid/verification'({ viewer, body }) {
      const account = viewer()
      const sealed = await body(
        record({ encData: text, integrityValue: text, tokenVersionId: text }),
      )
      const result = unsealAs(data, sealed, CheckResult)
      const { openRequest } = verificationOf(account)
      // The id ties the result to this account: one issued for another viewer or an older request
      // fails like unreadable data.
      if (!result || result.requestId !== openRequest)
        throw new Refusal(400, 'VERIFICATION_FAILED', 'This proves nothing about the viewer.')
      // Replacing the whole part also drops the open request, so the same result cannot be brought
      // a second time.
      account.parts.koreaVerification = { koreaBirthYear: result.birthYear } satisfies Verification
    },
  },
})
