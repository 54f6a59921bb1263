/*
 * Draws a button for each way the offer has to unlock an episode and starts that way on a tap. All
 * of them read the same record of episodes being opened, so a way that is under way shows on its
 * own button and holds back the others. Coins, ads and waiting act on the page and episode
 * directly, while the subscription and free coins open another page.
 */
import { useAtomValue } from 'jotai'

import { countryIsJapanAtom } from '../../../core/country'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { localeAtom, useTexts } from '../../../i18n/locale'
import { open } from '../../../navigation/open'
import { offerWallLocation, subscriptionDetailLocation } from '../../../navigation/routes'
import { strayTaps } from '../../../navigation/strayTaps'
import { classes } from '../../../ui/classes'
import { PrimaryButton, WhiteButton, type ButtonState } from '../../../ui/controls/Button'
import { BalloonButton } from './BalloonButton'
import { BuyEpisodeButton } from './BuyEpisodeButton'
import { openingEpisodesAtom } from './openEpisode'
import styles from './UnlockButtons.module.css'
import { unlockByAd } from './unlockByAd'
import { unlockByWaiting } from './unlockByWaiting'
import type { LockedOffer, Unlocking } from './unlocking'
import type { UnlockOption } from './unlockOptions'

interface Props {
  unlocking: Unlocking
  offer: LockedOffer
  /** Low buttons, for the place of the video. */
  isSmall?: boolean
  onShortOfCoins: () => void
}

/**
 * The ways out of a locked episode. They also come by themselves, when the one before it ends under a finger
 * that is busy with the player.
 */
export function UnlockButtons(props: Props) {
  const app = useApp()
  // The key is made of the kinds, such as "waitFree,coinPurchase". When they change, React builds
  // a new element and calls the ref with it, so the guard against stray taps starts afresh. A
  // change within an option, such as the ads that remain, keeps the element. Within it the kind is
  // the key too, so a kind may come only once.
  return (
    <div
      key={props.offer.options.map(({ kind }) => kind).join()}
      ref={strayTaps(app).dropUntilSeenIn}
      className={styles.buttons}
    >
      {props.offer.options.map((option) => (
        <UnlockButton key={option.kind} option={option} {...props} />
      ))}
    </div>
  )
}

function UnlockButton({
  option,
  unlocking: { page },
  offer: { episode },
  isSmall,
  onShortOfCoins,
}: Props & { option: UnlockOption }) {
  const app = useApp()
  const texts = useTexts()
  const locale = useAtomValue(localeAtom)
  const isDeviceInJapan = useAtomValue(countryIsJapanAtom)
  // Looked up by episode, so opening another one leaves these buttons alone. Undefined when this
  // one isn't being opened.
  const opening = useAtomValue(openingEpisodesAtom)[episode.id]
  // While an opening is still 'preparing', the viewer may yet choose another way.
  const isBusy = opening !== undefined && opening.stage !== 'preparing'
  // The way in use is checked first, so it shows as loading in every stage. With 'coinPurchase'
  // under way, the ad button stays enabled during 'preparing' and is disabled after it.
  const state: ButtonState =
    opening?.way === option.kind ? 'loading' : isBusy ? 'disabled' : 'enabled'
  const panel = texts.episode_unlock_options_panel
  // Shared by all the ways and spread first, so that a way can override a part of it: waiting is
  // large even where the others are small. Without the const, size would widen to a plain string
  // and no longer fit the button's props.
  const button = { expanded: true, size: isSmall ? 'small' : 'large', state } as const

  switch (option.kind) {
    case 'waitFree':
      return (
        <div>
          <BalloonButton
            {...button}
            size="large"
            balloon={panel.free_after_wait_balloon}
            label={panel.watch_free_with_wait}
            iconPath={imagePath('free_after_wait', locale)}
            onPressed={() => unlockByWaiting(app, page, episode)}
          />
          <p className={styles.note}>{panel.free_after_wait_tips}</p>
        </div>
      )
    case 'premium': {
      // Kept apart from the markup because two different buttons take the same props.
      const premium = {
        ...button,
        label: texts.subscription.details,
        iconPath: imagePath('subscription_dorv_ic'),
        onPressed: () => open(app, subscriptionDetailLocation({ isAutoPopAfterPurchase: true })),
      }
      // Among small buttons the recommendation goes without its balloon.
      return isSmall ? (
        <PrimaryButton {...premium} />
      ) : (
        <BalloonButton {...premium} balloon={texts.subscription.details_tooltip} />
      )
    }
    // The only way that can end in a shortage of coins, so it alone gets that callback.
    case 'coinPurchase':
      return (
        <BuyEpisodeButton
          {...button}
          page={page}
          episode={episode}
          onShortOfCoins={onShortOfCoins}
        />
      )
    // The count comes with the option itself, so the button shows what the offer knew when it was
    // made.
    case 'rewardedAd':
      return (
        <div>
          <WhiteButton
            {...button}
            label={texts.episode_unlock_by_ad}
            subtitle={texts.episode_unlock_by_ad_available_count({ count: option.remainingCount })}
            iconPath={imagePath('free_after_ad', locale)}
            onPressed={() => unlockByAd(app, page, episode)}
          />
          <p className={classes(styles.note, styles.ifRoom)}>
            {texts.episode_unlock_by_ad_reset_timing}
          </p>
        </div>
      )
    // Unlocks nothing by itself: it leads to where coins can be had, and tells that page where the
    // viewer came from and whether the device is in Japan.
    case 'freeCoins':
      return (
        <WhiteButton
          {...button}
          label={texts.mypage.get_coin}
          onPressed={() =>
            open(app, offerWallLocation({ entrypoint: 'episodeUnlockSheet', isDeviceInJapan }))
          }
        />
      )
  }
}
