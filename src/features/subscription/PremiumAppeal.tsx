/*
 * Draws the picture as one large button with a closing button over it, and tells the caller when
 * it was shown, tapped or closed; it keeps no state and closes nothing itself.
 */
import { useEffect, useEffectEvent } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { IconButton } from '../../ui/controls/IconButton'
import { Pressable } from '../../ui/controls/Pressable'
import styles from './PremiumAppeal.module.css'

interface Props {
  /** It has to be loaded already. */
  picture: string
  onShown: () => void
  onTap: () => void
  onClose: () => void
}

/** The picture that leads to the plans; stands in a dialog. */
export function PremiumAppeal({ picture, onShown, onTap, onClose }: Props) {
  const texts = useTexts()
  const report = useEffectEvent(onShown)
  // The empty list makes this run on mounting and not after later renders. report still calls the
  // newest onShown, so a new callback from the parent doesn't count as another showing.
  useEffect(() => report(), [])
  return (
    <div className={styles.appeal}>
      <Pressable aria-label={texts.subscription.check_plans} onPressed={onTap}>
        <img className={styles.picture} src={picture} alt="" draggable={false} />
      </Pressable>
      <IconButton
        className={styles.close}
        path={imagePath('close4')}
        size={28}
        label={texts.error_dialog.close}
        onPressed={onClose}
      />
    </div>
  )
}
