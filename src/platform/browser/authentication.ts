import type { AuthUser, Authentication, Credential, Login, SignInProvider } from '../authentication'
import { HttpFailure } from '../http'
import { PlatformError } from '../platformError'
import { followOtherWindows } from './otherWindows'
import { digestOf, newNonce } from './signInNonce'
import type { Section } from './storage'

interface Session {
  readonly user: AuthUser
  readonly refreshToken: string
}

/** Whether less than this has gone by. */
type YoungerThan = (milliseconds: number) => boolean

const EARLY_MS = 60_000
/** Less than the calls have that wait for a token. */
const TIME_LIMIT_MS = 15_000
/** All who need a token share one request; whoever comes later must not wait for a lost one. */
const SHARED_FOR_MS = 1_000

/**
 * Shows the accounts that were used on this phone and takes others. When one is chosen it calls `signIn`
 * and passes on what comes of it; it gives null when none is.
 */
export type ChooseAccount = <T>(
  from: { readonly provider: SignInProvider; readonly known: readonly string[] },
  signIn: (email: string) => Promise<T>,
) => Promise<T | null>

/** Under which the phone remembers the accounts that were used. */
const knownAccounts = { google: 'accounts', apple: 'appleAccounts' }

/**
 * Accounts and tokens of the local back end, which also plays Google and Apple. What another window shows
 * is over when somebody else signs in or out here: it calls `startAnew`.
 */
export function browserAuthentication(
  fetch: typeof globalThis.fetch,
  origin: string,
  kept: Section,
  chooseAccount: ChooseAccount,
  startAnew: () => void,
): Authentication {
  const listeners = new Set<(user: AuthUser | null) => void>()
  let token: { idToken: string; isFresh: () => boolean } | undefined
  let renewal: { answer: Promise<string | null>; isYoungerThan: YoungerThan } | undefined

  function session(): Session | undefined {
    const stored = kept.get<Partial<Session>>('session')
    if (!stored?.user?.id || !stored.refreshToken) return undefined
    const { user, refreshToken } = stored
    return { user: { ...user, logins: user.logins ?? [] }, refreshToken }
  }

  /** Whom this window knows. */
  let viewer = session()?.user
  followOtherWindows(() => {
    const before = viewer
    viewer = session()?.user
    if (viewer?.id !== before?.id) startAnew()
    else if (viewer?.logins[0]?.userId !== before?.logins[0]?.userId) tell()
  })

  function tell() {
    for (const listener of listeners) listener(viewer ?? null)
  }

  function enter(next: Session | null) {
    token = undefined
    renewal = undefined
    viewer = next?.user
    if (next) kept.set('session', next)
    else kept.remove('session')
    tell()
  }

  /** Null for somebody whom the service doesn't know. */
  async function ask<T>(path: string, body: unknown, token?: string | null): Promise<T | null> {
    const response = await fetch(`${origin}/identity/${path}`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(TIME_LIMIT_MS),
    }).catch((error: unknown) => {
      throw new HttpFailure('connection', { cause: error })
    })
    if (response.ok) return response.json() as Promise<T>
    const refusal = (await response.json().catch(() => null)) as { error?: unknown } | null
    const error = String(refusal?.error ?? 'SignInFailed')
    // A proxy may refuse a request as well: that must not cost the viewer the account.
    if (response.status === 401 && error === 'UNAUTHENTICATED') return null
    throw new PlatformError(error, `Sign-in answered with ${response.status}`)
  }

  async function signIn(path: string, credential?: Credential): Promise<AuthUser> {
    const before = session()?.user.id
    const answer = await ask<{ userId: string; refreshToken: string }>(path, credential)
    if (!answer) throw refused()
    const present = session()?.user
    // Another window was sooner, and all have one viewer.
    if (!credential && present && present.id !== before) return present
    const user: AuthUser = { id: answer.userId, logins: credential ? [loginOf(credential)] : [] }
    enter({ user, refreshToken: answer.refreshToken })
    // A guest has no other way back to the account. Some browsers ask the viewer, which takes its time.
    if (!credential) keepThroughLackOfSpace().catch(() => {})
    return user
  }

  async function renew({ refreshToken }: Session): Promise<string | null> {
    const isYoungerThan = startAge()
    const answer = await ask<{ idToken: string; expiresIn: number }>('token', { refreshToken })
    if (session()?.refreshToken !== refreshToken) return null
    if (answer) {
      const { idToken, expiresIn } = answer
      token = { idToken, isFresh: () => isYoungerThan(expiresIn * 1000 - EARLY_MS) }
    }
    // The back end no longer knows this account.
    else enter(null)
    return answer?.idToken ?? null
  }

  async function idToken(): Promise<string | null> {
    const current = session()
    if (!current) return null
    if (token?.isFresh()) return token.idToken
    if (!renewal?.isYoungerThan(SHARED_FOR_MS)) {
      const answer = renew(current).finally(() => (renewal = undefined))
      renewal = { answer, isYoungerThan: startAge() }
    }
    return renewal.answer
  }

  const askProvider: Record<SignInProvider, (email: string) => Promise<Credential>> = {
    async google(chosen) {
      const account = await ask<{ id: string; email: string }>('google', { email: chosen })
      if (!account) throw refused()
      return { providerId: 'google.com', userId: account.id, email: account.email }
    },
    async apple(chosen) {
      const nonce = newNonce()
      const request = {
        email: chosen,
        scopes: ['email', 'fullName'],
        nonce: await digestOf(nonce),
      }
      const account = await ask<{ id: string; email: string; identityToken: string }>(
        'apple',
        request,
      )
      if (!account) throw refused()
      const { id, email, identityToken } = account
      return { providerId: 'apple.com', userId: id, email, identityToken, nonce }
    },
  }

  return {
    providers: ['google'],
    currentUser: async () => session()?.user ?? null,
    onUserChanged(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    signInAnonymously: () => signIn('anonymous'),
    pickLogin(provider) {
      const known = kept.get<readonly string[]>(knownAccounts[provider]) ?? []
      return chooseAccount({ provider, known }, async (chosen) => {
        const credential = await askProvider[provider](chosen)
        kept.set(knownAccounts[provider], [...new Set([credential.email ?? chosen, ...known])])
        return credential
      })
    },
    async link(credential) {
      const before = session()
      const path = `${pathOf(credential)}/link`
      const answer = before && (await ask(path, credential, await idToken()))
      if (!answer) throw refused()
      const { user, refreshToken } = session() ?? before
      if (user.id !== before.user.id) return
      enter({ user: { ...user, logins: [loginOf(credential)] }, refreshToken })
    },
    signInWith: (credential) => signIn(`${pathOf(credential)}/sign-in`, credential),
    idToken,
    signOut: async () => enter(null),
  }
}

const pathOf = ({ providerId }: Login) => providerId.replace('.com', '')

const loginOf = ({ providerId, userId, email }: Credential): Login => ({
  providerId,
  userId,
  email,
})

/** Else a full phone may delete all that the page keeps. Not every browser can be asked. */
async function keepThroughLackOfSpace() {
  await navigator.storage.persist()
}

const refused = () => new PlatformError('SignInFailed', 'Sign-in was refused')

/** The phone's clock may be set meanwhile, and the page's own may rest while the phone sleeps. */
function startAge(): YoungerThan {
  const [date, time] = [Date.now(), performance.now()]
  return (milliseconds) => Math.max(Date.now() - date, performance.now() - time) < milliseconds
}
