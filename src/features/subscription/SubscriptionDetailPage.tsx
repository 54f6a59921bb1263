/*
 * Puts the page together from what the viewer holds now, read from activeSubscriptionAtom, so that
 * it redraws when a purchase or a restore changes that. Buying through PlanList and restoring
 * through startRestore share one onSubscribed, which decides whether the page closes. A
 * promotional pass and a paid plan are looked at separately: someone with the pass alone sees its
 * card and still gets the link for restoring.
 */
import { useAtomValue } from 'jotai'

import { activeSubscriptionAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { PageResult, PremiumAppealDialogType } from '../../navigation/routes'
import { usePage } from '../../navigation/usePage'
import { Icon } from '../../ui/pictures/Icon'
import { AppBar } from '../../ui/screen/AppBar'
import { Lines } from '../../ui/texts/Lines'
import { AccessPassCard } from './AccessPassCard'
import { BulletLinkNote } from './BulletLinkNote'
import { CancellationNote } from './CancellationNote'
import { PlanList } from './PlanList'
import { startRestore } from './startRestore'
import styles from './SubscriptionDetailPage.module.css'

interface Props {
  /** The viewer wants to go on watching: the page closes once they can. */
  isAutoPopAfterPurchase?: boolean
  /**
   * Handed on to PlanList as the appeal that led here; undefined when the page was opened without
   * one.
   */
  premiumAppealDialogType?: PremiumAppealDialogType
}

/** What premium gives and costs: here a plan is bought, changed and restored. */
export function SubscriptionDetailPage({ isAutoPopAfterPurchase, premiumAppealDialogType }: Props) {
  const app = useApp()
  const texts = useTexts()
  const page = usePage<PageResult>()
  // May be empty, hence the ?. below: then the card is left out and the link for restoring stands
  // where the cancellation note would.
  const held = useAtomValue(activeSubscriptionAtom)

  function onSubscribed() {
    // The result goes to whoever opened the page. appealForPremium sets the flag when it was given
    // a video; without the flag the page stays open after a purchase.
    if (isAutoPopAfterPurchase) page.close('subscriptionChanged')
  }

  return (
    <>
      <AppBar title={texts.subscription.title} />
      <div className={styles.content}>
        <header className={styles.header}>
          <Icon path={imagePath('subscription_dorv_ic')} size={56} />
          <h2>
            <Lines text={texts.subscription_detail.description} />
          </h2>
          <p>{texts.subscription_detail.sub_description}</p>
        </header>
        {held?.promotionalAccess && <AccessPassCard access={held.promotionalAccess} size="large" />}
        <PlanList
          size="large"
          source="subscriptionPage"
          appeal={premiumAppealDialogType}
          onSubscribed={onSubscribed}
        />
        {held?.paidSubscription ? (
          <CancellationNote />
        ) : (
          <BulletLinkNote
            before={texts.subscription_detail.subscription_resume_instructions_1}
            link={texts.subscription_detail.subscription_resume_instructions_2}
            after={texts.subscription_detail.subscription_resume_instructions_3}
            onLinkTap={() => startRestore(app, onSubscribed)}
          />
        )}
      </div>
    </>
  )
}
