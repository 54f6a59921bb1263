import { useEffectEvent, useInsertionEffect } from 'react'

import { useApp } from '../core/useApp'
import { interceptBack } from './stack'
import { usePage } from './usePage'

/**
 * While `active`, runs a function instead of letting Back close the page, such as to step back inside a
 * web page or to leave a mode. Close the page yourself where nothing is left to step back to.
 */
export function useBack(onBack: () => void, active = true): void {
  const app = useApp()
  const { id } = usePage()
  const handle = useEffectEvent(onBack)
  // Other effects run again only after an uncovered page is drawn, and the next Back may come sooner.
  useInsertionEffect(
    () => (active ? interceptBack(app, id, () => handle()) : undefined),
    [app, id, active],
  )
}
