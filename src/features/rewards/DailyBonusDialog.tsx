/*
 * Shows how many of the day's draws are left and starts the next one. The count comes from
 * dailyBonus.atom, is dropped if it belongs to a past day, and is held back by useAfterDraw while
 * a draw runs. dailyBonusDialogLook then turns it into a picture and a kind of button for Draws.
 * Without a count there is a spinner, or the failure card once loading has failed.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'

import { countryIsJapanAtom } from '../../core/country'
import { isPremiumAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { offerWallLocation } from '../../navigation/routes'
import { backEndNow } from '../../net/backEndClock'
import { classes } from '../../ui/classes'
import { PrimaryButton } from '../../ui/controls/Button'
import { IconButton } from '../../ui/controls/IconButton'
import { Pressable } from '../../ui/controls/Pressable'
import { DialogCard } from '../../ui/layers/DialogCard'
import { fetchPicture } from '../../ui/pictures/fetchPicture'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { useFirstSight } from '../../ui/useFirstSight'
import {
  dailyBonus,
  dailyBonusDialogLook,
  dailyBonusEntryOf,
  type DailyBonusDialogLook,
} from './dailyBonus'
import styles from './DailyBonusDialog.module.css'
import { drawDailyBonus, drawing } from './drawDailyBonus'

interface Props {
  /** Also true for whoever has closed the dialog and opened it again. */
  isOpen: () => boolean
  onClose: () => void
  onShown?: () => void
  /**
   * Called for a press on the enabled button, before the draw starts.
   */
  onWatchAdTap?: () => void
}

/** The day's draws: how far they have come, and the button for the next one. */
export function DailyBonusDialog({ onClose, ...props }: Props) {
  const app = useApp()
  const { state, data, error } = useAtomValue(dailyBonus.atom)
  // "None left" was said of a day that is over.
  const isOld = data?.count === 0 && state !== 'data' && data.until <= backEndNow(app)
  // A zero from a past day counts as unknown, so the spinner stands until the new day's count is
  // read.
  const availableCount = useAfterDraw(isOld ? undefined : data?.count)
  const isPremium = useAtomValue(isPremiumAtom)
  const isInJapan = useAtomValue(countryIsJapanAtom)
  // An unknown count becomes -1, for which there is no picture and so no look.
  const lookWith = (count = -1) => dailyBonusDialogLook(count, { isPremium, isInJapan })
  // With 3 draws left this looks up 2 and finds 'daily_bonus_3'. It goes through the same choice
  // as the dialog itself, because after the last draw some viewers get 'daily_bonus_extra'
  // instead.
  const nextPicture = lookWith((availableCount ?? 0) - 1)?.picture
  useEffect(() => {
    // The picture has to change together with the button.
    if (nextPicture) fetchPicture(imagePath(nextPicture))
  }, [nextPicture])
  // A failure stands while it is tried again.
  if (availableCount === undefined && error === undefined) return <LoadingSpinner />
  const look = lookWith(availableCount)
  // There are looks for 0 to 5 draws. Past this line the count is therefore defined, which the
  // assertion below relies on.
  if (!look) return <Failure onClose={onClose} />
  return (
    <Draws
      look={look}
      progress={dailyBonusEntryOf(availableCount!).progress}
      onClose={onClose}
      {...props}
    />
  )
}

/** What a draw has changed is not shown before its coins are. */
function useAfterDraw(latest: number | undefined) {
  // If 3 are left and the running draw makes it 2, shown stays 3 until drawing ends. The state is
  // set during rendering, and the comparison keeps that from repeating. A dialog mounted during a
  // draw holds nothing yet, so it takes the latest count.
  const isDrawing = useAtomValue(drawing.atom)
  const [shown, setShown] = useState(latest)
  if (!isDrawing && shown !== latest) setShown(latest)
  return shown ?? latest
}

function Failure({ onClose }: Pick<Props, 'onClose'>) {
  const texts = useTexts()
  return (
    <DialogCard>
      <p className={styles.failure}>{texts.empty_panel.default_message.message}</p>
      <PrimaryButton expanded label={texts.daily_bonus_dialog.ok} onPressed={onClose} />
    </DialogCard>
  )
}

function Draws({
  isOpen,
  look: { picture, button },
  progress,
  onClose,
  onShown,
  onWatchAdTap,
}: Props & { look: DailyBonusDialogLook; progress: string }) {
  const app = useApp()
  const texts = useTexts()
  // This state is shared, so a dialog that is opened again during a draw shows its button loading
  // too.
  const isDrawing = useAtomValue(drawing.atom)
  // Called here and not in the outer component, so that the spinner and the failure card don't
  // count as shown.
  useFirstSight(() => onShown?.())

  function draw() {
    onWatchAdTap?.()
    return drawDailyBonus(app, isOpen)
  }

  const className = classes(styles.picture, button === 'hide' && styles.alone)
  const image = <img className={className} src={imagePath(picture)} alt="" />
  const { enable, disable } = texts.daily_bonus_dialog.button
  return (
    <div className={styles.dialog}>
      {button === 'hide' ? (
        <Pressable
          className={styles.offers}
          aria-label={texts.offer_wall.title}
          onPressed={() => {
            // The button is hidden for viewers in Japan alone, so the country can be stated as a
            // constant.
            const entrypoint = 'dailyBonusDialog'
            open(app, offerWallLocation({ entrypoint, isDeviceInJapan: true }))
          }}
        >
          {image}
        </Pressable>
      ) : (
        <>
          {image}
          <div className={styles.panel}>
            {button === 'enabled' ? (
              <PrimaryButton
                expanded
                label={enable({ progress })}
                state={isDrawing ? 'loading' : 'enabled'}
                onPressed={draw}
              />
            ) : (
              <PrimaryButton expanded label={disable} state="disabled" />
            )}
          </div>
        </>
      )}
      <IconButton
        className={styles.close}
        path={imagePath('close2')}
        size={40}
        label={texts.error_dialog.close}
        onPressed={onClose}
      />
    </div>
  )
}
