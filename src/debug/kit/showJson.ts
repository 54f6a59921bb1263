/** Indented as far as it is an object or a list; any other text stays as it is. */
export function indentJson(text: string): string {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' && value !== null ? showJson(value) : text
  } catch {
    return text
  }
}

export const showJson = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? '')
