import type { ComponentProps } from 'react'

import { classes } from '../classes'
import styles from './Pressable.module.css'
import { usePreventMultiTap } from './usePreventMultiTap'

interface Props extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** May return a promise; its failure is reported. */
  onPressed?: () => unknown
  /** How it answers to the finger: `tile` shrinks a little, `row` lights up, `icon` fades. */
  feedback?: 'tile' | 'row' | 'icon'
}

/** Whatever can be tapped and is no AppButton: tiles, rows, icons. Drops quick repeats. */
export function Pressable({ onPressed, feedback = 'tile', className, ...rest }: Props) {
  const guard = usePreventMultiTap()
  return (
    <button
      type="button"
      {...rest}
      className={classes(styles.pressable, styles[feedback], className)}
      onClick={onPressed && (() => guard(onPressed))}
    />
  )
}
