import type { App } from '../../core/app'
import { deviceId } from '../../net/deviceId'

/** By which the service's own web pages know who looks at them. */
export async function viewerHeaders(app: App) {
  const { authentication, device } = app.platform
  const [id, token, { version }] = await Promise.all([
    deviceId(app),
    authentication.idToken().catch(() => null),
    device.packageInfo(),
  ])
  return [
    ['deviceID', id],
    ['jwt', token ?? ''],
    ['version', version],
  ] as const
}
