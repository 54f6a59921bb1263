import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { onReturn } from '../../core/runState'
import { hasOpenClaim } from './claimDraw'
import { dailyBonus } from './dailyBonus'

/**
 * A running app would keep yesterday's count, and a draw whose answer was lost its coins: whoever comes back
 * sees both as they are. Returns the way to stop.
 */
export function followDailyBonus(app: App): () => void {
  settleOpenClaim(app)
  return onReturn(app, () => {
    if (app.store.get(dailyBonus.atom).state !== 'idle') void dailyBonus.ensure(app)
    settleOpenClaim(app)
  })
}

/** Finds out what became of the last draw, if that is unknown, and tells the viewer of its coins. */
export function settleOpenClaim(app: App): void {
  detach(app, 'Settling a draw', async () => {
    if (!(await hasOpenClaim(app))) return
    const { tellOfLateDraw } = await import('./drawDailyBonus')
    await tellOfLateDraw(app)
  })
}
