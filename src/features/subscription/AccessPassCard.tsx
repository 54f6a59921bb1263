/*
 * Draws a gifted premium access in one of three layouts, which share the pieces prepared before
 * the markup. The length in days and the end date may each be unknown, and the lines that need
 * them then drop out. The large and coin layouts show the length and the active status, while the
 * compact one leaves both out.
 */
import { useTexts } from '../../i18n/locale'
import type { PromotionalSubscriptionAccess } from '../../models/subscription'
import { classes } from '../../ui/classes'
import { formatDate } from '../../ui/texts/formatDate'
import { passLengthDays } from './accessPass'
import styles from './AccessPassCard.module.css'

/** `large` for the page of the plans, `compact` for the viewer's own, `purchaseCoin` beside coins. */
export type AccessPassCardSize = 'large' | 'compact' | 'purchaseCoin'

/** Premium for a time, as a gift. */
export function AccessPassCard({
  access,
  size,
}: {
  access: PromotionalSubscriptionAccess
  size: AccessPassCardSize
}) {
  const texts = useTexts().subscription
  const { expirationDate } = access
  const days = passLengthDays(access)
  // With the time of day, for the large and compact layouts. The coin layout formats
  // `expirationDate` itself, in the default form.
  const date = expirationDate && formatDate(expirationDate, 'yyyy/MM/dd HH:mm')
  // Compared with `undefined` rather than tested for truth, so a length of 0 days still gets its
  // note.
  const length = days !== undefined && (
    <p className={styles.length}>{texts.promotional_access_note({ days })}</p>
  )
  // The title is shown even when the length is unknown and then names 0 days, unlike the note
  // above, which disappears.
  const title = (
    <header className={styles.title}>
      <span className={styles.badge}>{texts.promotional_access_trial_badge}</span>
      <h3>{texts.promotional_access_title({ days: days ?? 0 })}</h3>
    </header>
  )
  const status = <span className={styles.status}>{texts.promotional_access_active}</span>

  return (
    <article className={classes(styles.card, styles[size])}>
      {size === 'large' && (
        <>
          <div className={styles.row}>
            <div>
              {title}
              {length}
            </div>
            {status}
          </div>
          <footer>
            <p className={styles.terms}>{texts.promotional_access_no_auto_renewal_prefix}</p>
            {date && (
              <p className={styles.end}>{texts.promotional_access_expiration_prefix({ date })}</p>
            )}
          </footer>
        </>
      )}
      {size === 'compact' && (
        <>
          {title}
          {date && <p className={styles.until}>{texts.promotional_access_expiration({ date })}</p>}
          <p className={styles.terms}>{texts.promotional_access_no_auto_renewal}</p>
        </>
      )}
      {size === 'purchaseCoin' && (
        <div className={styles.row}>
          <div>
            {title}
            {length}
            <p className={styles.terms}>{texts.promotional_access_no_auto_renewal}</p>
          </div>
          <div className={styles.side}>
            {status}
            {expirationDate && (
              <p className={styles.shortDate}>
                {texts.promotional_access_expiration_date({ date: formatDate(expirationDate) })}
              </p>
            )}
          </div>
        </div>
      )}
    </article>
  )
}
