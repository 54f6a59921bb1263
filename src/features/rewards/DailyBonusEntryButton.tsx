/*
 * Draws the floating button in one of two forms, chosen by the count its parent passes in. With
 * draws left it shows the count in a balloon; otherwise RestingButton takes over, whose title
 * alternates on a timer. That timer lives in a component of its own, so it runs only while the
 * resting form is mounted. Both forms hand presses to the same onTap.
 */
import { useEffect, useState } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { strayTaps } from '../../navigation/strayTaps'
import { Pressable } from '../../ui/controls/Pressable'
import styles from './DailyBonusEntryButton.module.css'

/**
 * How long one title stands; both together take 4000 ms.
 */
const SWAP_MS = 2000

interface Props {
  /** How often the bonus can still be had today; 0 draws the button at rest. */
  remainingCount: number
  /**
   * Also called at rest, when no draw is left.
   */
  onTap: () => unknown
}

/** The way to the daily bonus; it floats over a page. */
export function DailyBonusEntryButton({ remainingCount, onTap }: Props) {
  const app = useApp()
  const texts = useTexts().daily_bonus_entry
  if (remainingCount < 1) return <RestingButton onTap={onTap} />

  // The pictures have empty alt texts, so the count is put into the button's label as well.
  const count = texts.available_count({ count: remainingCount })
  return (
    <Pressable
      ref={strayTaps(app).dropUntilSeenIn}
      className={styles.available}
      aria-label={`${texts.title} ${count}`}
      onPressed={onTap}
    >
      <span className={styles.pill}>
        <img src={imagePath('daily_bonus_text_a_pattern')} alt="" />
      </span>
      <span className={styles.balloon}>
        <img src={imagePath('daily_bonus_balloon')} alt="" />
        <span className={styles.count}>{count}</span>
      </span>
      <img
        className={styles.coins}
        src={imagePath('daily_bonus_coin_animation_a_pattern')}
        alt=""
      />
      <img className={styles.machine} src={imagePath('daily_bonus_active_gacha')} alt="" />
    </Pressable>
  )
}

/** Its title changes every two seconds. */
function RestingButton({ onTap }: Pick<Props, 'onTap'>) {
  const app = useApp()
  const texts = useTexts().daily_bonus_entry
  const [swapped, setSwapped] = useState(false)
  useEffect(() => {
    // The new value is worked out from the current one, so the effect needs no dependencies and
    // the interval isn't restarted at a swap.
    const timer = setInterval(() => setSwapped((now) => !now), SWAP_MS)
    return () => clearInterval(timer)
  }, [])

  // Its line breaks are meant for a narrower place.
  const title = (swapped ? texts.title2 : texts.title).replace('\n', '')
  // The label keeps to the first title, so the button's accessible name doesn't change with the
  // timer. The key on the title makes React replace the element at a swap instead of changing its
  // text.
  return (
    <Pressable
      ref={strayTaps(app).dropUntilSeenIn}
      className={styles.resting}
      aria-label={`${texts.title} ${texts.message.unavailable}`}
      onPressed={onTap}
    >
      <img className={styles.gift} src={imagePath('bonus_disable')} alt="" />
      <span className={styles.texts}>
        <span key={title} className={styles.title}>
          {title}
        </span>
        {texts.message.unavailable}
      </span>
    </Pressable>
  )
}
