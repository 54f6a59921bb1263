/*
 * Lays out a title and a small arrow inside a `Pressable`, which passes taps to `onTap`.
 */
import { imagePath } from '../../i18n/images'
import { Icon } from '../pictures/Icon'
import styles from './MenuRow.module.css'
import { Pressable } from './Pressable'

interface Props {
  title: string
  /**
   * When absent, the inline style sets no colour and the stylesheet's holds.
   */
  titleColour?: string
  onTap: () => unknown
}

/** A row of a menu that leads further. */
export function MenuRow({ title, titleColour, onTap }: Props) {
  return (
    <Pressable feedback="row" className={styles.row} onPressed={onTap}>
      <span className={styles.title} style={{ color: titleColour }}>
        {title}
      </span>
      <Icon tinted path={imagePath('right')} size={16} />
    </Pressable>
  )
}
