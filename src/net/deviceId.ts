import { perApp, type App } from '../core/app'
import { askPort } from '../core/askPort'

const PATIENCE_MS = 3_000

const known = perApp(() => ({ id: '' }))

/** The phone's id, or an empty text while it gives none; the next caller then asks again. */
export async function deviceId(app: App): Promise<string> {
  const holder = known(app)
  if (!holder.id) {
    const ask = () => app.platform.device.deviceId()
    holder.id = await askPort(app, "The phone's id", ask, { within: PATIENCE_MS, or: '' })
  }
  return holder.id
}
