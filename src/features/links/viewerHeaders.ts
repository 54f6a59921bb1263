import type { App } from '../../core/app'
import { idToken } from '../../net/idToken'
import { deviceId, packageInfo } from '../../net/phoneFacts'

/** By which the service's own web pages know who looks at them. */
export async function viewerHeaders(app: App) {
  const [id, token, { version }] = await Promise.all([
    deviceId(app),
    idToken(app),
    packageInfo(app),
  ])
  return [
    ['deviceID', id],
    ['jwt', token],
    ['version', version],
  ] as const
}
