import type { App } from '../core/app'
import { askPort } from '../core/askPort'

const PATIENCE_MS = 5_000

/**
 * For what is asked for beside the calls, such as a film or a web page: who can't have the token goes without
 * it. The calls themselves would be refused, and fail instead.
 */
export async function idToken(app: App): Promise<string> {
  const ask = () => app.platform.authentication.idToken()
  return (await askPort(app, 'The token', ask, { within: PATIENCE_MS, or: null })) ?? ''
}
