/*
 * Lets a tester pick an amount of coins and plays the matching film on the gacha stage. The choice
 * lives in the card, while the guard around playing belongs to the module.
 */
import { useState } from 'react'

import { busy } from '../../core/busy'
import { useApp } from '../../core/useApp'
import { gachaMovieCoins, openGachaStage } from '../../features/rewards/gachaStage'
import { markPlace } from '../../navigation/stack'
import { Card } from '../kit/cards'
import { ChoiceRow, TextButton } from '../kit/controls'
import styles from '../kit/kit.module.css'

/**
 * Outside the component, so a card that is mounted again still uses the same one.
 */
const playing = busy()

/** Plays the film of any draw. */
export function GachaVideoTestCard() {
  const app = useApp()
  // The exclamation mark relies on gachaMovieCoins having at least one entry.
  const [coins, setCoins] = useState(gachaMovieCoins[0]!)
  // The stage is opened and the place marked inside the callback, so both happen when a film is
  // started and not on each render.
  const play = () => playing.run(app, () => openGachaStage(app).play(coins, markPlace(app)))
  return (
    <Card title="ガチャ動画テスト（CDN配信）">
      <div className={styles.row}>
        <div className={styles.grow}>
          <ChoiceRow
            label="コイン数: "
            value={coins}
            choices={gachaMovieCoins.map((amount) => [amount, `${amount}`])}
            onChange={setCoins}
          />
        </div>
        <TextButton label="再生" onPressed={play} />
      </div>
    </Card>
  )
}
