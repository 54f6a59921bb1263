/*
 * Draws one choice as a pressable row with the role of a radio button. It keeps no selection
 * itself: the list passes it in, and PlayerSetting provides the radiogroup around the rows.
 */
import { imagePath } from '../../../i18n/images'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import styles from './PlayerSettingOptionRow.module.css'

interface Props {
  title: string
  hint?: string
  selected: boolean
  onTap: () => unknown
}

/** One of the choices in a panel of the player. */
export function PlayerSettingOptionRow({ title, hint, selected, onTap }: Props) {
  // The span for the mark is there in every row, and only its icon depends on the selection. An
  // absent or empty hint adds no element.
  return (
    <Pressable
      feedback="row"
      className={styles.option}
      role="radio"
      aria-checked={selected}
      onPressed={onTap}
    >
      <span className={styles.mark}>
        {selected && <Icon tinted path={imagePath('caption_check')} />}
      </span>
      <span>
        <span className={styles.title}>{title}</span>
        {hint && <span className={styles.hint}>{hint}</span>}
      </span>
    </Pressable>
  )
}
