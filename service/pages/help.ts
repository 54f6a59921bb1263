import { Hono } from 'hono'

import type { Language } from '../catalogue/types'
import { documentPage } from './document'

/** By the name under which the client asks for a language. */
const languages: Record<string, Language> = { ja: 'ja', en: 'en', ko: 'ko', zh: 'zh-Hant' }

/** What the client's own screens leave to a web page. */
export const helpPages = new Hono().get(
  '/help/:language{ja|en|ko|zh}/:name{payment-method|subscription-faq}',
  (c) => c.html(documentPage(`help/${c.req.param('name')}`, languages[c.req.param('language')]!)),
)
