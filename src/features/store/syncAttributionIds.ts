import type { App } from '../../core/app'
import { askPort } from '../../core/askPort'
import { viewerIdAtom } from '../../core/viewer'
import { attributionChangesAtom, startedAttribution } from '../../net/attribution'

const PATIENCE_MS = 2_000

/** Tells the store now, and whenever the attribution or the viewer changes. Returns the way to stop. */
export function followAttribution(app: App): () => void {
  const sync = () => void syncAttributionIds(app)
  sync()
  const stops = [attributionChangesAtom, viewerIdAtom].map((one) => app.store.sub(one, sync))
  return () => stops.forEach((stop) => stop())
}

/** Names the viewer to the store as the attribution services know them: they credit what is paid. */
export async function syncAttributionIds(app: App): Promise<void> {
  const { analytics, store } = app.platform
  const viewer = app.store.get(viewerIdAtom)
  if (!viewer) return
  const read = (ask: () => Promise<string | null>) =>
    askPort(app, 'An id for the store', ask, { within: PATIENCE_MS, or: null })
  try {
    const [firebaseAppInstanceID, adjustID] = await Promise.all([
      read(() => analytics.appInstanceId()),
      read(async () => (await startedAttribution(app)).deviceId()),
    ])
    const isSameViewer =
      app.store.get(viewerIdAtom) === viewer && (await store.customerId()) === viewer
    if (!isSameViewer || (!firebaseAppInstanceID && !adjustID)) return
    await store.setAttributes({
      ...(firebaseAppInstanceID && { firebaseAppInstanceID }),
      ...(adjustID && { adjustID }),
    })
  } catch (error) {
    app.logger.warning('The store was not told of the attribution', error)
  }
}
