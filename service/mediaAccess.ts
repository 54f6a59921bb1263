import { parse } from 'hono/utils/cookie'

import { receivedCookies, sentCookies } from '../src/platform/browser/http'
import type { MediaPath } from './catalogue/types'
import type { Data } from './data/data'
import { isSigned, sign } from './keys'

/**
 * Signed cookies, as a content network checks them: they open all files of a folder until they run
 * out, whoever sends them.
 */
export interface MediaAccess {
  /** The policy, its signature and the key, each as `name=value`. */
  cookies(folder: MediaPath, until: Date): readonly [string, string, string]
  /** The JSON answer with the cookies that open what is in the folder. */
  grant(answer: object, folder: MediaPath, until: Date): Response
  /** Whether the cookies of this request open the path that it asks for. */
  allows(request: Request): boolean
}

const names = {
  policy: 'CloudFront-Policy',
  signature: 'CloudFront-Signature',
  key: 'CloudFront-Key-Pair-Id',
} as const

const purpose = 'mediaAccess'

interface Policy {
  readonly folder: MediaPath
  readonly until: number
}

export function createMediaAccess(data: Data, now: () => Date): MediaAccess {
  const access: MediaAccess = {
    cookies(folder, until) {
      const policy = toText({ folder, until: until.getTime() })
      return [
        `${names.policy}=${policy}`,
        `${names.signature}=${sign(data, purpose, policy)}`,
        `${names.key}=local`,
      ]
    },
    grant(answer, folder, until) {
      const cookies = access.cookies(folder, until)
      // A page can't read "Set-Cookie".
      const headers = { [receivedCookies]: encodeURIComponent(JSON.stringify(cookies)) }
      return Response.json(answer, { headers })
    },
    allows({ headers, url }) {
      const cookies = parse(headers.get(sentCookies) ?? headers.get('cookie') ?? '')
      const { [names.policy]: policy = '', [names.signature]: signature = '' } = cookies
      if (!isSigned(data, purpose, policy, signature)) return false
      const { folder, until } = fromText(policy)
      return new URL(url).pathname.startsWith(`/media/${folder}`) && until > now().getTime()
    },
  }
  return access
}

const toText = (policy: Policy) => Buffer.from(JSON.stringify(policy)).toString('base64url')
const fromText = (text: string) => JSON.parse(Buffer.from(text, 'base64url').toString()) as Policy
