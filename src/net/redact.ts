const mask = '*****'

/** Fields, headers and parameters whose values stay out of every log. */
const secretNames =
  /token|cookie|cloudfront|authorization|password|providerSub|encData|integrity|birth|koreaAge|email|videoHeaders|accountNumber|transactionId/i

/** A copy of decoded JSON, or of a list of headers, that may stand in a log. */
export function redact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(redact)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, content]) => [name, hide(name, redact(content))]),
  )
}

export function hide<T>(name: string, value: T): T | string {
  return secretNames.test(name) && value != null && value !== '' ? mask : value
}
