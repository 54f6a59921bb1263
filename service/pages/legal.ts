import { Hono } from 'hono'

import { languageOf } from '../api'
import type { Language } from '../catalogue/types'
import { documentPage } from './document'

/** The legal pages stand once for each region, and once for the rest of the world. */
const languages: Record<string, Language> = {
  '/rules': 'ja',
  '/ko/rules': 'ko',
  '/en/rules': 'en',
  '/zh/rules': 'zh-Hant',
  '/xx/rules': 'en',
}

const documents = ['service-terms', 'privacy-policy', 'specific-commercial-transactions'] as const

export function legalPages(): Hono {
  const app = new Hono()
  for (const [prefix, language] of Object.entries(languages))
    for (const name of documents)
      app.get(`${prefix}/${name}`, (c) => c.html(documentPage(`legal/${name}`, language)))
  app.get('/company/', (c) =>
    c.html(documentPage('legal/company', languageOf(c.req.header('accept-language')))),
  )
  return app
}
