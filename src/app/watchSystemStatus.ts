import type { App } from '../core/app'
import { systemStatusAtom } from '../core/systemStatus'
import { forceUpdateLocation, maintenanceLocation, splashLocation } from '../navigation/routes'
import { go, topPage } from '../navigation/stack'

/** Takes the viewer to the page of a new status, and back to the start when all is well again. */
export function watchSystemStatus(app: App): () => void {
  const follow = () => {
    const { status } = app.store.get(systemStatusAtom)
    if (status === 'forceUpdate') return go(app, forceUpdateLocation())
    if (status === 'maintenance') return go(app, maintenanceLocation())
    const shown = topPage(app)?.location.route
    const wasBlocked = shown === forceUpdateLocation || shown === maintenanceLocation
    if (wasBlocked) go(app, splashLocation())
  }
  // The home is asked for before there is a screen.
  follow()
  return app.store.sub(systemStatusAtom, follow)
}
