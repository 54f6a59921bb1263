import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'

import type { Data } from './data/data'

/** The service's own secret for this purpose; made when it is first asked for. */
export function keyFor({ keys }: Data, purpose: string): string {
  const known = keys.get(purpose)
  if (known) return known
  const key = randomBytes(32).toString('base64url')
  keys.set(purpose, key)
  return key
}

/** Proves that the text comes from this service, and for this purpose. */
export const sign = (data: Data, purpose: string, text: string): string =>
  createHmac('sha256', keyFor(data, purpose)).update(text).digest('base64url')

export function isSigned(data: Data, purpose: string, text: string, signature: string): boolean {
  const [given, right] = [signature, sign(data, purpose, text)].map((one) => Buffer.from(one))
  return given!.length === right!.length && timingSafeEqual(given!, right!)
}
