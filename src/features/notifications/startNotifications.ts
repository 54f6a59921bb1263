/*
 * Connects an app to its notifications and campaign links. A tap and the payload that launched the
 * app both go through `open`, which detaches openNotification, so the steps after it don't wait
 * for a page to open.
 */
import { perApp } from '../../core/app'
import { detach } from '../../core/detach'
import { handleLink } from '../../navigation/links'
import { openNotification } from './notificationTaps'
import { followPushToken } from './pushToken'

const highImportanceChannel = {
  id: 'dorv_high_importance_channel_v2',
  name: 'Dorv',
  // Phones know the channel with this spelling.
  description: 'this channel is usedd for high importance notifications.',
  importance: 'max',
  badge: false,
  sound: true,
  vibration: true,
  lights: false,
} as const

/** Takes taps on notifications, also the one that launched the app, and tells where pushes reach it. */
export const startNotifications = perApp(async (app) => {
  const { localNotifications, pushMessaging, marketing } = app.platform
  const open = (payload: string) =>
    detach(app, 'Opening a notification', openNotification(app, payload))
  // The push token and campaign links come before the first await, so they are followed even if
  // the local notifications fail to start.
  followPushToken(app)
  marketing.onOpenLink((link) => detach(app, 'Opening a campaign link', handleLink(app, link)))
  await localNotifications.start({
    icon: '/icons/notification.png',
    colour: '#ff9137',
    onTap: open,
  })
  const launchPayload = await localNotifications.launchPayload()
  // A launch without a notification has no payload, and nothing is opened.
  if (launchPayload) open(launchPayload)
  await localNotifications.createChannel(highImportanceChannel)
  await pushMessaging.setForegroundPresentation({ alert: true, badge: true, sound: true })
})
