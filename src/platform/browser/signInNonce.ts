const letters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

/** A text that nobody can guess, for one sign-in. */
export function newNonce(length = 32): string {
  let nonce = ''
  while (nonce.length < length) {
    const [byte] = crypto.getRandomValues(new Uint8Array(1)) as unknown as [number]
    // Beyond the last full round some letters would come more often.
    if (byte < 4 * letters.length) nonce += letters[byte % letters.length]
  }
  return nonce
}

/** By which the nonce is recognised without being told: its SHA-256 in hexadecimal digits. */
export async function digestOf(nonce: string): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(nonce))
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('')
}
