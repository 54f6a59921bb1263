/*
 * Shows the subscription plans, the coin balance, the free coins and the coin packs on one page.
 * Each part reads its own loadable, but only a failure of the packs replaces the whole page with
 * an error. Opened with a target, the page closes itself with a result: 'targetCoinReached' once
 * the balance suffices, or 'subscriptionChanged' after a subscription. Without a target it does
 * neither.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { activeSubscriptionAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { useTexts } from '../../i18n/locale'
import type { PageResult } from '../../navigation/routes'
import { useIsOnScreen } from '../../navigation/useIsOnScreen'
import { usePage } from '../../navigation/usePage'
import { track } from '../../net/track'
import { BarPage } from '../../ui/screen/BarPage'
import { ErrorView } from '../../ui/states/ErrorView'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { CoinBalanceCard } from '../../ui/texts/CoinBalanceCard'
import { Notes } from '../../ui/texts/Notes'
import { useRemoval } from '../../ui/useRemoval'
import { coinBalance } from '../coins/coinBalance'
import { CoinPacks } from '../coins/CoinPacks'
import { coinPlans } from '../coins/coinPlans'
import { lookForPayments } from '../coins/uncreditedPayments'
import { AccessPassCard } from '../subscription/AccessPassCard'
import { CurrentPlanRow } from '../subscription/CurrentPlanRow'
import { PaymentMethodLink } from '../subscription/PaymentMethodLink'
import { PlanList } from '../subscription/PlanList'
import { subscriptionPlans } from '../subscription/plans'
import styles from './CoinPurchasePage.module.css'
import { DailyBonusCard } from './DailyBonusCard'
import { OfferWallCard } from './OfferWallCard'

interface Props {
  /** For somebody who needs coins for something: the page closes once they have as many. */
  targetCoin?: number
}

/** All ways to coins, those that cost nothing included. */
export function CoinPurchasePage({ targetCoin }: Props) {
  const app = useApp()
  const texts = useTexts()
  const page = usePage<PageResult>()
  useReached(targetCoin)
  // Payments that are still to be credited are looked for on each opening, so coins already paid
  // for can show up without another purchase.
  useEffect(() => {
    track.screen(app, 'purchaseCoin')
    lookForPayments(app)
  }, [app])
  useRemoval(() => track.marketing(app, 'closeCoinPurchaseScreen'))

  const packs = useLoaded(coinPlans)
  const coins = useLoaded(coinBalance).data

  // A subscription ends the visit only for somebody who came for a number of coins; others stay on
  // the page.
  function onSubscribed() {
    if (targetCoin !== undefined) page.close('subscriptionChanged')
  }

  // Packs from an earlier load outlive a failed reload: the error view needs both the error and no
  // data. During the first load just the section of the packs shows a skeleton.
  return (
    <BarPage title={texts.purchase_coin.purchase_coins}>
      {packs.state === 'error' && !packs.data ? (
        <ErrorView error={packs.error} onRetry={() => coinPlans.retry(app)} />
      ) : (
        <div className={styles.content}>
          <Plans onSubscribed={onSubscribed} />
          <CoinBalanceCard balance={coins} />
          <section>
            <h2>{texts.purchase_coin.get_free_title}</h2>
            <OfferWallCard />
            <DailyBonusCard />
          </section>
          <section>
            <h2>{texts.purchase_coin.all_coin_title}</h2>
            {packs.data ? <CoinPacks plans={packs.data} target={targetCoin} /> : <Skeleton />}
            <Notes text={texts.purchase.notes({ platform: 'Android' })} className={styles.notes} />
          </section>
        </div>
      )}
    </BarPage>
  )
}

/** Closes the page as soon as nothing lies above it and the coins suffice, wherever they came from. */
function useReached(target = Infinity) {
  const { close } = usePage<PageResult>()
  // A balance that isn't loaded counts as 0. Without a target the default of Infinity is never
  // reached.
  const held = useAtomValue(coinBalance.atom).data?.totalCoin ?? 0
  const isInView = useIsOnScreen({ restsUnderDialogs: true })
  // With a target of 50, a balance of 30 keeps the page open and 80 closes it. If something covers
  // the page at that moment, closing waits until the page is in view again.
  const isReached = held >= target && isInView
  // Closing changes the navigation, so it happens in an effect and not while rendering.
  useEffect(() => {
    if (isReached) close('targetCoinReached')
  }, [close, isReached])
}

function Plans({ onSubscribed }: { onSubscribed: () => void }) {
  const title = useTexts().purchase_coin.subscription_title
  const held = useAtomValue(activeSubscriptionAtom)
  const { state, data } = useLoaded(subscriptionPlans)
  // Plans still loading count as present, so the section doesn't vanish and come back. A loaded
  // empty list, or an error without data, counts as none.
  const hasPlans = data ? data.length > 0 : state !== 'error'
  // Past this line a missing list of plans implies a held subscription, which the non-null
  // assertion on held below relies on.
  if (!hasPlans && !held) return null
  return (
    <section>
      <h2>{title}</h2>
      {held?.promotionalAccess && (
        <AccessPassCard access={held.promotionalAccess} size="purchaseCoin" />
      )}
      {hasPlans ? (
        <PlanList size="small" source="coinPurchasePage" onSubscribed={onSubscribed} />
      ) : (
        <CurrentPlanRow held={held!} />
      )}
      <p className={styles.link}>
        <PaymentMethodLink />
      </p>
    </section>
  )
}

/**
 * Stands in for the packs alone, until their first data arrives.
 */
function Skeleton() {
  return (
    <SkeletonShimmer>
      <div className={styles.skeleton}>
        {[60, 60, 60].map((height, index) => (
          <SkeletonBlock key={index} height={height} radius={8} />
        ))}
      </div>
    </SkeletonShimmer>
  )
}
