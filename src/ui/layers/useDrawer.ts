import { useState } from 'react'

import { usePage } from '../../navigation/usePage'
import { usePortalContainer } from './usePortalContainer'

/** What the sheets and panels that a swipe closes have in common. */
export function useDrawer() {
  const page = usePage()
  const container = usePortalContainer()
  // The page closes some frames later; until then the drawer would spring back to the finger.
  const [isDismissed, setIsDismissed] = useState(false)
  return {
    container,
    open: container !== null && !page.closing && !isDismissed,
    dismiss() {
      setIsDismissed(true)
      page.close()
    },
  }
}
