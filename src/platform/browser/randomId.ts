/** Hexadecimal digits. `crypto.randomUUID` is missing on pages without https. */
export function randomId(digits = 16): string {
  const bytes = crypto.getRandomValues(new Uint8Array(digits / 2))
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
}
