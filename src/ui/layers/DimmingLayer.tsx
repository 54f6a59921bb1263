import { useAtomValue } from 'jotai'
import { useLayoutEffect, useRef } from 'react'

import { useApp } from '../../core/useApp'
import { recoverFocus } from '../../navigation/pageFocus'
import { interceptBack } from '../../navigation/stack'
import { classes } from '../classes'
import { LoadingSpinner } from '../states/LoadingSpinner'
import { dimmingAtom, type Dimming } from './dimming'
import styles from './DimmingLayer.module.css'

/** Lies over every page while `dimWhile` waits. The app has one, after the pages. */
export function DimmingLayer() {
  const dimming = useAtomValue(dimmingAtom)
  return dimming && <Layer {...dimming} />
}

function Layer({ isLight, isStill }: Dimming) {
  const app = useApp()
  const layer = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => interceptBack(app, 'all', () => {}), [app])

  // What lies below is out of reach for keyboard and screen reader too.
  useLayoutEffect(() => {
    const focused = document.activeElement
    const below: HTMLElement[] = []
    for (let part = layer.current!.previousElementSibling; part; part = part.previousElementSibling)
      below.push(part as HTMLElement)
    for (const part of below) part.inert = true
    // Escape would still close a dialog.
    const keepKey = (event: KeyboardEvent) => event.stopPropagation()
    window.addEventListener('keydown', keepKey, true)
    layer.current!.focus({ preventScroll: true })
    return () => {
      window.removeEventListener('keydown', keepKey, true)
      for (const part of below) part.inert = false
      if (focused instanceof HTMLElement) focused.focus({ preventScroll: true })
      // The page of what had the focus may have gone meanwhile.
      recoverFocus()
    }
  }, [])

  return (
    <div ref={layer} className={classes(styles.layer, isLight && styles.light)} tabIndex={-1}>
      {!isStill && <LoadingSpinner />}
    </div>
  )
}
