import { useAtomValue } from 'jotai'
import { useEffect, useEffectEvent } from 'react'

import { detach } from '../../../core/detach'
import { onReturn } from '../../../core/runState'
import { useApp } from '../../../core/useApp'
import { goBack, isOnTop } from '../../../navigation/stack'
import { usePage } from '../../../navigation/usePage'
import type { ScreenOrientation } from '../../../platform/screen'
import type { WorkPage } from '../page/workPage'

/**
 * Hides the phone's bars and turns the screen as the picture lies, from when the work may play until
 * another page covers it.
 */
export function useWholeScreen(
  { gate }: WorkPage,
  orientation: ScreenOrientation,
  onEnd: () => void,
): void {
  const app = useApp()
  const { screen } = app.platform
  const { id, covered, closing } = usePage()
  const end = useEffectEvent(onEnd)
  const isAllowed = useAtomValue(gate.ageAtom) === 'success'
  const isWanted = isAllowed && !covered && !closing

  useEffect(() => {
    if (!isWanted) return undefined
    const turn = (wanted: ScreenOrientation) =>
      detach(app, 'Turning the screen', () => screen.lockOrientation(wanted))
    turn(orientation)
    // A phone may have turned it back while another app was shown.
    const stop = onReturn(app, () => turn(orientation))
    return () => {
      stop()
      turn('portrait')
    }
  }, [app, screen, isWanted, orientation])

  useEffect(() => {
    if (!isWanted) return undefined
    const hideBars = (isHidden: boolean) =>
      detach(app, 'Hiding the bars', () => screen.setImmersive(isHidden))
    hideBars(true)
    const stop = screen.onImmersiveEnd(() => {
      if (isOnTop(app, id)) return end()
      // A phone spends its Back on the bars, and the viewer meant what lies above the player.
      goBack(app)
      hideBars(true)
    })
    return () => {
      stop()
      hideBars(false)
    }
  }, [app, screen, id, isWanted])
}
