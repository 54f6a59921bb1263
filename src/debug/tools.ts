import type { App } from '../core/app'
import { addPages, page } from '../navigation/pages'
import {
  buttonsPreviewLocation,
  debugLocation,
  remoteEndpointSelectorLocation,
} from '../navigation/routes'
import { ButtonsPreviewPage } from './ButtonsPreviewPage'
import { watchForInspector } from './inspector/watchForInspector'
import { toolPage } from './kit/openTool'
import { logChanges } from './logChanges'
import { DebugMenuPage } from './menu/DebugMenuPage'
import { RemoteEndpointSelectorPage } from './RemoteEndpointSelectorPage'

/** Opens the ways to all that testers need. A release is built without this file and what it imports. */
export function startDebugTools(app: App): void {
  addPages(app, [
    page(debugLocation, DebugMenuPage),
    page(buttonsPreviewLocation, ButtonsPreviewPage),
    page(remoteEndpointSelectorLocation, RemoteEndpointSelectorPage),
    toolPage,
  ])
  watchForInspector(app)
  logChanges(app)
}
