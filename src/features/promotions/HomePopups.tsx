import { useEffect } from 'react'

import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { useIsOnScreen } from '../../navigation/useIsOnScreen'
import { showNextHomePopup } from './showNextHomePopup'

/**
 * Shows the pop-ups of the service one after the other, each when nothing lies above the home. Draws nothing
 * itself.
 */
export function HomePopups() {
  const app = useApp()
  const isUppermost = useIsOnScreen({ restsUnderDialogs: true })
  useEffect(() => {
    if (!isUppermost) return
    const covered = new AbortController()
    detach(app, 'Showing a pop-up', showNextHomePopup(app, covered.signal))
    return () => covered.abort()
  }, [app, isUppermost])
  return null
}
