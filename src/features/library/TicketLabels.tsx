/*
 * Draws the two labels that tell how a season can be watched for free: by a ticket that recharges
 * with time, or by an advertisement. Each takes a type whose kind selects the look, and draws
 * nothing for 'none'.
 */
import { useTexts } from '../../i18n/locale'
import { classes } from '../../ui/classes'
import { ProgressBar } from '../../ui/states/ProgressBar'
import { Countdown } from '../../ui/texts/Countdown'
import { FreeAfterAdLabel, FreeAfterWaitLabel } from '../../ui/texts/FreeAccessLabel'
import { SeasonWaitFreeBadgeLabel } from '../../ui/texts/SeasonWaitFreeBadgeLabel'
import {
  WAIT_TICKET_PERIOD,
  type EpisodeHistoryDisplayAdFreeType,
  type EpisodeHistoryDisplayWaitFreeType,
} from '../watching/freeAccess'
import styles from './TicketLabels.module.css'

/** Whether the season's ticket opens an episode now, or the time until it does. */
export function WaitFreeLabel({
  type,
  readAt,
}: {
  type: EpisodeHistoryDisplayWaitFreeType
  /** When the remaining time was true. */
  readAt: Date
}) {
  if (type.kind === 'none') return null
  // A ready ticket is drawn as a countdown that has reached zero, so it looks the same as one that
  // recharges while on screen.
  if (type.kind === 'canWaitFree') return <Wait secondsLeft={0} />
  // The end is counted from readAt, not from now: 600 seconds read at 12:00 end at 12:10, even
  // when the label first appears at 12:04 and so shows six minutes.
  return (
    <Countdown end={new Date(readAt.getTime() + type.remainingTime * 1000)}>
      {(_, secondsLeft) => <Wait secondsLeft={secondsLeft} />}
    </Countdown>
  )
}

function Wait({ secondsLeft }: { secondsLeft: number }) {
  const isAvailable = secondsLeft === 0
  // The bar fills as the time runs down: with a quarter of WAIT_TICKET_PERIOD left it is three
  // quarters full, and at zero it is full.
  return (
    <span className={classes(styles.label, isAvailable && styles.free)}>
      <FreeAfterWaitLabel />
      <span className={styles.recovery}>
        <SeasonWaitFreeBadgeLabel
          status={
            isAvailable
              ? { kind: 'available' }
              : { kind: 'charging', remainingSeconds: secondsLeft }
          }
        />
        <ProgressBar
          look="wait"
          position={WAIT_TICKET_PERIOD - secondsLeft}
          length={WAIT_TICKET_PERIOD}
        />
      </span>
    </span>
  )
}

/** How often today an advertisement still opens an episode. */
export function AdFreeLabel({ type }: { type: EpisodeHistoryDisplayAdFreeType }) {
  const texts = useTexts()
  if (type.kind === 'none') return null
  // A kind other than 'adFree' counts as nothing left: with a maxCount of 3 it reads 0/3.
  const isAvailable = type.kind === 'adFree'
  return (
    <span className={classes(styles.label, isAvailable && styles.ad)}>
      <FreeAfterAdLabel available={isAvailable} />
      <span className={styles.count}>
        <span>
          {isAvailable ? type.availableCount : 0}/{type.maxCount}
        </span>{' '}
        {texts.free_after_ad_times}
      </span>
    </span>
  )
}
