import { atom, useAtomValue, type createStore } from 'jotai'

import { en } from './en'
import { readTable, type Texts } from './texts'

export type Locale = 'en' | 'ja' | 'ko' | 'zh'

type Store = ReturnType<typeof createStore>

const english = readTable(en)
const shownAtom = atom({ locale: 'en' as Locale, texts: english })
const requestedAtom = atom<Locale>('en')

export const localeAtom = atom((get) => get(shownAtom).locale)
export const textsAtom = atom((get) => get(shownAtom).texts)

/** `const texts = useTexts()`, then `texts.home` or `texts.movie.season_number({ seasonNumber: 2 })`. */
export function useTexts(): Texts {
  return useAtomValue(textsAtom)
}

/** The texts for actions outside of components. */
export function textsOf(store: Store): Texts {
  return store.get(textsAtom)
}

/** The locale for the first of the device's language tags; English for a language without texts. */
export function chooseLocale(languages: readonly string[]): Locale {
  const language = /^[a-z]{2,3}(?=[-_]|$)/.exec(languages[0] ?? '')?.[0]
  return language === 'ja' || language === 'ko' || language === 'zh' ? language : 'en'
}

/** Call it at the start and whenever the device's languages change. */
export function applyDeviceLocale(store: Store, languages: readonly string[]): Promise<void> {
  return changeLocale(store, chooseLocale(languages))
}

/**
 * Shows the app in another language as soon as its texts are loaded; until then, and when loading
 * fails, the current one stays. Of several changes the last one wins.
 */
export async function changeLocale(store: Store, locale: Locale): Promise<void> {
  store.set(requestedAtom, locale)
  const texts = await loadTexts(locale)
  if (store.get(requestedAtom) !== locale) return
  store.set(shownAtom, { locale, texts })
  // Plain "zh" would give Chinese texts Japanese or simplified letter forms.
  globalThis.document?.documentElement.setAttribute('lang', locale === 'zh' ? 'zh-Hant' : locale)
}

const tables = {
  ja: async () => (await import('./ja')).ja,
  ko: async () => (await import('./ko')).ko,
  zh: async () => (await import('./zh')).zh,
}

const loading: { [L in Locale]?: Promise<Texts> } = {}

function loadTexts(locale: Locale): Texts | Promise<Texts> {
  if (locale === 'en') return english
  return (loading[locale] ??= tables[locale]()
    .then(readTable)
    .catch((error: unknown) => {
      delete loading[locale]
      throw error
    }))
}
