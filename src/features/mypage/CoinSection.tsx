/*
 * Shows the viewer's coin total with its purchased and free parts, above buttons that lead to
 * buying coins and to the offer wall. The amounts come from the shared coin balance, while the
 * device's country matters only for the offer wall's location. The buttons don't depend on the
 * balance.
 */
import { useAtomValue } from 'jotai'

import { countryIsJapanAtom } from '../../core/country'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { offerWallLocation, purchaseCoinLocation } from '../../navigation/routes'
import { PrimaryButton } from '../../ui/controls/Button'
import { Icon } from '../../ui/pictures/Icon'
import { coinBalance } from '../coins/coinBalance'
import styles from './CoinSection.module.css'

/** The viewer's coins, and two ways to more. */
export function CoinSection() {
  const app = useApp()
  const texts = useTexts()
  // Only the data is taken, not the state or the error. Without a balance all three amounts reach
  // formatCoinCount as undefined, so the card is drawn in any case, with no loading or error view
  // of its own.
  const coins = useLoaded(coinBalance).data
  // Read through the hook, so a change of country renders the section again and the button opens
  // the location that fits it.
  const isDeviceInJapan = useAtomValue(countryIsJapanAtom)
  return (
    <section className={styles.section}>
      <div className={styles.card}>
        <p className={styles.total}>
          <Icon path={imagePath('coin')} size={48} />
          {formatCoinCount(coins?.totalCoin)}
        </p>
        <p className={styles.part}>
          {texts.purchased_coin} <b>{formatCoinCount(coins?.purchasedCoin)}</b>
        </p>
        <p className={styles.part}>
          {texts.free_coin} <b>{formatCoinCount(coins?.freeCoin)}</b>
        </p>
      </div>
      <div className={styles.ways}>
        <PrimaryButton
          expanded
          size="medium"
          label={texts.mypage.purchase_coin}
          onPressed={() => open(app, purchaseCoinLocation())}
        />
        <PrimaryButton
          expanded
          size="medium"
          label={texts.mypage.get_coin}
          onPressed={() => open(app, offerWallLocation({ isDeviceInJapan, entrypoint: 'myPage' }))}
        />
      </div>
    </section>
  )
}
