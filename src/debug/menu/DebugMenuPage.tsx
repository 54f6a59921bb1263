/*
 * Lists the testers' tools as one long page of buttons, switches and cards. A press either opens a
 * further page through openTool, runs a function from the actions module, or writes a stored mark
 * or an atom directly. The Korea switch and the reminder section share debugPageState, while the
 * quality controls work on two atoms of the video feature.
 */
import { useAtom } from 'jotai'

import { systemStatusAtom } from '../../core/systemStatus'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { agreedTosVersion } from '../../features/account/accountMarks'
import { shownPopupIds } from '../../features/promotions/showNextHomePopup'
import { renewalFailureShownAt } from '../../features/subscription/renewalFailure'
import { showVideoQualityToggleAtom } from '../../features/video/showsVideoQuality'
import {
  maximumHeights,
  videoQualityOverrideAtom,
  type VideoQuality,
} from '../../features/video/videoQuality'
import { open } from '../../navigation/open'
import { buttonsPreviewLocation } from '../../navigation/routes'
import { usePage } from '../../navigation/usePage'
import { useRemoval } from '../../ui/useRemoval'
import { AbTestAssignmentsPage } from '../AbTestAssignmentsPage'
import { DialogCataloguePage } from '../dialogs/DialogCataloguePage'
import { ChoiceRow, DebugButton, SwitchRow } from '../kit/controls'
import { DebugPage } from '../kit/DebugPage'
import { openTool } from '../kit/openTool'
import { LiveActivityDebugPage } from '../LiveActivityDebugPage'
import { LogViewerPage } from '../LogViewerPage'
import { PremiumAppealHistoryPage } from '../PremiumAppealHistoryPage'
import { RemoteConfigViewerPage } from '../RemoteConfigViewerPage'
import { AnalyticsLogCheckPage } from '../viewingLog/AnalyticsLogCheckPage'
import { ViewingLogStatsPage } from '../viewingLog/ViewingLogStatsPage'
import * as actions from './actions'
import { debugPageState, setKoreaCountryEnabled } from './debugPageState'
import { GachaVideoTestCard } from './GachaVideoTestCard'
import { LocalPushDebugSection } from './LocalPushDebugSection'
import { SubscriptionInfoBox } from './SubscriptionInfoBox'

/** All tools for testers; their order is that of the testers' handbook. */
export function DebugMenuPage() {
  // A further tool needs a name and a component but no route of its own, since openTool puts them
  // all on the same one. The button preview is the exception: it has its own location and goes
  // through open.
  const app = useApp()
  // Used for the maintenance and forced update buttons, which put a status straight into
  // systemStatusAtom. This page has no button that sets the status back.
  const { store } = app
  // Passed to the actions that end in a toast, so that their notice belongs to this page even if
  // the answer comes late.
  const { id } = usePage()
  // The marks are changed through their own features: the popup ids are overwritten with an empty
  // list and the agreed version with -1, while the mark of the renewal failure is removed
  // altogether.
  return (
    <DebugPage title="Debug">
      <DebugButton label="ログ検索" onPressed={() => openTool(app, 'log', LogViewerPage)} />
      <DebugButton label="ログアウトして終了" onPressed={() => actions.logoutAndQuit(app)} />
      <DebugButton
        label="Home表示済みPopupをクリア"
        onPressed={() => shownPopupIds.write(app, [])}
      />
      <DebugButton
        label="同意している利用規約のバージョンをリセット"
        onPressed={() => agreedTosVersion.write(app, -1)}
      />
      <DebugButton
        label="30秒後に送信されるローカルPushを追加"
        onPressed={() => actions.addTestLocalPushes(app)}
      />
      <DebugButton label="FCMトークンをコピー" onPressed={() => actions.copyPushToken(app)} />
      <DebugButton label="ADIDをコピー" onPressed={() => actions.copyAdid(app, id)} />
      <DebugButton
        label="RemoteConfigの値を表示"
        onPressed={() => openTool(app, 'remote-config', RemoteConfigViewerPage)}
      />
      <DebugButton
        label="アナリティクスログ確認"
        onPressed={() => openTool(app, 'analytics-log', AnalyticsLogCheckPage)}
      />
      <DebugButton
        label="サブスク視聴ログのQA日時（JST）"
        onPressed={() => openTool(app, 'viewing-log', ViewingLogStatsPage)}
      />
      <DebugButton
        label="A/Bテストの割り当てを表示"
        onPressed={() => openTool(app, 'ab-tests', AbTestAssignmentsPage)}
      />
      <DebugButton label="Ad Inspectorを開く" onPressed={() => actions.openAdInspector(app, id)} />
      <DebugButton
        label="Push通知訴求ダイアログの表示履歴を30日前に設定"
        onPressed={() => actions.shiftPushAppealShownAt(app, id)}
      />
      <DebugButton
        label="サブスク訴求Popupの表示履歴"
        onPressed={() => openTool(app, 'premium-appeals', PremiumAppealHistoryPage)}
      />
      <DebugButton
        label="ボタンコンポーネントプレビュー"
        onPressed={() => open(app, buttonsPreviewLocation())}
      />
      <DebugButton
        label="Dialog確認"
        onPressed={() => openTool(app, 'dialogs', DialogCataloguePage)}
      />
      <KoreaSwitch />
      <QualityControls />
      <GachaVideoTestCard />
      <DebugButton
        label="システムメンテナンスモードに設定"
        onPressed={() => store.set(systemStatusAtom, { status: 'maintenance' })}
      />
      <DebugButton
        label="システム強制アップデートモードに設定"
        onPressed={() => store.set(systemStatusAtom, { status: 'forceUpdate' })}
      />
      <DebugButton
        label="サブスク支払い失敗時のポップアップを出す回数をリセット"
        onPressed={() => renewalFailureShownAt.remove(app)}
      />
      <SubscriptionInfoBox />
      <LocalPushDebugSection />
      <DebugButton
        label="Live Activity デバッグ"
        onPressed={() => openTool(app, 'live-activity', LiveActivityDebugPage)}
      />
    </DebugPage>
  )
}

function KoreaSwitch() {
  const app = useApp()
  // LocalPushDebugSection reads the same state through its atom alone, without useLoaded. Keep
  // that in mind before moving this switch off the page: changeDebugPage drops changes as long as
  // the state has no data.
  const { data } = useLoaded(debugPageState)
  // The reset is for the whole of debugPageState, so it concerns the reminder section's chosen
  // moment and list as well as the country.
  useRemoval(() => debugPageState.reset(app))
  // The switch shows off in three cases: the state has not loaded, the country is unknown, or it
  // is known and not Korea.
  return (
    <SwitchRow
      label="年齢確認のために韓国の国コードを有効にする"
      value={data?.koreaCountryEnabled ?? false}
      onChange={(enabled) => setKoreaCountryEnabled(app, enabled)}
    />
  )
}

/**
 * Sets the order in the select, where these follow the entry for null.
 */
const qualities: readonly VideoQuality[] = ['veryLow', 'low', 'medium', 'high']

function QualityControls() {
  const [isShown, setIsShown] = useAtom(showVideoQualityToggleAtom)
  // Null means that no quality is pinned. It is a choice like the others: with null at index 0,
  // 'low' sits at index 2, and picking it passes 'low' itself to setPinned, not the label made
  // from maximumHeights.
  const [pinned, setPinned] = useAtom(videoQualityOverrideAtom)
  return (
    <>
      <SwitchRow label="動画画質を表示" value={isShown} onChange={setIsShown} />
      <ChoiceRow
        label="動画画質を固定（デバッグ用）: "
        value={pinned}
        choices={[
          [null, '未選択'],
          ...qualities.map((quality) => [quality, `${maximumHeights[quality]}p`] as const),
        ]}
        onChange={setPinned}
      />
    </>
  )
}
