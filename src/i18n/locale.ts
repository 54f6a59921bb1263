import { atom, useAtomValue, type createStore } from 'jotai'

import { readTable, type Texts } from './texts'

/** The languages of the app. A phone loads only the texts that it shows. */
export const tables = {
  en: async () => (await import('./en')).en,
  ja: async () => (await import('./ja')).ja,
  ko: async () => (await import('./ko')).ko,
  zh: async () => (await import('./zh')).zh,
}

export type Locale = keyof typeof tables
export const locales = Object.keys(tables) as readonly Locale[]

type Store = ReturnType<typeof createStore>

const shownAtom = atom<{ readonly locale: Locale; readonly texts: Texts } | null>(null)
const requestedAtom = atom<Locale | null>(null)

export const localeAtom = atom((get) => get(shownAtom)?.locale ?? 'en')

/** The first ones are there before anything is drawn. */
const textsAtom = atom((get) => get(shownAtom)!.texts)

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
  return locales.find((locale) => locale === language) ?? 'en'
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
  if (store.get(requestedAtom) === locale) showTexts(store, locale, texts)
}

export function showTexts(store: Store, locale: Locale, texts: Texts): void {
  store.set(shownAtom, { locale, texts })
  // Plain "zh" would give Chinese texts Japanese or simplified letter forms.
  globalThis.document?.documentElement.setAttribute('lang', locale === 'zh' ? 'zh-Hant' : locale)
}

const loading: { [L in Locale]?: Promise<Texts> } = {}

function loadTexts(locale: Locale): Promise<Texts> {
  return (loading[locale] ??= tables[locale]()
    .then(readTable)
    .catch((error: unknown) => {
      delete loading[locale]
      throw error
    }))
}
