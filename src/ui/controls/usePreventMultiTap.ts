import { useState } from 'react'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'

const WINDOW_MS = 600

/**
 * Guards a control against quick repeats: an action starts at once, and others are dropped until
 * 600 ms later, whether or not it is done. The result says whether the action started.
 *
 *     const guard = usePreventMultiTap()
 *     <MenuRow title={texts.news} onPressed={() => guard(() => openNews(app))} />
 *
 * Pressable and the buttons have such a guard built in; use one of your own where several controls
 * share it.
 */
export function usePreventMultiTap(): (action: () => unknown) => boolean {
  const app = useApp()
  const [guard] = useState(() => createTapGuard(app))
  return guard
}

export function createTapGuard(app: App): (action: () => unknown) => boolean {
  let open = true
  return (action) => {
    if (!open) return false
    open = false
    app.clock.after(WINDOW_MS, () => {
      open = true
    })
    runTap(app, action)
    return true
  }
}

/** Starts what a tap asks for; a failure is reported. */
export function runTap(app: App, action: () => unknown): void {
  detach(app, 'A tap', async () => action())
}
