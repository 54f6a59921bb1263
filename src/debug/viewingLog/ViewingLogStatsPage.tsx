/*
 * Counts the episode_view sends found in the app's network log and shows them by user and episode.
 * The calls, the analytics address and the reset time go through groupEpisodeViewSends, and the
 * total, the cards and the copied report all use its result, so their counts agree. A reset only
 * moves the start of the count and removes nothing from the network log. Within a group the sends
 * are read as newest first.
 */
import { atom, useAtom, useAtomValue } from 'jotai'
import { useMemo } from 'react'

import type { App } from '../../core/app'
import { useApp } from '../../core/useApp'
import { fixedJudgementTimeAtom, judgementTime } from '../../features/work/page/judgementTime'
import { usePage } from '../../navigation/usePage'
import { analyticsEventsUrl } from '../../net/eventUploads'
import { networkCallsAtom } from '../../net/networkLog'
import { DebugButton } from '../kit/controls'
import { copy } from '../kit/copy'
import { DebugPage } from '../kit/DebugPage'
import { copyIcon, restartIcon } from '../kit/icons'
import styles from '../kit/kit.module.css'
import {
  groupEpisodeViewSends,
  unknown,
  type EpisodeViewGroup,
  type EpisodeViewSend,
} from './groupEpisodeViewSends'
import { japanText } from './qaClock'
import { QaClockSection } from './QaClockSection'

/** From then on it is counted. */
const resetAtAtom = atom<Date | null>(null)

/** How often the app told that a subscriber watches, and with what result. */
export function ViewingLogStatsPage() {
  const app = useApp()
  const { id: pageId } = usePage()
  const calls = useAtomValue(networkCallsAtom)
  const [resetAt, setResetAt] = useAtom(resetAtAtom)
  // Groups again only when the calls or the reset time change, or the app itself, and not on every
  // render.
  const groups = useMemo(
    () => groupEpisodeViewSends(calls, analyticsEventsUrl(app), resetAt),
    [app, calls, resetAt],
  )
  const notice = '視聴ログの集計結果をコピーしました'

  // The key of a card is JSON of an array, so ids cannot run together: "1" with "23" differs from
  // "12" with "3". It includes the reset time, so a reset mounts new cards and an opened one comes
  // back closed.
  return (
    <DebugPage title="視聴ログ">
      <QaClockSection />
      <h2>episode_view</h2>
      <p className={styles.total}>{`送信試行  ${countSends(groups)}件`}</p>
      <p>
        {resetAt
          ? `最終リセット：${japanText(resetAt)} JST`
          : '集計範囲：API inspectorに残っている全履歴'}
      </p>
      <p className={styles.note}>
        {
          '自動で計測されます。\n応答・通信エラー後に反映されます。エラーも件数に含みます。\ndevとprod以外はログ環境がないため通信エラーと表示されますが、この計測には含まれています。\nAPI inspectorの履歴削除または、アプリ終了で記録は消えます。'
        }
      </p>
      <div className={styles.row}>
        <DebugButton
          icon={restartIcon}
          label="リセット"
          onPressed={() => setResetAt(app.clock.now())}
        />
        <DebugButton
          icon={copyIcon}
          label="結果をコピー"
          onPressed={() => copy(app, report(app, groups, resetAt), { notice, pageId })}
        />
      </div>
      {groups.length === 0 && (
        <p className={styles.note}>
          {'視聴ログは0件です。\n視聴後にこの画面へ戻って確認してください。'}
        </p>
      )}
      {groups.map((group) => (
        <GroupCard key={JSON.stringify([group.userId, group.episodeId, resetAt])} group={group} />
      ))}
    </DebugPage>
  )
}

/**
 * Needs a group with at least one send, since the summary reads sends[0] as the latest. The number
 * in bold counts all sends, while the history below stops at 20, so a group of 25 shows 25 and
 * lists the 20 newest.
 */
function GroupCard({ group: { userId, episodeId, sends } }: { group: EpisodeViewGroup }) {
  return (
    <details className={styles.card}>
      <summary>
        <b>{sends.length}件</b>
        <span className={styles.note}>
          {`\nエピソードID: ${episodeId}\nユーザーID: ${userId}\n最終送信: ${japanText(sends[0]!.sentAt)} JST`}
        </span>
      </summary>
      <h3 className={styles.title}>直近の送信履歴（最大20件・JST）</h3>
      {sends.slice(0, 20).map((send, index) => (
        <p key={index} className={styles.note}>
          {sendText(send)}
        </p>
      ))}
    </details>
  )
}

function sendText({ sentAt, status, properties }: EpisodeViewSend): string {
  // The order of the names must match the order of the variables on the left. A property that the
  // send lacks shows as the shared unknown text.
  const [plan, os, platform] = ['plan', 'device_os', 'platform'].map(
    (name) => properties.get(name) ?? unknown,
  )
  // An undefined status means that the call ended without a response; an HTTP error still has its
  // number, such as HTTP 500.
  const result = status === undefined ? '通信エラー' : `HTTP ${status}`
  return `${japanText(sentAt)}  ${result}\nplan: ${plan} / OS: ${os} / platform: ${platform}`
}

/**
 * Adds up the sends, not the groups: two groups with 3 and 2 sends give 5, and no groups give 0.
 */
const countSends = (groups: readonly EpisodeViewGroup[]) =>
  groups.reduce((sum, { sends }) => sum + sends.length, 0)

/**
 * Builds the plain text for the clipboard. It runs when the copy button is pressed, so the
 * judgement time in it is that of the copy, while the groups and the reset time are those of the
 * last render.
 */
function report(app: App, groups: readonly EpisodeViewGroup[], resetAt: Date | null): string {
  const { name, version, buildNumber } = app.environment
  // Read straight from the store because this is an ordinary function, where hooks cannot be used.
  const fixed = app.store.get(fixedJudgementTimeAtom)
  // The first and last times of a group come from the opposite ends of sends, the oldest being at
  // the end. With a single send both show the same time. The empty string before each group
  // becomes a blank line.
  const lines = [
    '視聴ログ / episode_view',
    `環境: ${name}`,
    `アプリ: ${version} (${buildNumber})`,
    'OS: android',
    `コピー時の判定日時: ${japanText(judgementTime(app))} JST`,
    ...(fixed
      ? ['判定時計: QA時刻（固定）', `設定中の判定日時: ${japanText(fixed)} JST`]
      : ['判定時計: 端末時刻']),
    `集計範囲: ${resetAt ? `${japanText(resetAt)} JSTのリセット以降` : 'API inspectorの全履歴'}`,
    `送信試行: ${countSends(groups)}件（通信エラーを含む）`,
    ...groups.flatMap(({ userId, episodeId, sends }) => [
      '',
      `ユーザーID: ${userId}`,
      `エピソードID: ${episodeId}`,
      `件数: ${sends.length}`,
      `最初: ${japanText(sends.at(-1)!.sentAt)} JST`,
      `最後: ${japanText(sends[0]!.sentAt)} JST`,
    ]),
  ]
  // Each line gets its own line break, the last one included, so the text ends with one.
  return lines.map((line) => `${line}\n`).join('')
}
