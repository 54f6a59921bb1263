import type { createStore } from 'jotai'

import { images } from '../images'
import { type Locale, localeAtom, textsOf } from '../locale'
import { readEntries } from '../texts'
import { en } from './en'
import { images as unreadImages } from './images'
import { ja } from './ja'
import { ko } from './ko'
import { zh } from './zh'

export const unreadTables = { en, ja, ko, zh } satisfies Record<Locale, object>

/**
 * The entry of the current locale for a key that is known only at run time: a text or message
 * function for "strings.home", a file path for "images.back", nothing for all that is not a key.
 */
export function lookUp(store: ReturnType<typeof createStore>, key: string): unknown {
  const locale = store.get(localeAtom)
  const names = key.split('.')
  const entry =
    find({ images, strings: textsOf(store) }, names) ??
    find({ images: unreadImages, strings: readEntries(unreadTables[locale]) }, names)
  return typeof entry === 'string' ? entry.replace('{locale}', locale) : entry
}

function find(groups: object, names: readonly string[]): unknown {
  let entry: unknown = groups
  for (const name of names) {
    if (!isGroup(entry) || !Object.hasOwn(entry, name)) return undefined
    entry = entry[name]
  }
  return isGroup(entry) ? undefined : entry
}

function isGroup(entry: unknown): entry is Record<string, unknown> {
  return typeof entry === 'object'
}
