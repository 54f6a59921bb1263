/*
 * Lays out the ways to unlock over the player, in one of two arrangements by the shape of the
 * player. The offer feeds the header, the buttons and the row for automatic purchase, and without
 * one a pending view is drawn. Whoever is short of coins gets them in a side panel in landscape,
 * else in the unlock sheet opened at its coins. An arrival leads straight to the appeal for
 * paid-only episodes, with no sheet before it as on the overlay.
 */
import { useAtomValue } from 'jotai'

import { detach } from '../../../core/detach'
import { useRequests } from '../../../core/requests'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import type { WorkPage } from '../page/workPage'
import { appealForPaidOnly } from './appealForPaidOnly'
import { AutoPurchaseRow } from './AutoPurchaseRow'
import { LegalLink } from './LegalLink'
import { OfferPending } from './OfferPending'
import { showAutoPurchaseSettings } from './showAutoPurchaseSettings'
import { showCoinPanel } from './showCoinPanel'
import { showUnlockSheet } from './showUnlockSheet'
import { UnlockButtons } from './UnlockButtons'
import { UnlockHeader } from './UnlockHeader'
import { unlockingOf } from './unlocking'
import { freeWay } from './unlockOptions'
import styles from './UnlockPanel.module.css'

interface Props {
  page: WorkPage
  /** By the shape of the player, whatever that of the video is. */
  isLandscape: boolean
  onClose: () => void
}

/** Covers the full-screen player while the episode is locked. */
export function UnlockPanel({ page, isLandscape, onClose }: Props) {
  const app = useApp()
  const texts = useTexts()
  const unlocking = unlockingOf(app, page)
  const offer = useAtomValue(unlocking.offerAtom)
  useRequests(unlocking.arrivals, (episode) =>
    detach(app, 'An appeal', appealForPaidOnly(app, unlocking, episode)),
  )
  // The offer can be null on one render and set on the next, so this return comes after the last
  // hook.
  if (!offer) return <OfferPending page={page} />
  const { episode } = offer
  // Built once for two places: in landscape it is the last child of the section and gets the
  // corner style, otherwise it ends the content, below the legal link, without a style of its own.
  const closeButton = (
    <IconButton
      className={isLandscape ? styles.corner : undefined}
      path={imagePath('close')}
      label={texts.error_dialog.close}
      onPressed={onClose}
    />
  )

  return (
    <section className={classes(styles.panel, isLandscape && styles.landscape)}>
      <img className={styles.picture} src={episode.thumbnailUrl} alt="" />
      <div className={styles.content}>
        <UnlockHeader offer={offer} />
        <div className={styles.ways}>
          <UnlockButtons
            unlocking={unlocking}
            offer={offer}
            onShortOfCoins={() =>
              isLandscape
                ? showCoinPanel(app, unlocking)
                : showUnlockSheet(app, unlocking, { startsWithCoins: true })
            }
          />
          {!freeWay(episode) && (
            <AutoPurchaseRow
              isInUnlocking
              seasonId={episode.seasonId}
              onInfo={() => showAutoPurchaseSettings(app, episode.seasonId, { isLandscape })}
            />
          )}
          <LegalLink />
        </div>
        {!isLandscape && closeButton}
      </div>
      {isLandscape && closeButton}
    </section>
  )
}
