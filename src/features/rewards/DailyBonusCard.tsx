/*
 * Draws the daily bonus as one pressable row: title, progress bar and a label that names the next
 * draw. A remote setting decides whether the inner card is mounted at all, so its hooks don't run
 * while the setting is off. The loaded count goes through dailyBonusEntryOf, whose status picks
 * the label and whose numbers fill the bar. A failed load removes the row, and an unfinished one
 * leaves it disabled.
 */
import { useRemoteSetting } from '../../core/remoteSettings'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { ProgressBar } from '../../ui/states/ProgressBar'
import { dailyBonus, dailyBonusEntryOf, drawsPerDay } from './dailyBonus'
import styles from './DailyBonusCard.module.css'
import { showDailyBonusDialog } from './showDailyBonusDialog'

/** The daily bonus on a page with other ways to coins; empty until it is known what is left. */
export function DailyBonusCard() {
  return useRemoteSetting('show_daily_bonus_entry') && <Card />
}

function Card() {
  const app = useApp()
  const texts = useTexts().daily_bonus
  const { data, error } = useLoaded(dailyBonus)
  const isKnown = data !== undefined
  // Also while it is read again: what is below would move with each try.
  if (error !== undefined) return null
  // Until a count is known, a whole day of five draws is assumed: status 'ad', drawn 0, progress
  // "0/5". The row thus has its parts in place while it can't be pressed yet.
  const { status, drawn, progress } = dailyBonusEntryOf(data?.count ?? drawsPerDay)
  const { add_two_coin_label, play_gacha, next_time_label } = texts.purchase_coin
  // One draw left gives 'playGacha', which also brings the balloon picture below.
  const label = { ad: add_two_coin_label, playGacha: play_gacha, disable: next_time_label }[status]
  return (
    <Pressable
      feedback="row"
      className={classes(styles.card, !isKnown && styles.unknown)}
      disabled={!isKnown}
      onPressed={() => showDailyBonusDialog(app)}
    >
      <img className={styles.machine} src={imagePath('daily_bonus_gacha')} alt="" />
      <span className={styles.about}>
        <span className={styles.title}>{texts.title}</span>
        <span className={styles.message}>{texts.get_coin_message}</span>
        <span className={styles.progress}>
          <ProgressBar look="bonus" position={drawn} length={drawsPerDay} />
          {progress}
        </span>
      </span>
      <span className={classes(styles.next, status === 'disable' && styles.over)}>
        {status === 'playGacha' && (
          <img className={styles.balloon} src={imagePath('daily_bonus_max_coin_balloon')} alt="" />
        )}
        {label}
      </span>
    </Pressable>
  )
}
