import { sleep } from '../../../core/clock'
import { holdingCoinAtom } from '../../../core/holdingCoin'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { PrimaryButton, type ButtonProps } from '../../../ui/controls/Button'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { unlockWithCoins } from './unlockWithCoins'

interface Props extends Pick<ButtonProps, 'size' | 'state' | 'expanded'> {
  page: WorkPage
  episode: LockedEpisode
  onShortOfCoins: () => void
}

/** A finger that taps twice buys once. */
const TAP_WINDOW_MS = 500

export function BuyEpisodeButton({ page, episode, onShortOfCoins, ...button }: Props) {
  const app = useApp()
  const texts = useTexts().episode_unlock_options_panel

  async function buy() {
    const held = app.store.get(holdingCoinAtom)
    if (held && held.totalCoin < episode.price) return onShortOfCoins()
    const after = sleep(app.clock, TAP_WINDOW_MS)
    if ((await unlockWithCoins(app, page, episode, { after })) === 'notEnoughCoins')
      onShortOfCoins()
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
