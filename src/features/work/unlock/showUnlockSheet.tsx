import type { App } from '../../../core/app'
import { detach } from '../../../core/detach'
import { openOverlay } from '../../../navigation/stack'
import { closeSheets } from '../page/closeSheets'
import type { Unlocking } from './unlocking'
import { UnlockSheet } from './UnlockSheet'

/**
 * Opens the ways out of the locked episode in the place of any other sheet of the page, or at once the
 * coins that are missing for it. Settles when the sheet is closed.
 */
export async function showUnlockSheet(
  app: App,
  unlocking: Unlocking,
  { startsWithCoins = false }: { startsWithCoins?: boolean } = {},
): Promise<void> {
  const offer = app.store.get(unlocking.offerAtom)
  if (!offer) return
  closeSheets(app, unlocking.page)
  const sheet = openOverlay(app, {
    name: 'sheet',
    render: () => (
      <UnlockSheet unlocking={unlocking} offer={offer} startsWithCoins={startsWithCoins} />
    ),
  })
  const { marketing } = app.platform
  detach(app, 'Showing a campaign', () => marketing.showPopup('episodeUnlockSheet'))
  await sheet.result
}
