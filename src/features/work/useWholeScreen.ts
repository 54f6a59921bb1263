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
  const page = usePage()
  const isAllowed = useAtomValue(work.gate.ageAtom) === 'success'
  const isWanted = isAllowed && !page.covered && !page.closing
  const isPortrait = useCurrentPoster(work)?.isPortrait ?? true

  useEffect(() => {
    if (!isWanted || isPortrait) return undefined
    const lock = (orientation: 'portrait' | 'landscape') =>
      detach(app, 'Turning the screen', screen.lockOrientation(orientation))
    lock('landscape')
    return () => lock('portrait')
  }, [app, screen, isWanted, isPortrait])

  /** A phone spends its Back on this: what lies above the player closes first, as with any Back. */
  const end = useEffectEvent(() => {
    const isOnTop = app.store.get(stackAtom).at(-1)?.id === page.id
    if (isOnTop) onEnd()
    else goBack(app)
  })

  useEffect(() => {
    if (!isWanted) return undefined
    const hideBars = (isHidden: boolean) =>
      detach(app, 'Hiding the bars', screen.setImmersive(isHidden))
    hideBars(true)
    const stop = screen.onImmersiveEnd(() => end())
    return () => {
      stop()
      hideBars(false)
    }
  }, [app, screen, isWanted])
}
