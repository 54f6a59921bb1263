import { atom, useAtomValue } from 'jotai'

import { countryIsJapanAtom } from '../../core/country'
import { isPremiumAtom, subscriptionStatusAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { offerWallLocation, searchLocation } from '../../navigation/routes'
import { IconButton } from '../../ui/controls/IconButton'
import { CoinRewardBalloon, isBalloonDueAtom } from '../rewards/CoinRewardBalloon'
import styles from './HomeHeaderButtons.module.css'
import { shownTabAtom } from './tabs'

/** Hidden until the store has answered: a subscriber would see the button vanish. */
const mayNeedCoinsAtom = atom(
  (get) => get(subscriptionStatusAtom).lastSync !== undefined && !get(isPremiumAtom),
)

/** They stand over the right end of the home's tabs; the way to coins moves, and comes when it has its turn. */
export function HomeHeaderButtons({ hasTurn }: { hasTurn: boolean }) {
  const app = useApp()
  const texts = useTexts()
  const isDeviceInJapan = useAtomValue(countryIsJapanAtom)
  const wantsCoins = useAtomValue(mayNeedCoinsAtom)
  // The genres of the rankings stand where the balloon hangs.
  const isRanking = useAtomValue(shownTabAtom)?.contentType === 'ranking'
  return (
    <>
      {hasTurn && isDeviceInJapan && wantsCoins && (
        <div className={styles.coins}>
          <IconButton
            className={styles.button}
            path={imagePath('coin_reward_animation')}
            label={texts.offer_wall.title}
            size={32}
            onPressed={() => {
              app.store.set(isBalloonDueAtom, false)
              open(app, offerWallLocation({ entrypoint: 'workListPage', isDeviceInJapan }))
            }}
          />
          {!isRanking && <CoinRewardBalloon />}
        </div>
      )}
      <SearchButton className={styles.button} />
    </>
  )
}

/** On a home with a single tab, which has no row of names. */
export function RoundSearchButton() {
  return <SearchButton className={styles.round} />
}

function SearchButton({ className }: { className?: string }) {
  const app = useApp()
  const texts = useTexts()
  return (
    <IconButton
      className={className}
      path={imagePath('search')}
      label={texts.search.search}
      size={20}
      onPressed={() => open(app, searchLocation())}
    />
  )
}
