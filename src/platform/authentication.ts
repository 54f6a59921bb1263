export interface AuthUser {
  readonly id: string
  readonly isAnonymous: boolean
  readonly email?: string
  /** Linked sign-in providers, such as 'google.com'. */
  readonly providerIds: readonly string[]
}

/** Who is signed in on this phone, and the tokens that prove it to the back end. */
export interface Authentication {
  currentUser(): Promise<AuthUser | null>
  onUserChanged(listener: (user: AuthUser | null) => void): () => void
  signInAnonymously(): Promise<AuthUser>
  /** Resolves to null when the viewer closes the account chooser. */
  signInWithGoogle(): Promise<AuthUser | null>
  /** A token that is valid now, or null when nobody is signed in. */
  idToken(): Promise<string | null>
  signOut(): Promise<void>
}
