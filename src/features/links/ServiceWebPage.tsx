import type { App } from '../../core/app'
import { useApp } from '../../core/useApp'
import type { WebPageEntry } from '../../navigation/routes'
import { deviceId } from '../../net/deviceId'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'

/** A page of the service's front end, which is told who looks at it. */
export function ServiceWebPage({ entry: { title, url } }: { entry: WebPageEntry }) {
  const app = useApp()
  return <WebPageScreen url={url} title={title} headers={() => viewerHeaders(app)} />
}

async function viewerHeaders(app: App) {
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
