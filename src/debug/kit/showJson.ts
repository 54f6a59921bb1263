import { decodeJson } from '../../core/decodeJson'

/** Indented as far as it is an object or a list; any other text stays as it is. */
export function indentJson(text: string): string {
  const value = decodeJson(text)
  return typeof value === 'object' && value !== null ? showJson(value) : text
}

export const showJson = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? '')
