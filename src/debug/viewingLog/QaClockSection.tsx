/*
 * Lets a tester fix the judgement time, or go back to the phone's time, through a text field in
 * Japan time. The field is only a draft in local state; the shared atom changes when one of the
 * two buttons is pressed. The line at the top reads the atom, so it shows what is in force and not
 * what is being typed.
 */
import { useAtom } from 'jotai'
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { fixedJudgementTimeAtom, judgementTime } from '../../features/work/page/judgementTime'
import { Card } from '../kit/cards'
import { DebugButton } from '../kit/controls'
import styles from '../kit/kit.module.css'
import { japanText, readJapanText } from './qaClock'

/** Fixes the time by which the viewing log judges episodes; all else keeps the phone's. */
export function QaClockSection() {
  const app = useApp()
  const [fixed, setFixed] = useAtom(fixedJudgementTimeAtom)
  // Filled once on mount, so the text does not tick along with the clock or overwrite what is
  // typed.
  const [text, setText] = useState(() => japanText(judgementTime(app)))
  const [isWrong, setIsWrong] = useState(false)

  // Text that cannot be read sets the error flag and leaves an earlier fixed time in force. Spaces
  // around the text are ignored.
  function apply() {
    const at = readJapanText(text.trim())
    setIsWrong(!at)
    if (at) setFixed(at)
  }
  // The atom is cleared before the time is read again, so the field gets the time that holds after
  // the reset. Clearing the flag also removes an error left by an earlier entry.
  function reset() {
    setFixed(null)
    setText(japanText(judgementTime(app)))
    setIsWrong(false)
  }

  return (
    <Card title="サブスク視聴ログのQA日時（JST）">
      <p>{fixed ? `設定中の判定日時：${japanText(fixed)} JST` : '端末時刻を使用中'}</p>
      <p className={styles.note}>
        {
          '視聴ログの完全無料話除外の判定に使う日時です。\n設定した日時に固定します。アプリ終了で解除されます。\n端末日時は自動設定のまま使用してください。購入・契約状態・ログの送信日時は変わりません。'
        }
      </p>
      <label>
        判定日時（JST）
        <input
          className={styles.field}
          value={text}
          placeholder="2026-11-01 00:00:00"
          aria-invalid={isWrong}
          onChange={({ target }) => setText(target.value)}
        />
      </label>
      <p className={styles.note}>yyyy-MM-dd HH:mm:ss（例: 2026-11-01 00:00:00）</p>
      {isWrong && (
        <p role="alert" className={styles.wrong}>
          有効な日時を yyyy-MM-dd HH:mm:ss で入力してください
        </p>
      )}
      <div className={styles.row}>
        <DebugButton label="この日時に設定" onPressed={apply} />
        <DebugButton label="端末時刻に戻す" disabled={!fixed} onPressed={reset} />
      </div>
    </Card>
  )
}
