/*
 * Draws the time left until `end` as a label and three numbers with their units. Countdown hands
 * the numbers to the function inside it, and twoDigits pads them.
 */
import { useTexts } from '../../i18n/locale'
import { classes } from '../../ui/classes'
import { Countdown } from '../../ui/texts/Countdown'
import styles from './FreePromoCountdownRow.module.css'

/** How long a promotion still runs, to the second. */
export function FreePromoCountdownRow({ end, isSmall }: { end: Date; isSmall?: boolean }) {
  // The unit words are also the React keys of the three parts, so they must differ from each other
  // in each language.
  const { remaining_time, hour, minute, second } = useTexts().free_promo_topic.topic_section
  return (
    <Countdown end={end}>
      {({ hours, minutes, seconds }) => (
        <p className={classes(styles.row, isSmall && styles.small)} role="timer">
          <span className={styles.label}>{remaining_time}</span>
          {[
            [hours, hour],
            [minutes, minute],
            [seconds, second],
          ].map(([count, unit]) => (
            <span key={unit} className={styles.part}>
              <span className={styles.number}>{twoDigits(count as number)}</span>
              {unit}
            </span>
          ))}
        </p>
      )}
    </Countdown>
  )
}

/**
 * Pads but never cuts: 5 becomes "05", and 120 hours stay "120".
 */
export const twoDigits = (count: number) => String(count).padStart(2, '0')
