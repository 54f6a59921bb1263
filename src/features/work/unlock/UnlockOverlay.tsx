/*
 * Draws the episode's picture with the ways to unlock it, and answers arrivals at a locked
 * episode. An arrival opens the unlock sheet first and, once that is closed, the appeal for
 * episodes that are paid only. Without an offer a pending view is drawn instead.
 */
import { useAtomValue } from 'jotai'

import { detach } from '../../../core/detach'
import { useRequests } from '../../../core/requests'
import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import type { WorkPage } from '../page/workPage'
import { appealForPaidOnly } from './appealForPaidOnly'
import { LegalLink } from './LegalLink'
import { OfferPending } from './OfferPending'
import { showUnlockSheet } from './showUnlockSheet'
import { UnlockButtons } from './UnlockButtons'
import { unlockingOf } from './unlocking'
import styles from './UnlockOverlay.module.css'

/** Takes the place of the video on a work's page while the episode is locked. */
export function UnlockOverlay({ page }: { page: WorkPage }) {
  const app = useApp()
  const texts = useTexts()
  const unlocking = unlockingOf(app, page)
  const offer = useAtomValue(unlocking.offerAtom)
  useRequests(unlocking.arrivals, (episode) =>
    detach(app, 'Offering ways to unlock', async () => {
      // Settles when the sheet is closed, so the appeal comes after it and not over it. Without an
      // offer it returns at once.
      await showUnlockSheet(app, unlocking)
      // Takes the episode of the arrival: the appeal compares its id with the current offer, and
      // stays away if the viewer has moved on meanwhile.
      await appealForPaidOnly(app, unlocking, episode)
    }),
  )

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!offer) return <OfferPending page={page} />
  const { number: episodeNumber, thumbnailUrl } = offer.episode
  return (
    <div className={styles.overlay}>
      <img className={styles.picture} src={thumbnailUrl} alt="" />
      <div className={styles.ways}>
        <h2 className={styles.title}>
          {texts.episode_playing_option_select_sheet.title({ episodeNumber })}
        </h2>
        <UnlockButtons
          isSmall
          unlocking={unlocking}
          offer={offer}
          onShortOfCoins={() => showUnlockSheet(app, unlocking, { startsWithCoins: true })}
        />
        <LegalLink />
      </div>
    </div>
  )
}
