/*
 * Turns an object into three strings with AES-256-GCM, and back. The random vector travels in
 * front of the encrypted text; unseal cuts it off by the same length, so the two functions have to
 * change together.
 */
import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto'

import type { Data } from '../data/data'
import { keyFor } from '../keys'

/** What travels through the client, which can neither read nor change it. */
export interface Sealed {
  readonly tokenVersionId: string
  readonly encData: string
  readonly integrityValue: string
}

const cipher = 'aes-256-gcm'
const tokenVersionId = '1'
const vectorLength = 12

const keyOf = (data: Data) => Buffer.from(keyFor(data, 'identityCheck'), 'base64url')

export function seal(data: Data, content: object): Sealed {
  // Has to be new for each call: GCM loses its protection when a key meets the same vector twice.
  const vector = randomBytes(vectorLength)
  const sealing = createCipheriv(cipher, keyOf(data), vector)
  const sealed = Buffer.concat([vector, sealing.update(JSON.stringify(content)), sealing.final()])
  return {
    tokenVersionId,
    encData: sealed.toString('base64url'),
    integrityValue: sealing.getAuthTag().toString('base64url'),
  }
}

/** The content; undefined for what was not sealed here. */
export function unseal(data: Data, sealed: Sealed): unknown {
  if (sealed.tokenVersionId !== tokenVersionId) return undefined
  const content = Buffer.from(sealed.encData, 'base64url')
  try {
    const opening = createDecipheriv(cipher, keyOf(data), content.subarray(0, vectorLength), {
      authTagLength: 16,
    })
    opening.setAuthTag(Buffer.from(sealed.integrityValue, 'base64url'))
    // final() throws if the tag does not fit, so nothing is parsed before the whole text has
    // proved genuine.
    const text = Buffer.concat([opening.update(content.subarray(vectorLength)), opening.final()])
    return JSON.parse(text.toString())
  } catch {
    return undefined
  }
}
