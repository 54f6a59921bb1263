/*
 * Lets a tester choose a moment, plan the week's reminders from it, and see what the phone then
 * holds. The moment and the list live in debugPageState, so they pass through changeDebugPage and
 * not through local state. The list is a snapshot: it changes when refresh runs, which planning
 * and resetting both do at their end.
 */
import { useAtomValue } from 'jotai'

import type { App } from '../../core/app'
import { cancelAllReminders } from '../../core/reminders'
import { useApp } from '../../core/useApp'
import { planWeek } from '../../features/notifications/dailyReminders'
import { reminderFacts } from '../../features/notifications/reminderFacts'
import { imagePath } from '../../i18n/images'
import { usePage } from '../../navigation/usePage'
import { showToast } from '../../ui/layers/toasts'
import { Icon } from '../../ui/pictures/Icon'
import { Card } from '../kit/cards'
import { DebugButton, TextButton } from '../kit/controls'
import styles from '../kit/kit.module.css'
import { changeDebugPage, debugPageState } from './debugPageState'
import { localPushLabel } from './localPushLabel'
import { minuteText, MomentButton } from './MomentButton'

/** Shows which reminders are planned, and plans them as if it were another time. */
export function LocalPushDebugSection() {
  const app = useApp()
  const { id: pageId } = usePage()
  const { data } = useAtomValue(debugPageState.atom)
  // Before the state has loaded, both are undefined. An undefined list means it has not been read
  // yet and shows the hint to refresh; an empty one means it was read and nothing is planned.
  const { pushDebugNow: now, pendingPushNotifications: pending } = data ?? {}
  const setNow = (at?: Date) => changeDebugPage(app, { pushDebugNow: at })

  async function reschedule() {
    // With no moment chosen, now is undefined and planWeek gets no override. The refresh must wait
    // for the planning, or the list would show the old plan.
    await planWeek(app, now)
    await refresh(app)
    showToast(app, 'Re-schedule 完了', { pageId })
  }
  async function reset() {
    await resetPushState(app)
    showToast(app, 'Push 状態をリセットしました', { pageId })
  }

  // The label of a row comes from the id alone: 10_305 lies between 10_301 and 10_331 and reads as
  // a Push3 reminder with slot 10305. A missing title becomes an empty text.
  return (
    <Card title="ローカル Push 通知デバッグ">
      <div className={styles.row}>
        <p className={styles.grow}>
          Override now:{' '}
          <span className={styles.unbroken}>{now ? minuteText(now) : '現在時刻を使用'}</span>
        </p>
        <MomentButton label="時刻を選択" value={now} onChange={setNow} />
        {now && <TextButton label="リセット" onPressed={() => setNow(app.clock.now())} />}
      </div>
      <div className={styles.row}>
        <DebugButton label="Re-schedule" onPressed={reschedule} />
        <DebugButton label="状態リセット" look="danger" onPressed={reset} />
        <DebugButton label="一覧更新" onPressed={() => refresh(app)} />
      </div>
      {!pending && <p className={styles.note}>「一覧更新」を押して確認</p>}
      {pending?.length === 0 && <p>スケジュール済み通知なし</p>}
      {pending && pending.length > 0 && (
        <>
          <p>スケジュール済み: {pending.length} 件</p>
          {pending.map(({ id, title = '' }) => (
            <p key={id} className={styles.push}>
              <Icon
                tinted
                className={styles.bell}
                path={imagePath('notification_active')}
                size={16}
              />
              {`${localPushLabel(id)}  —  ${title}`}
            </p>
          ))}
        </>
      )}
    </Card>
  )
}

async function refresh(app: App) {
  const pending = await app.platform.localNotifications.pending()
  // Keeps just the two fields that the PendingPush record has. The change is merged into the
  // state, so the chosen moment survives a refresh.
  const pendingPushNotifications = pending.map(({ id, title }) => ({ id, title }))
  changeDebugPage(app, { pendingPushNotifications })
}

async function resetPushState(app: App) {
  // Reminders are cancelled before the stored facts go, and the list is read last so that it shows
  // the result. The chosen moment is left as it is.
  await cancelAllReminders(app)
  await Promise.all(Object.values(reminderFacts).map((fact) => fact.remove(app)))
  await refresh(app)
}
