import { perApp, type App } from '../../core/app'
import { recordError } from '../../core/detach'

const reported = perApp(() => new Set<string>())

/** A missing picture goes to the crash reports, once; any other failure only to the log. */
export async function reportImageFailure(app: App, url: string): Promise<void> {
  if (reported(app).has(url)) return
  reported(app).add(url)
  const { status, reason } = await findFailure(app, url)
  const message = `CachedImageError - ${reason}`
  if (status === 404) recordError(app, new Error(message), { fatal: false })
  else app.logger.warning(message)
}

/** An image element doesn't say why it failed: asks again, for the status only. */
export async function findFailure(
  app: App,
  url: string,
): Promise<{ status?: number; reason: string }> {
  try {
    const { status } = await app.platform.http.send({ method: 'HEAD', url, headers: [] })
    return { status, reason: `${url} answered ${status}` }
  } catch (error) {
    return { reason: `${url}: ${String(error)}` }
  }
}
