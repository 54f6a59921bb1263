// @vitest-environment happy-dom
import { createStore } from 'jotai'
import { expect, it, test, vi } from 'vitest'

import { applyDeviceLocale, changeLocale, chooseLocale, localeAtom, textsOf } from './locale'
import { lookUp } from './unread/lookUp'

/**
 * Vitest moves `vi.mock` above the imports, so the flag its factory reads has to be hoisted too.
 */
const korean = vi.hoisted(() => ({ offline: false }))
vi.mock('./ko', async (original) => {
  if (korean.offline) throw new Error('offline')
  return original()
})

// Only the first tag counts: "la-VA" gives English although "ja" follows. The language must be two
// or three letters before a separator or the end, so "jam" is not cut to "ja" and "japanese"
// matches nothing.
it.each([
  [['ja-JP'], 'ja'],
  [['ja_JP'], 'ja'],
  [['ko'], 'ko'],
  [['zh-Hant-TW'], 'zh'],
  [['zh-Hans-CN'], 'zh'],
  [['zh-419', 'ja'], 'zh'],
  [['en-US', 'ja'], 'en'],
  [['la-VA', 'ja'], 'en'],
  [['jam'], 'en'],
  [['japanese'], 'en'],
  [[], 'en'],
])('a device set to %j starts in %s', (languages, locale) => {
  expect(chooseLocale(languages)).toBe(locale)
})

// Each call notes its locale before it waits. By the time Japanese is loaded, English is the one
// requested, and the Japanese texts are dropped.
test('the last of two changes wins, also when it is ready first', async () => {
  const store = createStore()
  await Promise.all([changeLocale(store, 'ja'), changeLocale(store, 'en')])
  expect(textsOf(store).home).toBe('Home')
  await applyDeviceLocale(store, ['zh-TW'])
  expect(textsOf(store).home).toBe('首頁')
  expect(document.documentElement.lang).toBe('zh-Hant')
})

// A failed load must remove its promise from the cache, or the second change would get the same
// rejection again.
test('a language that could not be loaded is loaded by the next change', async () => {
  const store = createStore()
  korean.offline = true
  await expect(changeLocale(store, 'ko')).rejects.toThrow()
  expect(store.get(localeAtom)).toBe('en')
  korean.offline = false
  await changeLocale(store, 'ko')
  expect(textsOf(store).home).toBe('홈')
})

test('looking a key up finds texts, messages and pictures, and nothing else', async () => {
  const store = createStore()
  await changeLocale(store, 'ja')
  expect(lookUp(store, 'strings.video_player.setting.video_quality.auto_title')).toBe('自動')
  expect(lookUp(store, 'strings.movie.season_number')).toBeTypeOf('function')
  expect(lookUp(store, 'images.back')).toBe('assets/images/back.svg')
  expect(lookUp(store, 'images.rivomel')).toBe('assets/images/localized/rivomel_ja.png')
  // These keys stop at a group, go on past a text or function, or name something inherited rather
  // than an own entry.
  for (const key of [
    '',
    'strings',
    'strings.subscription',
    'strings.Home',
    'strings.home ',
    'strings.home.length',
    'strings.movie.season_number.name',
    'strings.constructor',
    'images.toString',
    'constructor.name',
  ]) {
    expect(lookUp(store, key), key).toBeUndefined()
  }
})
