/*
 * Draws the subscription card of my page from `subscriptionStatusAtom`. A known plan becomes a row
 * that leads to the viewer's subscription, no plan becomes an offer that leads to the plans, and a
 * status that is still awaited becomes a shimmering placeholder. The texts of a held plan depend
 * on whether access was granted or paid for.
 */
import { useAtomValue } from 'jotai'

import { subscriptionStatusAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { ActiveSubscriptionData } from '../../models/subscription'
import { open } from '../../navigation/open'
import { mySubscriptionLocation, subscriptionDetailLocation } from '../../navigation/routes'
import { PrimaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { accessPassDays } from '../subscription/accessPass'
import { planPeriodUnitText } from '../subscription/planTexts'
import styles from './PremiumCard.module.css'

/** The plan that the viewer has, or what they would get with one. */
export function PremiumCard() {
  const { known, lastSync } = useAtomValue(subscriptionStatusAtom)
  // An object is a held plan. Null (no plan) and undefined (not known) both go on to the checks
  // below.
  if (known) return <HeldPlan {...known} />
  // The strict comparison keeps null out: who surely has no plan sees the offer at once. Undefined
  // shimmers only until there is a `lastSync`; after that the offer stands in, so the card doesn't
  // shimmer forever.
  if (known === undefined && !lastSync)
    return (
      <SkeletonShimmer>
        <SkeletonBlock radius={12}>
          <Offer />
        </SkeletonBlock>
      </SkeletonShimmer>
    )
  return <Offer />
}

function Offer() {
  const app = useApp()
  const texts = useTexts().subscription
  return (
    <section className={styles.offer}>
      <div className={styles.about}>
        <h2>{texts.title}</h2>
        <p>{texts.description}</p>
      </div>
      <Icon path={imagePath('subscription_dorv_ic')} size={40} />
      <PrimaryButton
        expanded
        size="small"
        label={texts.check_plans}
        onPressed={() => open(app, subscriptionDetailLocation())}
      />
    </section>
  )
}

function HeldPlan({ paidSubscription, promotionalAccess }: ActiveSubscriptionData) {
  const app = useApp()
  const texts = useTexts()
  const { subscription, my_subscription } = texts

  function status() {
    // Granted access goes before a paid plan when there are both.
    if (promotionalAccess) {
      // Without an end date there are no days to count, so a fixed text is shown.
      if (!promotionalAccess.expirationDate) return my_subscription.granted_entitlement
      const days = accessPassDays(promotionalAccess, app.clock.now())
      return subscription.remaining_entitlement_days({ days })
    }
    // Null or undefined `paidSubscription` becomes an empty object, whose missing `packageType`
    // then counts as 'custom'.
    const { packageType = 'custom' } = paidSubscription ?? {}
    return subscription.name({ period: planPeriodUnitText(texts, packageType) })
  }

  return (
    <Pressable
      feedback="row"
      className={styles.held}
      onPressed={() => open(app, mySubscriptionLocation())}
    >
      <Icon path={imagePath('subscription_dorv_ic')} size={22} />
      <span className={styles.title}>{subscription.title}</span>
      <span className={styles.status}>{status()}</span>
      <Icon tinted path={imagePath('right')} size={13} />
    </Pressable>
  )
}
