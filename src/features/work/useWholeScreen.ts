import { useAtomValue } from 'jotai'
import { useEffect, useEffectEvent } from 'react'

import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { goBack, stackAtom } from '../../navigation/stack'
import { usePage } from '../../navigation/usePage'
import type { WorkPage } from '../player/workPage'
import { useCurrentPoster } from './useCurrentPoster'

/**
 * Hides the phone's bars and turns the screen as the picture lies, from when the work may play until
 * another page covers it.
 */
export function useWholeScreen(work: WorkPage, onEnd: () => void): void {
  const app = useApp()
  const { screen } = app.platform
  const { id, covered, closing } = usePage()
  const end = useEffectEvent(onEnd)
  const isAllowed = useAtomValue(work.gate.ageAtom) === 'success'
  const isWanted = isAllowed && !covered && !closing
  const isPortrait = useCurrentPoster(work)?.isPortrait ?? true

  useEffect(() => {
    if (!isWanted || isPortrait) return undefined
    const lock = (orientation: 'portrait' | 'landscape') =>
      detach(app, 'Turning the screen', screen.lockOrientation(orientation))
    lock('landscape')
    return () => lock('portrait')
  }, [app, screen, isWanted, isPortrait])

  useEffect(() => {
    if (!isWanted) return undefined
    const hideBars = (isHidden: boolean) =>
      detach(app, 'Hiding the bars', screen.setImmersive(isHidden))
    hideBars(true)
    const stop = screen.onImmersiveEnd(() => {
      const isOnTop = app.store.get(stackAtom).at(-1)?.id === id
      if (isOnTop) return end()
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
