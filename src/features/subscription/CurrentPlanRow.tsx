/*
 * Shows the paid plan of a subscription as a highlighted row with title, note and price. The note
 * is made from all that the viewer holds, not from the paid plan alone.
 */
import { useTexts } from '../../i18n/locale'
import type { ActiveSubscriptionData } from '../../models/subscription'
import styles from './CurrentPlanRow.module.css'
import { HighlightCard } from './HighlightCard'
import { currentPlanNote } from './planTexts'
import { PlanTitle } from './PlanTitle'

/** The plan that the viewer pays for, in short; nothing where there is none. */
export function CurrentPlanRow({ held }: { held: ActiveSubscriptionData }) {
  const texts = useTexts()
  const { paidSubscription } = held
  // Must stay below `useTexts`: React needs the same hooks on every render, also when the row is
  // empty.
  if (!paidSubscription) return null
  return (
    <HighlightCard>
      <div className={styles.row}>
        <div>
          <PlanTitle packageType={paidSubscription.packageType} iconSize={22} />
          <p className={styles.note}>{currentPlanNote(texts, held)}</p>
        </div>
        <b className={styles.price}>{paidSubscription.price}</b>
      </div>
    </HighlightCard>
  )
}
