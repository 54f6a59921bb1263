/*
 * Draws a plan that can be bought, changed to or is already held. `planCardState` compares the
 * plan with what the viewer holds, and its answer steers the badge, the price, the note and the
 * button. Two atoms keep the card up to date: the active subscription and the product chosen for
 * purchase. A first price, where the state has one, changes several places at once, from the badge
 * to the description.
 */
import { useAtomValue } from 'jotai'
import { useId } from 'react'

import { activeSubscriptionAtom } from '../../core/subscriber'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { gapBefore } from '../../i18n/sentence'
import type { Texts } from '../../i18n/texts'
import { classes } from '../../ui/classes'
import { type ButtonState, PrimaryButton } from '../../ui/controls/Button'
import { Icon } from '../../ui/pictures/Icon'
import { GradientText } from '../../ui/texts/GradientText'
import { chosenProductAtom } from './choosePlan'
import styles from './PlanCard.module.css'
import { type PlanCardState, planCardState } from './planCardState'
import type { SubscriptionPlan } from './plans'
import { currentPlanNote, planPeriodUnitText } from './planTexts'
import { PlanTitle } from './PlanTitle'

interface Props {
  plan: SubscriptionPlan
  size: 'large' | 'small'
  onTap: () => void
}

/** A plan with its price, and the button that subscribes to it or says that the viewer has it. */
export function PlanCard({ plan, size, onTap }: Props) {
  const texts = useTexts()
  // Ties the button to the plan's header, because labels such as the one for subscribing are the
  // same on several cards.
  const titleId = useId()
  const held = useAtomValue(activeSubscriptionAtom)
  // Compares product ids, so of the plans on a page the button of the chosen one shows that it is
  // loading.
  const isChosen = useAtomValue(chosenProductAtom) === plan.product.id
  const state = planCardState(plan, held)
  const isCurrent = state.kind === 'current'
  // The `!` relies on `planCardState` answering "current" solely when something is held; keep that
  // rule if the states change.
  const note = isCurrent ? currentPlanNote(texts, held!) : undefined
  const isMonthly = plan.packageType === 'monthly'
  // The current plan never shows a first price, so badge, trending mark and first-period text all
  // stay away from it.
  const firstPrice = isCurrent ? undefined : state.firstPrice
  // Loading comes before disabled: a chosen product shows progress even if its plan counts as
  // current.
  const buttonState: ButtonState = isChosen ? 'loading' : isCurrent ? 'disabled' : 'enabled'

  return (
    <article className={classes(styles.card, styles[size])}>
      {firstPrice && <OfferBadge isMonthly={isMonthly} hasIcon={size === 'large'} />}
      <header id={titleId} className={styles.header}>
        <PlanTitle packageType={plan.packageType} iconSize={20} />
        {firstPrice && isMonthly && (
          <GradientText text={texts.subscription.trending} className={styles.trending} />
        )}
      </header>
      <Price plan={plan} state={state} />
      <div className={styles.description}>
        <p>
          {isMonthly
            ? texts.subscription.monthly_subscription_note
            : texts.subscription.weekly_subscription_note}
        </p>
        {firstPrice && <FirstPeriod plan={plan} firstPrice={firstPrice} />}
      </div>
      {size === 'small' && note && <p className={styles.note}>{note}</p>}
      <div className={styles.action}>
        <PrimaryButton
          expanded
          size={size === 'large' ? 'medium' : 'small'}
          label={buttonLabel(texts, plan, state, size)}
          subtitle={size === 'large' && note ? `(${note})` : undefined}
          state={buttonState}
          describedBy={titleId}
          onPressed={onTap}
        />
      </div>
    </article>
  )
}

/**
 * The order of the checks decides. The current plan has one label in both sizes; a small card then
 * says just "change" or "subscribe", and a large one names the period when changing. A large
 * monthly card thus gets `switch_to_monthly_plan`, a small one `change_plan`.
 */
function buttonLabel(
  { subscription, subscription_detail }: Texts,
  { packageType }: SubscriptionPlan,
  state: PlanCardState,
  size: Props['size'],
): string {
  if (state.kind === 'current') return subscription_detail.current_plan
  if (size === 'small') return state.isChange ? subscription.change_plan : subscription.subscribe
  if (!state.isChange) return subscription_detail.subscribe_now
  return packageType === 'monthly'
    ? subscription.switch_to_monthly_plan
    : subscription.switch_to_weekly_plan
}

function OfferBadge({ isMonthly, hasIcon }: { isMonthly: boolean; hasIcon: boolean }) {
  const { subscription } = useTexts()
  return (
    <span className={styles.badge}>
      {isMonthly ? subscription.limited_monthly_price_tag : subscription.limited_weekly_price_tag}
      {hasIcon && <Icon path={imagePath('subscription_discount')} size={16} />}
    </span>
  )
}

/**
 * Shows one of two forms. With a first price, that price stands out and the regular one is struck
 * through beside its unit. Without it, the regular price stands out and a discount may follow.
 */
function Price({ plan, state }: { plan: SubscriptionPlan; state: PlanCardState }) {
  const texts = useTexts()
  const { subscription } = texts
  const { packageType, priceText } = plan
  const unit = <span className={styles.unit}>/{planPeriodUnitText(texts, packageType)}</span>
  if (state.kind === 'available' && state.firstPrice)
    return (
      <p className={styles.price}>
        <span className={styles.period}>
          {packageType === 'monthly'
            ? subscription.promotional_monthly_badge
            : subscription.promotional_weekly_badge}
        </span>
        <b>{state.firstPrice}</b>
        <span className={styles.regular}>
          <s>{priceText}</s>
          {unit}
        </span>
      </p>
    )
  // Reached when there is no first price, so an offer and a percentage are never shown together.
  const percent = state.kind === 'available' && state.discountPercent
  return (
    <p className={styles.price}>
      <span>
        <b>{priceText}</b>
        {unit}
      </span>
      {percent && <span className={styles.discount}>{subscription.discount({ percent })}</span>}
    </p>
  )
}

/** "¥380 for the first week, then ¥780/week": the part before the comma stands out. */
function FirstPeriod({ plan, firstPrice }: { plan: SubscriptionPlan; firstPrice: string }) {
  const { subscription } = useTexts()
  const isMonthly = plan.packageType === 'monthly'
  const first = { firstPeriodPrice: firstPrice }
  const later = { regularPrice: plan.priceText }
  // The sentence is translated in two halves, so that the first can be set in bold apart from the
  // second.
  const lead = isMonthly
    ? subscription.monthly_promotional_note_1_ver2(first)
    : subscription.weekly_promotional_note_1_ver2(first)
  const tail = isMonthly
    ? subscription.monthly_promotional_note_2_ver2(later)
    : subscription.weekly_promotional_note_2_ver2(later)
  // Always matches, if only the empty end of the text, which is why the `!` holds. For "¥380 for
  // the first week," it gives ",", and cutting that one character leaves "¥380 for the first week"
  // for the bold part. Spaces after the comma are cut with it.
  const comma = /[、,，]?\s*$/.exec(lead)![0]
  // A wide comma brings its own.
  const gap = /[、，]/.test(comma) ? '' : gapBefore(tail)
  return (
    <p>
      <b>{lead.slice(0, lead.length - comma.length)}</b>
      {comma + gap + tail}
    </p>
  )
}
