import { atom } from 'jotai'

import type { App } from '../../core/app'
import { addAppEvent, hasAppEvent } from '../../core/appEvents'
import { detach } from '../../core/detach'
import { kept } from '../../core/kept'
import { track } from '../../net/track'
import type { NotificationPermission } from '../../platform/pushMessaging'

/** How long the home holds its pop-ups back for the phone's question. */
const PATIENCE_MS = 10_000

const isAsked = kept('isDoneDigestOnBoarding', 'flag')

/** Up once the phone need not ask any more. Before, no reminder can be planned. */
export const isPermissionSettledAtom = atom(false)

/**
 * Has the phone ask once whether the app may show notifications, and ends with the viewer's answer. The
 * event `permissionStepDone` comes in every case, and without an answer a little later.
 */
export async function requestPermissionOnce(app: App): Promise<void> {
  const goOn = () => {
    if (!hasAppEvent(app, 'permissionStepDone')) addAppEvent(app, 'permissionStepDone')
  }
  const giveUp = app.clock.after(PATIENCE_MS, goOn)
  try {
    const { pushMessaging } = app.platform
    if (await isAsked.read(app)) {
      const report = async () => logPermission(app, await pushMessaging.permission())
      return detach(app, 'Reporting the permission', report)
    }
    const answer = await pushMessaging.requestPermission()
    track.event(app, 'pushNotificationOptInConversion')
    logPermission(app, answer)
    await isAsked.write(app, true)
  } finally {
    giveUp()
    goOn()
    app.store.set(isPermissionSettledAtom, true)
  }
}

export function logPermission(app: App, permission: NotificationPermission): void {
  track.event(app, 'pushPermissionStatus', { itemName: permissionText(permission) })
}

export const permissionText = (permission: NotificationPermission) =>
  `AuthorizationStatus.${permission}`
