/*
 * Decides whether the appeal is due, shows it over the page while the video is held, and sends an
 * accepting viewer to the system's settings. The time of showing is kept on the device and limits
 * how often this happens. Activation and result are both tracked, the latter with the permission
 * found after the settings.
 */
import type { App } from '../../core/app'
import { DAY_MS } from '../../core/clock'
import { kept } from '../../core/kept'
import { readInstant } from '../../models/instant'
import type { PageLife } from '../../navigation/perPage'
import { openOverlay } from '../../navigation/stack'
import { track } from '../../net/track'
import type { VideoPlayer } from '../../platform/video'
import { lazyView } from '../../ui/lazyView'
import { holdVideo } from '../video/holdVideo'
import { logPermission, permissionText } from './permission'

const NotificationAppealSheet = lazyView(
  async () => (await import('./NotificationAppealSheet')).NotificationAppealSheet,
)

const measures = 'push_notification_opt_in_appeal_use_wait_free_ticket'
export const notificationAppealShownAt = kept('lastPushNotificationAppealDialogShownAt', 'text')

/**
 * Asks somebody who has just used a waiting ticket to let the app tell them of the next one, unless that
 * was done lately. What plays on their page rests meanwhile.
 */
export async function appealForNotifications(
  app: App,
  { life, video }: { readonly life: PageLife; readonly video: VideoPlayer },
): Promise<void> {
  // The checks take time, and the page may have ended meanwhile, so its signal is read after them.
  if (!(await isAppealDue(app)) || life.signal.aborted) return
  track.event(app, 'pushPermissionAppealActivation', { measures })
  // Written before the sheet opens, so an appeal that is never answered also counts as shown.
  await notificationAppealShownAt.write(app, app.clock.now().toISOString())

  const release = holdVideo(video)
  const sheet = openOverlay<boolean>(app, {
    name: 'dialog',
    render: () => <NotificationAppealSheet />,
  })
  const isAccepted = await sheet.result
  // `release()` stands first so that the hold is let go even if the page has ended; only playing
  // on depends on the page.
  if (release() && !life.signal.aborted) video.play()
  if (!isAccepted) return logResult(app, { tappedSettings: 'false', itemName: '' })

  const { pushMessaging } = app.platform
  await pushMessaging.openSettings()
  // Accepting the sheet grants nothing yet, so the permission is asked again for the log.
  const permission = await pushMessaging.permission()
  logResult(app, { tappedSettings: 'true', itemName: permissionText(permission) })
  logPermission(app, permission)
}

function logResult(app: App, result: { tappedSettings: string; itemName: string }) {
  track.event(app, 'pushPermissionAppealResult', { ...result, measures })
}

async function isAppealDue(app: App): Promise<boolean> {
  const { pushMessaging } = app.platform
  if ((await pushMessaging.permission()) === 'authorized') return false
  if (!(await pushMessaging.canOpenSettings())) return false
  const shownAt = readInstant(await notificationAppealShownAt.read(app))
  // Exactly 30 days are enough: shown on 1 June at noon UTC, it is due from 1 July at noon.
  // Without a readable time it is due at once.
  return !shownAt || app.clock.now().getTime() - shownAt.getTime() >= 30 * DAY_MS
}
