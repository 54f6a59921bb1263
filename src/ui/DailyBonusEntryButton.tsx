/*
 * Draws a button whose picture, style and count text follow from whether `remainingCount` is above
 * zero, while a timer of its own swaps the caption. `onTap` is handed on at zero too, so the owner
 * decides what a tap does then.
 */
import { useEffect, useState } from 'react'

import { imagePath } from '../i18n/images'
import { useTexts } from '../i18n/locale'
import { classes } from './classes'
import styles from './DailyBonusEntryButton.module.css'
import { Pressable } from './Pressable'

const SWAP = 2000

interface Props {
  /** How often the bonus can still be had today; 0 draws the button at rest. */
  remainingCount: number
  onTap: () => unknown
}

/** The way to the daily bonus; its caption changes every two seconds. */
export function DailyBonusEntryButton({ remainingCount, onTap }: Props) {
  const texts = useTexts().daily_bonus_entry
  const [swapped, setSwapped] = useState(false)
  useEffect(() => {
    // The effect runs once, so a captured `swapped` would stay false; the updater gets the current
    // value instead.
    const timer = setInterval(() => setSwapped((now) => !now), SWAP)
    return () => clearInterval(timer)
  }, [])

  const available = remainingCount > 0
  const caption = swapped ? texts.title2 : texts.title
  const count = available
    ? texts.message.available_count({ count: remainingCount })
    : texts.message.unavailable
  // The label uses the fixed title, not the caption, so its name doesn't change with each swap.
  return (
    <Pressable
      className={classes(styles.button, available && styles.available)}
      aria-label={`${texts.title} ${count}`}
      onPressed={onTap}
    >
      <img
        className={styles.picture}
        src={imagePath(available ? 'bonus' : 'bonus_disable')}
        alt=""
      />
      <span key={caption} className={styles.caption}>
        {caption}
      </span>
      <span className={styles.count}>{count}</span>
    </Pressable>
  )
}
