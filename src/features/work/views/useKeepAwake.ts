import { useEffect } from 'react'

import { detach } from '../../../core/detach'
import { useApp } from '../../../core/useApp'

/** The phone stays awake while the component is drawn and `isWanted`. */
export function useKeepAwake(isWanted: boolean): void {
  const app = useApp()
  useEffect(() => {
    if (!isWanted) return undefined
    const keepAwake = (awake: boolean) =>
      detach(app, 'Keeping the screen on', () => app.platform.screen.keepAwake(awake))
    keepAwake(true)
    return () => keepAwake(false)
  }, [app, isWanted])
}
