import { useAtomValue } from 'jotai'

import { isDimmedAtom } from './dimming'
import styles from './DimmingLayer.module.css'
import { LoadingSpinner } from '../states/LoadingSpinner'

/** Lies over every page while `dimWhile` waits. The app has one. */
export function DimmingLayer() {
  if (!useAtomValue(isDimmedAtom)) return null
  return (
    <div className={styles.layer}>
      <LoadingSpinner />
    </div>
  )
}
