/*
 * Lays out everything for a viewer who lacks coins: a subscription first, then the shortage, then
 * one pack to buy and the way to others. Each part loads its own data and copes by itself when
 * that is late or fails, so one failure doesn't take the others away. The page and the episode are
 * handed on to the purchase, which needs to know what the coins are for.
 */
import { useAtomValue } from 'jotai'
import { useLayoutEffect, useRef } from 'react'

import { purchasing } from '../../../core/purchasing'
import { isPremiumAtom } from '../../../core/subscriber'
import { useApp } from '../../../core/useApp'
import { useLoaded } from '../../../core/useLoaded'
import { formatCoinCount } from '../../../i18n/formatCoinCount'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { track } from '../../../net/track'
import { PrimaryButton, WhiteButton } from '../../../ui/controls/Button'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import { Lines } from '../../../ui/texts/Lines'
import { Notes } from '../../../ui/texts/Notes'
import { useFirstSight } from '../../../ui/useFirstSight'
import { coinBalance } from '../../coins/coinBalance'
import { coinPlans } from '../../coins/coinPlans'
import { PaymentMethodLink } from '../../subscription/PaymentMethodLink'
import { PlanList } from '../../subscription/PlanList'
import { subscriptionPlans } from '../../subscription/plans'
import type { WorkPage } from '../page/workPage'
import styles from './CoinOffer.module.css'
import type { LockedEpisode } from './lockedEpisode'
import { opensAnyway } from './openEpisode'
import { topUp, topUpElsewhere } from './topUp'

/** Beside the button that closes the panel. */
const MARGIN = 16

interface Props {
  page: WorkPage
  episode: LockedEpisode
}

/**
 * For somebody with too few coins: what is missing for the episode, and how to get it. Where little of it is
 * seen at once, it can start there: what stands before is then above.
 */
export function CoinOffer({
  startsAtShortage = false,
  ...props
}: Props & { startsAtShortage?: boolean }) {
  const app = useApp()
  const texts = useTexts()
  const title = useRef<HTMLHeadingElement>(null)
  useFirstSight(() => track.marketing(app, 'showPurchaseCoinSheet'))
  // A layout effect runs before the browser paints, so the viewer doesn't see the panel jump. It
  // runs again only if the flag changes, not when plans arrive later.
  useLayoutEffect(() => {
    // Two steps up from the heading: the offer's own element, then the one that scrolls. The offer
    // must therefore stand directly in the scrolling element, and the heading directly in the
    // offer.
    const scroller = title.current!.parentElement!.parentElement!
    const top = (element: Element) => element.getBoundingClientRect().top
    // Moves by the distance between the two tops, less the margin. With the heading at 420 and the
    // scroller at 100, it scrolls 304 further, which leaves the heading 16 below the edge. Adding
    // to scrollTop keeps this right if it was already scrolled.
    if (startsAtShortage) scroller.scrollTop += top(title.current!) - top(scroller) - MARGIN
  }, [startsAtShortage])
  return (
    <div className={styles.offer}>
      <Premium page={props.page} />
      <h2 ref={title} className={styles.title}>
        <Lines text={texts.coin_purchase_sheet.title} />
      </h2>
      <Shortage {...props} />
      <CheapestPack {...props} />
      <Notes text={texts.purchase.notes({ platform: 'Android' })} />
    </div>
  )
}

function Premium({ page }: Pick<Props, 'page'>) {
  const app = useApp()
  const title = useTexts().purchase_coin.subscription_title
  const isPremium = useAtomValue(isPremiumAtom)
  const { state, data } = useLoaded(subscriptionPlans)
  // Nothing to offer to a subscriber, after a failed load or with an empty list. While the plans
  // load, data is undefined, which isn't 0, so the heading and the list already stand.
  if (isPremium || state === 'error' || data?.length === 0) return null
  return (
    <>
      <h2 className={styles.title}>{title}</h2>
      <PlanList
        size="small"
        source="episodeUnlockSheet"
        isNeedless={() => opensAnyway(app, page)}
      />
      <p className={styles.link}>
        <PaymentMethodLink />
      </p>
    </>
  )
}

function Shortage({ episode: { number: episodeNumber, price } }: Props) {
  const texts = useTexts().coin_purchase_sheet
  // Counts as 0 until the balance is known, so at first the whole price is missing. At a price of
  // 120, 50 held coins leave 70 missing; 200 would give -80, which the lower bound below turns
  // into 0.
  const held = useLoaded(coinBalance).data?.totalCoin ?? 0
  return (
    <dl className={styles.shortage}>
      <div className={styles.price}>
        <dt>{texts.episode_number({ episodeNumber })}</dt>
        <dd>
          <Icon path={imagePath('coin')} size={20} />
          {price}
        </dd>
      </div>
      <div>
        <dt>{texts.holding_coin}</dt>
        <dd>{formatCoinCount(held)}</dd>
      </div>
      <div className={styles.missing}>
        <dt>{texts.insufficient_coin}</dt>
        <dd>{Math.max(0, price - held)}</dd>
      </div>
    </dl>
  )
}

function CheapestPack({ page, episode }: Props) {
  const app = useApp()
  const texts = useTexts()
  const { state, data } = useLoaded(coinPlans)
  // While a purchase runs, the button shows it and the way to other packs is disabled, so no
  // second one starts from here.
  const isPaying = useAtomValue(purchasing.atom)
  // The first of the plans, so their order decides which pack is offered. Undefined while they
  // load or if there are none.
  const pack = data?.[0]
  // A pack that is there stays on offer even if a later load fails; retrying takes its place only
  // without one. The way to other packs doesn't depend on either.
  return (
    <>
      {pack && (
        <div className={styles.buy}>
          <PrimaryButton
            expanded
            size="medium"
            label={texts.coin_purchase_sheet.purchase_coin({
              coins: pack.coin,
              price: pack.priceText,
            })}
            state={isPaying ? 'loading' : 'enabled'}
            onPressed={() => topUp(app, page, episode, pack)}
          />
        </div>
      )}
      {state === 'error' && !pack && (
        <WhiteButton
          expanded
          size="medium"
          label={texts.empty_panel.default_message.retry_action_title}
          onPressed={() => coinPlans.retry(app)}
        />
      )}
      <Pressable
        className={styles.more}
        disabled={isPaying}
        onPressed={() => topUpElsewhere(app, page, episode)}
      >
        {texts.coin_purchase_sheet.other_plan}
        <Icon tinted path={imagePath('right')} size={10} />
      </Pressable>
    </>
  )
}
