/*
 * Does the work behind the buttons of the debug menu that need more than one step. Each action
 * takes the app and reaches the phone through app.platform; those that report a result also take a
 * page id for their toast. Failures of the ad inspector and of copying the ADID become notices,
 * while other rejections go on to the caller.
 */
import type { App } from '../../core/app'
import { askPort } from '../../core/askPort'
import { DAY_MS } from '../../core/clock'
import { hasSignedUp } from '../../features/account/accountMarks'
import { notificationAppealShownAt } from '../../features/notifications/appealForNotifications'
import { localTimeText } from '../../features/notifications/remindAfterWaiting'
import {
  areRemindersAllowed,
  scheduleReminder,
} from '../../features/notifications/scheduleReminder'
import { textsOf } from '../../i18n/locale'
import { readInstant } from '../../models/instant'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showToast } from '../../ui/layers/toasts'
import { formatDate } from '../../ui/texts/formatDate'

export const logoutQuestion = {
  title: 'ログアウトして終了',
  message: 'ログアウトしてアプリを終了しますか？',
}

export async function logoutAndQuit(app: App): Promise<void> {
  const { execution, cancel } = textsOf(app.store).custom_dialog
  const choice = await showAppDialog(app, {
    ...logoutQuestion,
    primaryLabel: execution,
    secondaryLabel: cancel,
  })
  // Any answer but the primary button leaves everything as it was.
  if (choice !== 'primary') return
  // The order matters: if signing out fails, the sign-up mark stays and the app does not restart.
  // The restart comes last, after the mark has been written.
  await app.platform.authentication.signOut()
  await hasSignedUp.write(app, false)
  app.platform.lifecycle.restart()
}

/** Three notifications half a minute from now, one of each kind that leads somewhere else. */
export async function addTestLocalPushes(app: App): Promise<void> {
  // Without permission nothing is planned, and no notice says so.
  if (!(await areRemindersAllowed(app))) return
  // One moment for all three; the first also carries it as text in scheduled_at.
  const at = new Date(app.clock.now().getTime() + 30_000)
  const tests = [
    {
      type: 'waitFreeReset',
      name: 'WaitFree',
      details: {
        season_id: null,
        season_name: 'test local push',
        duplicate_scheduled_season_names: [],
        scheduled_at: localTimeText(at),
        action: null,
        actaction_param_work_id: null,
      },
    },
    { type: 'cmFreeReset', name: 'CM Free Reset', details: { season_id: null } },
    { type: 'freePromoReminder', name: 'FreePromo', details: { season_id: null } },
  ] as const
  for (const { type, name, details } of tests) {
    await scheduleReminder(app, {
      type,
      details,
      at,
      id: Math.floor(Math.random() * (2 ** 31 - 1)),
      title: `ローカルプッシュテスト (${name})`,
      body: `${name} テストです`,
    })
  }
}

export async function copyPushToken({ platform }: App): Promise<void> {
  await platform.clipboard.write((await platform.pushMessaging.token()) ?? '')
}

export async function copyAdid(app: App, pageId: number): Promise<void> {
  const { attribution, clipboard } = app.platform
  const tell = (notice: string) => showToast(app, notice, { pageId })
  const ask = () => attribution.deviceId()
  // An id that is missing or null, the fallback given here, leads to the notice to try again, and
  // the clipboard is not touched.
  const id = await askPort(app, 'The attribution id', ask, { within: 2_000, or: null })
  if (!id) return void tell('ADIDを取得できませんでした。少し待って再試行してください')
  // Both outcomes are handled in one then, so a failed write ends in a notice and not in a
  // rejection.
  await clipboard.write(id).then(
    () => tell('Adjust ADIDをコピーしました'),
    () => tell('ADIDのコピーに失敗しました'),
  )
}

export async function openAdInspector(app: App, pageId: number): Promise<void> {
  await app.platform.rewardedAds.openInspector().catch((error: unknown) => {
    // A rejection may carry any value, so anything that is not an Error is turned into text.
    const reason = error instanceof Error ? error.message : String(error)
    showToast(app, `Ad Inspectorを起動できませんでした: ${reason}`, { pageId })
  })
}

/** The player may ask again at once. */
export async function shiftPushAppealShownAt(app: App, pageId: number): Promise<void> {
  const shownAt = readInstant(await notificationAppealShownAt.read(app))
  // With no readable time stored there is nothing to shift, and the action ends silently.
  if (!shownAt) return
  const earlier = new Date(shownAt.getTime() - 30 * DAY_MS)
  // Padding keeps the fraction right: 7 ms must become '007', since '.7' would mean 700 ms.
  const milliseconds = String(earlier.getMilliseconds()).padStart(3, '0')
  const time = `${formatDate(earlier, 'yyyy-MM-dd HH:mm:ss')}.${milliseconds}`
  // The toast shows the time with a space, the store gets it with a T. A stored
  // 2024-05-31T09:08:07.045 becomes 2024-05-01T09:08:07.045.
  await notificationAppealShownAt.write(app, time.replace(' ', 'T'))
  showToast(app, `最終表示日時を30日前に設定しました -> ${time}`, { pageId })
}
