/*
 * Draws a plan's heading: planPeriodUnitText words the period for the package type, and the result
 * is set into the subscription name of the viewer's language, so that one text pattern serves the
 * different package types.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { SubscriptionPackageType } from '../../models/subscription'
import { Icon } from '../../ui/pictures/Icon'
import { planPeriodUnitText } from './planTexts'
import styles from './PlanTitle.module.css'

/** The name of a plan beside the sign of the subscription. */
export function PlanTitle({
  packageType,
  iconSize,
}: {
  packageType: SubscriptionPackageType
  iconSize: number
}) {
  const texts = useTexts()
  const period = planPeriodUnitText(texts, packageType)
  return (
    <h3 className={styles.title}>
      <Icon path={imagePath('subscription_dorv_ic')} size={iconSize} />
      {texts.subscription.name({ period })}
    </h3>
  )
}
