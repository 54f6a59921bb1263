import { randomBytes } from 'node:crypto'

import type { Data } from './data/data'

/** The service's own secret for this purpose; made when it is first asked for. */
export function keyFor({ keys }: Data, purpose: string): string {
  const known = keys.get(purpose)
  if (known) return known
  const key = randomBytes(32).toString('base64url')
  keys.set(purpose, key)
  return key
}
