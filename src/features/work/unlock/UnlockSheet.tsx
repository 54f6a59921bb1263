/*
 * Shows either the ways to unlock or the coins for them in one bottom sheet, whose height follows
 * what is shown. Three states work together: the last offer that was not null, the wish to see the
 * coins, and whether they are drawn. The last one follows the wish only while the offer is still
 * for the episode the sheet was opened for, so the content holds still afterwards. While a payment
 * runs, the sheet is locked and the ways back are off.
 */
import { useAtomValue } from 'jotai'
import { useState } from 'react'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { strayTaps } from '../../../navigation/strayTaps'
import { useBack } from '../../../navigation/useBack'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { BottomSheet } from '../../../ui/layers/showBottomSheet'
import { safeBottomShare, useScreenSize } from '../../../ui/useScreenSize'
import { AutoPurchaseRow } from './AutoPurchaseRow'
import { CoinOffer } from './CoinOffer'
import { LegalLink } from './LegalLink'
import { UnlockButtons } from './UnlockButtons'
import { UnlockHeader } from './UnlockHeader'
import type { LockedOffer, Unlocking } from './unlocking'
import { freeWay } from './unlockOptions'
import styles from './UnlockSheet.module.css'
import { unlockSheetHeight } from './unlockSheetHeight'
import { useNeedsCoins } from './useNeedsCoins'
import { useUnlockLayer } from './useUnlockLayer'

interface Props {
  unlocking: Unlocking
  /** What the sheet was opened for: it keeps showing it on its way out. */
  offer: LockedOffer
  /** Opens at the coins that are missing. */
  startsWithCoins: boolean
}

/** The ways out of a locked episode, and behind them the coins for one of them. */
export function UnlockSheet({ unlocking, offer: first, startsWithCoins }: Props) {
  const app = useApp()
  const texts = useTexts()
  const offer = useAtomValue(unlocking.offerAtom)
  const [shown, setShown] = useState(first)
  // Setting state while rendering makes React render again at once, before the children. It ends
  // there, as the offer then equals what is shown. A null offer is skipped, so the last one stays
  // visible.
  if (offer && offer !== shown) setShown(offer)
  const { episode, options } = shown
  // Bound to the episode of the opening, even when the offer shown has moved on to another.
  const isPaying = useUnlockLayer(unlocking, first.episode)

  const needsCoins = useNeedsCoins(episode)
  const [wantsCoins, setWantsCoins] = useState(startsWithCoins)
  const [showsCoins, setShowsCoins] = useState(startsWithCoins)
  // A payment keeps the coins in view even when the balance already suffices. With the wish set,
  // needsCoins false and isPaying true this is true; once isPaying is false too, the sheet goes
  // back to the ways.
  const isWanted = wantsCoins && (needsCoins || isPaying)
  // What was bought changes the balance while the sheet slides out.
  const isOver = offer?.episode.id !== first.episode.id
  // With a null offer the id is undefined and differs from the first one, so the sheet counts as
  // over and this switch is frozen.
  if (!isOver && isWanted !== showsCoins) setShowsCoins(isWanted)
  // Going back leads to the list of ways, so it is handled here only if the viewer came from
  // there. A sheet that started with the coins has no list behind it.
  useBack(() => setWantsCoins(false), showsCoins && !startsWithCoins && !isPaying)
  // No option at all is sized like a single one: lengths 0 and 1 give 'oneOption', 2 and more give
  // 'options'.
  const content = showsCoins ? 'coins' : options.length < 2 ? 'oneOption' : 'options'
  // The function itself is handed over, so React calls it for the first render only and the share
  // stays fixed, while the screen size is read on each render.
  const [safeBottom] = useState(safeBottomShare)
  const height = unlockSheetHeight(content, useScreenSize(), safeBottom)

  return (
    <BottomSheet
      closeButton
      label={texts.episode_playing_option_select_sheet.title({ episodeNumber: episode.number })}
      heights={{ first: height, lowest: 0.25, highest: height }}
      locked={isPaying}
    >
      {showsCoins ? (
        <div
          key="coins"
          ref={strayTaps(app).dropUntilSeenIn}
          className={classes(styles.coins, !startsWithCoins && styles.entering)}
        >
          {!startsWithCoins && (
            <IconButton
              className={styles.back}
              path={imagePath('left')}
              label={texts.empty_panel.default_message.action_title}
              disabled={isPaying}
              onPressed={() => setWantsCoins(false)}
            />
          )}
          <CoinOffer page={unlocking.page} episode={episode} />
        </div>
      ) : (
        <div key="options" className={styles.options}>
          <UnlockHeader offer={shown} />
          <UnlockButtons
            unlocking={unlocking}
            offer={shown}
            onShortOfCoins={() => setWantsCoins(true)}
          />
          {!freeWay(episode) && <AutoPurchaseRow isInUnlocking seasonId={episode.seasonId} />}
          <LegalLink />
        </div>
      )}
    </BottomSheet>
  )
}
