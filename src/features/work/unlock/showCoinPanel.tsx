/*
 * Opens a side panel that offers coins for the locked episode, and closes it by itself once they
 * are no longer needed. The episode is taken from the offer at the moment of opening and stays the
 * one on sale, while the live offer only decides whether coins are still missing.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import type { App } from '../../../core/app'
import { useTexts } from '../../../i18n/locale'
import { openOverlay } from '../../../navigation/stack'
import { usePage } from '../../../navigation/usePage'
import { SidePanel } from '../../../ui/layers/showSidePanel'
import { CoinOffer } from './CoinOffer'
import type { LockedEpisode } from './lockedEpisode'
import type { Unlocking } from './unlocking'
import { useNeedsCoins } from './useNeedsCoins'
import { useUnlockLayer } from './useUnlockLayer'

/** The coins that are missing for the locked episode, at the side of a landscape player. */
export function showCoinPanel(app: App, unlocking: Unlocking): void {
  const offer = app.store.get(unlocking.offerAtom)
  if (!offer) return
  openOverlay(app, {
    name: 'panel',
    render: () => <CoinPanel unlocking={unlocking} episode={offer.episode} />,
  })
}

function CoinPanel({ unlocking, episode }: { unlocking: Unlocking; episode: LockedEpisode }) {
  const { title } = useTexts().coin_purchase_sheet
  const layer = usePage()
  const offer = useAtomValue(unlocking.offerAtom)
  const isPaying = useUnlockLayer(unlocking, episode)
  // The offer turns null when the episode is no longer locked; the episode of the opening then
  // stands in. A running payment holds the panel open even if the balance is already enough.
  const isOver = !useNeedsCoins(offer?.episode ?? episode) && !isPaying
  // Closing changes state outside this component, which must not happen during rendering, so it
  // waits for the effect.
  useEffect(() => {
    if (isOver) layer.close()
  }, [isOver, layer])
  return (
    <SidePanel closeButton width={391} label={title} locked={isPaying}>
      <CoinOffer startsAtShortage page={unlocking.page} episode={episode} />
    </SidePanel>
  )
}
