/*
 * A button that unlocks an episode with coins for the price it shows. A tap starts a short wait
 * and the unlocking together, and a shortage of coins is passed on to the caller.
 */
import { sleep } from '../../../core/clock'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { markPlace } from '../../../navigation/stack'
import { PrimaryButton, type ButtonProps } from '../../../ui/controls/Button'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { unlockWithCoins } from './unlockWithCoins'

interface Props extends Pick<ButtonProps, 'size' | 'state' | 'expanded'> {
  page: WorkPage
  episode: LockedEpisode
  onShortOfCoins: () => void
}

/** Who thinks better of it can still leave, and a finger that taps twice buys once. */
const TAP_WINDOW_MS = 500

export function BuyEpisodeButton({ page, episode, onShortOfCoins, ...button }: Props) {
  const app = useApp()
  const texts = useTexts().episode_unlock_options_panel

  async function buy() {
    // Taken before anything is awaited: asked later, it tells whether the viewer is still at this
    // place.
    const isStillThere = markPlace(app)
    // Not awaited here. The wait begins with the tap and goes along as a promise, so work done in
    // the meantime doesn't add to it.
    const after = sleep(app.clock, TAP_WINDOW_MS)
    const outcome = await unlockWithCoins(app, page, episode, { after, isStillThere })
    // Somebody who has left in the meantime gets no offer of coins over another page.
    if (outcome === 'notEnoughCoins' && isStillThere()) onShortOfCoins()
  }

  return (
    <PrimaryButton
      {...button}
      label={texts.watch_purchase_with_coin({ coins: episode.price })}
      iconPath={imagePath('coin')}
      onPressed={buy}
    />
  )
}
