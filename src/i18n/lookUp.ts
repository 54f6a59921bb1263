import type { createStore } from 'jotai'

import { images } from './images'
import { localeAtom, textsOf } from './locale'

/**
 * The entry of the current locale for a key that is known only at run time: a text or message
 * function for "strings.home", a file path for "images.back", nothing for all that is not a key.
 */
export function lookUp(store: ReturnType<typeof createStore>, key: string): unknown {
  let entry: unknown = { images, strings: textsOf(store) }
  for (const name of key.split('.')) {
    if (!isGroup(entry) || !Object.hasOwn(entry, name)) return undefined
    entry = entry[name]
  }
  if (isGroup(entry)) return undefined
  return typeof entry === 'string' ? entry.replace('{locale}', store.get(localeAtom)) : entry
}

function isGroup(entry: unknown): entry is Record<string, unknown> {
  return typeof entry === 'object'
}
