/*
 * Draws a sign-in button from the provider's name alone, which selects the style class, the icon
 * and the text, and is handed back on a tap. A new provider needs an entry under its name for all
 * three.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { SignInProvider } from '../../platform/authentication'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import styles from './SignInProviderButton.module.css'

interface Props {
  provider: SignInProvider
  onTap: (provider: SignInProvider) => unknown
}

export function SignInProviderButton({ provider, onTap }: Props) {
  const texts = useTexts().sns_button
  return (
    <Pressable
      className={classes(styles.button, styles[provider])}
      onPressed={() => onTap(provider)}
    >
      <Icon path={imagePath(provider)} />
      {texts.alignment({ provider: texts[provider] })}
    </Pressable>
  )
}
