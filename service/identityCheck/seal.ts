import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto'

import type { State } from '../state'

/** What travels through the client, which can neither read nor change it. */
export interface Sealed {
  readonly tokenVersionId: string
  readonly encData: string
  readonly integrityValue: string
}

const cipher = 'aes-256-gcm'
const tokenVersionId = '1'
const vectorLength = 12

function keyOf(state: State): Buffer {
  const { key } = state.part('identityCheck', () => ({
    key: randomBytes(32).toString('base64url'),
  }))
  return Buffer.from(key, 'base64url')
}

export function seal(state: State, content: object): Sealed {
  const vector = randomBytes(vectorLength)
  const sealing = createCipheriv(cipher, keyOf(state), vector)
  const data = Buffer.concat([vector, sealing.update(JSON.stringify(content)), sealing.final()])
  return {
    tokenVersionId,
    encData: data.toString('base64url'),
    integrityValue: sealing.getAuthTag().toString('base64url'),
  }
}

/** The content; undefined for what was not sealed here. */
export function unseal(state: State, sealed: Sealed): unknown {
  if (sealed.tokenVersionId !== tokenVersionId) return undefined
  const data = Buffer.from(sealed.encData, 'base64url')
  try {
    const opening = createDecipheriv(cipher, keyOf(state), data.subarray(0, vectorLength), {
      authTagLength: 16,
    })
    opening.setAuthTag(Buffer.from(sealed.integrityValue, 'base64url'))
    const text = Buffer.concat([opening.update(data.subarray(vectorLength)), opening.final()])
    return JSON.parse(text.toString())
  } catch {
    return undefined
  }
}
