/*
 * Draws an icon above its label inside a Pressable, and hands all other props on to it.
 */
import { classes } from '../../../ui/classes'
import { Pressable, type PressableProps } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import styles from './ControlPanelButton.module.css'

interface Props extends Omit<PressableProps, 'children' | 'feedback'> {
  path: string
  label: string
  isDim?: boolean
}

/** A picture with its name below, as the full-screen player has them. */
export function ControlPanelButton({ path, label, isDim, ...button }: Props) {
  // The caller's props are spread last, so a className among them would replace both classes here
  // instead of joining them.
  return (
    <Pressable feedback="icon" className={classes(styles.button, isDim && styles.dim)} {...button}>
      <Icon path={path} />
      {label}
    </Pressable>
  )
}
