const mask = '*****'

const secretNames =
  /token|cookie|cloudfront|authorization|password|providerSub|encData|integrity|birth|koreaAge|email|videoHeaders|accountNumber/i

/** Names of fields, headers and parameters whose values stay out of every log. */
export function isSecret(name: string): boolean {
  return secretNames.test(name)
}

/** A copy of decoded JSON, or of a list of headers, that may stand in a log. */
export function redact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(redact)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, held]) => [name, hide(name, redact(held))]),
  )
}

export function hide<T>(name: string, value: T): T | string {
  return isSecret(name) && value != null && value !== '' ? mask : value
}
