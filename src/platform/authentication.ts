export type SignInProvider = 'apple' | 'google'

/** An outside account by which its owner can sign in on any phone. */
export interface Login {
  /** Such as 'google.com'. */
  readonly providerId: string
  /** Whose account it is there. */
  readonly userId: string
  readonly email?: string
}

/** A login that was just chosen, with what proves it. Nobody keeps that. */
export interface Credential extends Login {
  readonly identityToken?: string
  /** The secret of which the token knows the digest only. */
  readonly nonce?: string
}

export interface AuthUser {
  readonly id: string
  /** Empty for somebody who is known on this phone only. */
  readonly logins: readonly Login[]
}

/** Who is signed in on this phone, and the tokens that prove it to the back end. */
export interface Authentication {
  /** Whose accounts the phone can ask for. */
  readonly providers: readonly SignInProvider[]
  currentUser(): Promise<AuthUser | null>
  onUserChanged(listener: (user: AuthUser | null) => void): () => void
  signInAnonymously(): Promise<AuthUser>
  /**
   * Lets the viewer choose one of their accounts, whichever they chose before; null when they close the
   * chooser. Who is signed in stays.
   */
  pickLogin(provider: SignInProvider): Promise<Credential | null>
  /**
   * Makes it the login of who is signed in. Fails with 'credential-already-in-use' when it is that of
   * somebody else.
   */
  link(credential: Credential): Promise<void>
  /** Signs in whose login it is. When that fails, who was signed in stays. */
  signInWith(credential: Credential): Promise<AuthUser>
  /** A token that is valid now, or null when nobody is signed in. */
  idToken(): Promise<string | null>
  signOut(): Promise<void>
}
