import { perApp, type App } from '../core/app'
import { inTime } from '../core/inTime'

const PATIENCE_MS = 3_000

const known = perApp(() => ({ id: '' }))

/** The phone's id, or an empty text while it gives none; the next caller then asks again. */
export async function deviceId(app: App): Promise<string> {
  const holder = known(app)
  if (!holder.id) {
    const reading = app.platform.device.deviceId()
    holder.id = await inTime(app.clock, PATIENCE_MS, reading).catch(() => '')
  }
  return holder.id
}
