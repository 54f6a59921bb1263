import type { App } from '../../core/app'
import { idToken } from '../../net/idToken'
import { deviceId } from '../../net/phoneFacts'
import type { HttpRequest } from '../../platform/http'

/** What a request for a protected video or for its captions has to carry. */
export async function videoHeaders(
  app: App,
  cookies: readonly string[],
): Promise<HttpRequest['headers']> {
  const [device, token] = await Promise.all([deviceId(app), idToken(app)])
  return [
    ['Cookie', cookies.join('; ')],
    ['Content-Type', 'application/json'],
    ['Authorization', `Bearer ${token}`],
    ['Device-ID', device],
  ]
}
