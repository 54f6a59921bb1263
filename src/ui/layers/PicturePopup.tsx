import { useTexts } from '../../i18n/locale'
import { IconButton } from '../controls/IconButton'
import { Pressable } from '../controls/Pressable'
import { useFirstSight } from '../useFirstSight'
import styles from './PicturePopup.module.css'

interface Props {
  /** It has to be loaded already. */
  picture: string
  /** Where it leads, for screen readers. */
  label: string
  closeIcon: { path: string; size: number }
  onShown?: () => void
  onTap: () => unknown
  onClose: () => void
}

/** A picture that invites to something, over the page; stands in a dialog. */
export function PicturePopup({ picture, label, closeIcon, onShown, onTap, onClose }: Props) {
  const texts = useTexts()
  useFirstSight(() => onShown?.())
  return (
    <div className={styles.popup}>
      <Pressable aria-label={label} onPressed={onTap}>
        <img className={styles.picture} src={picture} alt="" />
      </Pressable>
      <IconButton
        className={styles.close}
        {...closeIcon}
        label={texts.error_dialog.close}
        onPressed={onClose}
      />
    </div>
  )
}
