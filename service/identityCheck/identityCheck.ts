import { Hono } from 'hono'

import { int, type Kind, readRecord, record, type RecordOf, text } from '../../src/models/record'
import { languageOf } from '../api'
import type { Data } from '../data/data'
import { badInput } from '../refusal'
import { type CheckForm, questionPage, resultPage } from './pages'
import { seal, unseal, type Sealed } from './seal'

/** What the back end asks the identity check. */
export const CheckRequest = record({ requestId: text, returnLink: text })
/** What the check has found out. */
export const CheckResult = record({ requestId: text, birthYear: int })

/** The sealed content as this record; undefined for anything else. */
export function unsealAs<T>(data: Data, sealed: Sealed, as: Kind<T>): T | undefined {
  try {
    return readRecord(as, unseal(data, sealed))
  } catch {
    return undefined
  }
}

/**
 * Plays the outside service by which people in Korea prove who they are. It believes every number, and
 * sends its result back through the client.
 */
export function identityCheckRoutes(data: Data): Hono {
  return new Hono()
    .post('/service.cb', async (c) => {
      const form = await readForm(c.req)
      const { returnLink } = readRequest(data, form)
      const language = languageOf(c.req.header('accept-language'))
      return c.html(questionPage(language, form, withResult(returnLink, noResult)))
    })
    .post('/result.cb', async (c) => {
      const form = await readForm(c.req)
      const { requestId, returnLink } = readRequest(data, form)
      const language = languageOf(c.req.header('accept-language'))
      const birthYear = birthYearOf(form.number ?? '')
      if (birthYear === undefined)
        return c.html(questionPage(language, form, withResult(returnLink, noResult), true))
      const result = seal(data, { requestId, birthYear } satisfies RecordOf<typeof CheckResult>)
      return c.html(resultPage(language, withResult(returnLink, result)))
    })
}

async function readForm(request: { parseBody(): Promise<Record<string, unknown>> }) {
  const fields = Object.entries(await request.parseBody())
  return Object.fromEntries(fields.filter(([, value]) => typeof value === 'string')) as CheckForm
}

function readRequest(data: Data, form: CheckForm): RecordOf<typeof CheckRequest> {
  const { token_version_id = '', enc_data = '', integrity_value = '' } = form
  const sealed = {
    tokenVersionId: token_version_id,
    encData: enc_data,
    integrityValue: integrity_value,
  }
  const request = unsealAs(data, sealed, CheckRequest)
  if (!request) throw badInput('This is no request of a client that the check knows.')
  return request
}

/** For those who end the check without proving anything. */
const noResult: Sealed = { tokenVersionId: '', encData: '', integrityValue: '' }

function withResult(returnLink: string, result: Sealed): string {
  const link = new URL(returnLink)
  link.searchParams.set('token_version_id', result.tokenVersionId)
  link.searchParams.set('integrity_value', result.integrityValue)
  link.searchParams.set('enc_data', result.encData)
  return link.href
}

/** From the first seven digits of a resident registration number: 950314-1. The last one tells the century. */
function birthYearOf(number: string): number | undefined {
  const [, date, century] = /^(\d{6})-?([1-8])$/.exec(number.trim()) ?? []
  if (!date) return undefined
  const [year, month, day] = [0, 2, 4].map((at) => Number(date.slice(at, at + 2))) as [
    number,
    number,
    number,
  ]
  const full = year + ('3478'.includes(century!) ? 2000 : 1900)
  const exists = new Date(Date.UTC(full, month - 1, day)).getUTCMonth() === month - 1 && day > 0
  return exists ? full : undefined
}
