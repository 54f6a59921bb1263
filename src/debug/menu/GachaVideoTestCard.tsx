import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { gachaMovieCoins, openGachaStage } from '../../features/rewards/gachaStage'
import { Card } from '../kit/cards'
import { ChoiceRow, TextButton } from '../kit/controls'
import styles from '../kit/kit.module.css'

/** Plays the film of any draw. */
export function GachaVideoTestCard() {
  const app = useApp()
  const [coins, setCoins] = useState(gachaMovieCoins[0]!)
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
        <TextButton label="再生" onPressed={() => openGachaStage(app).play(coins, () => true)} />
      </div>
    </Card>
  )
}
