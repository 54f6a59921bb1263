import type { ComponentProps } from 'react'

import { useApp } from '../../core/useApp'
import { classes } from '../classes'
import { moveAmongRadios } from './moveAmongRadios'
import styles from './Pressable.module.css'
import { runTap, usePreventMultiTap } from './usePreventMultiTap'

export interface PressableProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** May return a promise; its failure is reported. */
  onPressed?: () => unknown
  /** How it answers to the finger: `tile` shrinks a little, `row` lights up, `icon` fades. */
  feedback?: 'tile' | 'row' | 'icon'
  /**
   * Takes every tap, however quick: for what only chooses or moves on, such as a tab or "5 s on".
   * Whatever opens or buys something drops quick repeats.
   */
  repeatable?: boolean
}

/** Whatever can be tapped and is no AppButton: tiles, rows, icons. */
export function Pressable({
  onPressed,
  feedback = 'tile',
  repeatable = false,
  role,
  className,
  ...rest
}: PressableProps) {
  const app = useApp()
  const guard = usePreventMultiTap()
  return (
    <button
      type="button"
      // What opens or closes something waits for its own key.
      onKeyDown={role === 'radio' ? (event) => moveAmongRadios(event, repeatable) : undefined}
      role={role}
      {...rest}
      className={classes(styles.pressable, styles[feedback], className)}
      onClick={onPressed && (() => (repeatable ? runTap(app, onPressed) : guard(onPressed)))}
    />
  )
}
