/*
 * Shows a debug menu with a single row, for the episode_view log. Pressing the row passes
 * ViewingLogStatsPage to openTool, which opens it under the name 'viewing-log'. The page holds no
 * state and reads no log itself; counting is left to the page it opens.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { DebugPage } from '../kit/DebugPage'
import styles from '../kit/kit.module.css'
import { openTool } from '../kit/openTool'
import { ViewingLogStatsPage } from './ViewingLogStatsPage'

/** The logs that have a page of their own. */
export function AnalyticsLogCheckPage() {
  const app = useApp()
  return (
    <DebugPage title="アナリティクスログ確認">
      <p className={styles.note}>
        ログは自動で計測されています。確認したいログを選択してください。
      </p>
      <Pressable
        feedback="row"
        className={styles.link}
        onPressed={() => openTool(app, 'viewing-log', ViewingLogStatsPage)}
      >
        <span className={styles.grow}>
          <b>視聴ログ</b>
          <br />
          <span className={styles.note}>episode_view</span>
        </span>
        <Icon tinted path={imagePath('right')} size={16} />
      </Pressable>
    </DebugPage>
  )
}
