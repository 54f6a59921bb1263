import type { AuthUser, Authentication } from '../authentication'
import { HttpFailure } from '../http'
import { PlatformError } from '../platformError'
import type { Section } from './storage'

interface Session {
  readonly user: AuthUser
  readonly refreshToken: string
}

/** Whether less than this has gone by. */
type YoungerThan = (milliseconds: number) => boolean

const EARLY = 60_000
/** Less than the calls have that wait for a token. */
const TIME_LIMIT = 15_000
/** All who need a token share one request; whoever comes later must not wait for a lost one. */
const SHARED_FOR = 5_000

/** Accounts and tokens of the local back end. */
export function browserAuthentication(
  fetch: typeof globalThis.fetch,
  origin: string,
  kept: Section,
  askEmail: () => string | null,
): Authentication {
  const listeners = new Set<(user: AuthUser | null) => void>()
  let token: { idToken: string; isFresh: () => boolean } | undefined
  let renewal: { answer: Promise<string | null>; isYoungerThan: YoungerThan } | undefined

  function session(): Session | undefined {
    const stored = kept.get<Partial<Session>>('session')
    return stored?.user?.id && stored.refreshToken ? (stored as Session) : undefined
  }

  function enter(next: Session | null) {
    token = undefined
    renewal = undefined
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
    const isYoungerThan = startAge()
    const answer = await ask<{ idToken: string; expiresIn: number }>('token', { refreshToken })
    if (session()?.refreshToken !== refreshToken) return null
    if (answer) {
      const { idToken, expiresIn } = answer
      token = { idToken, isFresh: () => isYoungerThan(expiresIn * 1000 - EARLY) }
    }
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
      if (token?.isFresh()) return token.idToken
      if (!renewal?.isYoungerThan(SHARED_FOR)) {
        const answer = renew(current).finally(() => (renewal = undefined))
        renewal = { answer, isYoungerThan: startAge() }
      }
      return renewal.answer
    },
    signOut: async () => enter(null),
  }
}

/** The phone's clock may be set meanwhile, and the page's own may rest while the phone sleeps. */
function startAge(): YoungerThan {
  const [date, time] = [Date.now(), performance.now()]
  return (milliseconds) => Math.max(Date.now() - date, performance.now() - time) < milliseconds
}
