import { perApp, type App } from './app'

const underWay = perApp(() => ({ count: 0 }))

/**
 * Runs what the viewer waits for, such as a call or the code of a page: what is fetched ahead gives way
 * to it.
 */
export async function awaited<T>(app: App, work: () => Promise<T>): Promise<T> {
  const now = underWay(app)
  now.count += 1
  try {
    return await work()
  } finally {
    now.count -= 1
  }
}

export function isAnythingAwaited(app: App): boolean {
  return underWay(app).count > 0 || app.platform.video.isAwaited()
}
