/*
 * Turns the platform's providers into buttons, in the order of that array, and passes a tap up
 * with its provider. The provider is also the React key, so it may appear only once.
 */
import { useApp } from '../../core/useApp'
import type { SignInProvider } from '../../platform/authentication'
import { SignInProviderButton } from './SignInProviderButton'
import styles from './SignInProviderList.module.css'

/** The outside accounts for which this phone can ask. */
export function SignInProviderList({ onTap }: { onTap: (provider: SignInProvider) => unknown }) {
  const { providers } = useApp().platform.authentication
  return (
    <div className={styles.list}>
      {providers.map((provider) => (
        <SignInProviderButton key={provider} provider={provider} onTap={onTap} />
      ))}
    </div>
  )
}
