/*
 * Shows the viewer's subscription from the shared status atom and starts a sync when the page
 * opens. The page doesn't use the result of that sync directly: it renders again as the atom
 * changes. What is already known appears at once, even while the sync runs or after it has failed.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { subscriptionStatusAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { ActiveSubscriptionData } from '../../models/subscription'
import { open } from '../../navigation/open'
import { subscriptionDetailLocation } from '../../navigation/routes'
import { usePage } from '../../navigation/usePage'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { BarPage } from '../../ui/screen/BarPage'
import { LoadingView } from '../../ui/states/LoadingView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { AccessPassCard } from './AccessPassCard'
import { CancellationNote } from './CancellationNote'
import { CurrentPlanRow } from './CurrentPlanRow'
import styles from './MySubscriptionPage.module.css'
import { syncSubscription } from './syncSubscription'

/** What a subscriber has, until when, and how to change or end it. */
export function MySubscriptionPage() {
  const app = useApp()
  const page = usePage()
  const texts = useTexts()
  const { known, lastSync } = useAtomValue(subscriptionStatusAtom)
  // `void` keeps the promise from being returned, since React would take a returned value for the
  // cleanup of the effect.
  useEffect(() => void syncSubscription(app), [app])

  // `undefined` means not known yet, `null` that there is no subscription. With `undefined` the
  // page loads until a sync ends in "error", then shows the panel without a message of its own;
  // with `null` the panel says that the subscription has ended.
  const isWaiting = known === undefined && lastSync !== 'error'
  return (
    <BarPage title={texts.subscription.title}>
      {known && <Subscription held={known} />}
      {isWaiting && <LoadingView />}
      {!known && !isWaiting && (
        <MessagePanel
          message={known === null ? texts.my_subscription.ended : undefined}
          action={{ onTap: () => page.close() }}
        />
      )}
    </BarPage>
  )
}

function Subscription({ held }: { held: ActiveSubscriptionData }) {
  const app = useApp()
  const texts = useTexts()
  // The two are independent: a viewer with a gift and a paid plan sees both sections, the gift
  // first.
  const { paidSubscription, promotionalAccess } = held
  return (
    <div className={styles.content}>
      {promotionalAccess && (
        <section>
          <h2>{texts.my_subscription.granted_entitlement}</h2>
          <AccessPassCard access={promotionalAccess} size="compact" />
        </section>
      )}
      {paidSubscription && (
        <section>
          <h2>{texts.subscription.current_plan}</h2>
          <CurrentPlanRow held={held} />
        </section>
      )}
      <Pressable
        feedback="row"
        className={styles.plans}
        onPressed={() => open(app, subscriptionDetailLocation())}
      >
        {texts.my_subscription.view_all_plans}
        <Icon tinted path={imagePath('right')} size={16} />
      </Pressable>
      <CancellationNote />
    </div>
  )
}
