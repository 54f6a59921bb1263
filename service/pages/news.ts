/*
 * Shows one announcement from the catalogue, found by its id, in the reader's language, or the
 * missing page when no item has that id.
 */
import { Hono } from 'hono'

import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { languageOf } from '../api'
import { inLanguage, lettered } from '../catalogue/catalogue'
import { news } from '../catalogue/news'
import { missingPage } from './missing'
import { page } from './page'

/** An announcement as a page of its own, to which banners and pop-ups lead. */
export const newsPage = new Hono().get('/news/:id', (c) => {
  const item = news.find(({ id }) => id === c.req.param('id'))
  if (!item) return missingPage(c)
  const language = languageOf(c.req.header('accept-language'))
  const title = inLanguage(item.title, language)
  const picture = item.image
    ? `<img src="/media/${lettered(item.image, language)}" alt="" style="width: 100%; margin: 12px 0; border-radius: 8px">`
    : ''
  // The body goes in as it stands, so the catalogue must hold it as HTML, while the title is plain
  // text and is escaped.
  return c.html(
    page(
      language,
      title,
      `<h1>${escapeHtml(title)}</h1>${picture}${inLanguage(item.body, language)}`,
    ),
  )
})
