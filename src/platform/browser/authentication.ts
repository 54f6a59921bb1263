import type { AuthUser, Authentication } from '../authentication'
import { HttpFailure } from '../http'
import { PlatformError } from '../platformError'
import type { Section } from './storage'

interface Session {
  readonly user: AuthUser
  readonly refreshToken: string
}

interface Token {
  readonly idToken: string
  readonly expiresAt: number
}

const EARLY = 60_000
/** All who need a token wait for the same answer: without an end one lost request would stop them. */
const TIME_LIMIT = 30_000

/** Accounts and tokens of the local back end. */
export function browserAuthentication(
  fetch: typeof globalThis.fetch,
  origin: string,
  kept: Section,
  askEmail: () => string | null,
): Authentication {
  const listeners = new Set<(user: AuthUser | null) => void>()
  let token: Token | undefined
  let renewing: Promise<string | null> | undefined

  const session = () => kept.get<Session>('session')

  function enter(next: Session | null) {
    token = undefined
    renewing = undefined
    if (next) kept.set('session', next)
    else kept.remove('session')
    for (const listener of listeners) listener(next?.user ?? null)
  }

  async function ask<T>(path: string, body: unknown): Promise<T | null> {
    const response = await fetch(`${origin}/identity/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(TIME_LIMIT),
    }).catch((error: unknown) => {
      throw new HttpFailure('connection', { cause: error })
    })
    if (response.status === 401) return null
    if (!response.ok)
      throw new PlatformError('SignInFailed', `Sign-in answered with ${response.status}`)
    return response.json() as Promise<T>
  }

  async function signIn(path: string, email?: string): Promise<AuthUser> {
    const answer = await ask<{ userId: string; refreshToken: string }>(path, { email })
    if (!answer) throw new PlatformError('SignInFailed', 'Sign-in was refused')
    const user: AuthUser = {
      id: answer.userId,
      isAnonymous: !email,
      email,
      providerIds: email ? ['google.com'] : [],
    }
    enter({ user, refreshToken: answer.refreshToken })
    return user
  }

  async function renew({ refreshToken }: Session): Promise<string | null> {
    const answer = await ask<Token>('token', { refreshToken })
    if (session()?.refreshToken !== refreshToken) return null
    if (answer) token = answer
    // The back end no longer knows this account.
    else enter(null)
    return answer?.idToken ?? null
  }

  return {
    currentUser: async () => session()?.user ?? null,
    onUserChanged(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    signInAnonymously: () => signIn('anonymous'),
    async signInWithGoogle() {
      const email = askEmail()
      return email ? signIn('google', email) : null
    },
    async idToken() {
      const current = session()
      if (!current) return null
      if (token && token.expiresAt - EARLY > Date.now()) return token.idToken
      renewing ??= renew(current).finally(() => (renewing = undefined))
      return renewing
    },
    signOut: async () => enter(null),
  }
}
