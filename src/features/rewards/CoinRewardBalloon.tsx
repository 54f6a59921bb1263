import { atom, useAtom } from 'jotai'
import { useEffect } from 'react'

import { detach } from '../../core/detach'
import { kept } from '../../core/kept'
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { Pressable } from '../../ui/controls/Pressable'
import styles from './CoinRewardBalloon.module.css'

const isShown = kept('isShownCoinRewardBalloon', 'flag')

/** Set it to false when the viewer goes where the balloon points, or turns to something else. */
export const isBalloonDueAtom = atom(false)

/** Hangs below what it points at: where coins can be earned. Each phone shows it in one run of the app only. */
export function CoinRewardBalloon() {
  const app = useApp()
  const text = useTexts().mypage.get_coin
  const [isDue, setIsDue] = useAtom(isBalloonDueAtom)
  useEffect(() => {
    detach(app, 'Showing where coins are earned', async () => {
      if (await isShown.read(app)) return
      setIsDue(true)
      await isShown.write(app, true)
    })
  }, [app, setIsDue])
  if (!isDue) return null
  return (
    <Pressable className={styles.balloon} onPressed={() => setIsDue(false)}>
      {text}
    </Pressable>
  )
}
