import type { ReactNode } from 'react'

import styles from './FadeOutWrapper.module.css'

/** Fades its content out and takes its touches away; it comes back at once. */
export function FadeOutWrapper({
  isVisible,
  children,
}: {
  isVisible: boolean
  children: ReactNode
}) {
  return (
    <div className={isVisible ? undefined : styles.hidden} inert={!isVisible}>
      {children}
    </div>
  )
}
