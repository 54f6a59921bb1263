/*
 * Puts a translated caption and an arrow into a `Pressable`; it keeps no state, so showing the
 * rest and taking the button away is up to the owner's `onTap`.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { Icon } from '../pictures/Icon'
import { Pressable } from './Pressable'
import styles from './ShowMoreButton.module.css'

/** Opens the rest of a list. */
export function ShowMoreButton({ onTap }: { onTap: () => unknown }) {
  const texts = useTexts()
  return (
    <Pressable className={styles.button} onPressed={onTap}>
      <span className={styles.content}>
        {texts.show_more_button.see_more}
        <Icon tinted path={imagePath('under')} size={16} className={styles.arrow} />
      </span>
    </Pressable>
  )
}
