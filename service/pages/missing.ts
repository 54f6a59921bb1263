import type { Context } from 'hono'

import { languageOf } from '../api'
import { inLanguage } from '../catalogue/catalogue'
import { page } from './page'

const text = {
  ja: 'ページが見つかりませんでした',
  en: 'This page could not be found',
  ko: '페이지를 찾을 수 없습니다',
  'zh-Hant': '找不到此頁面',
}

/** For what was taken down while links to it still go round. */
export function missingPage(c: Context) {
  const language = languageOf(c.req.header('accept-language'))
  const title = inLanguage(text, language)
  return c.html(
    page(
      language,
      title,
      `<h1 style="margin-top: 40vh; text-align: center; font-size: 1rem">${title}</h1>`,
    ),
    404,
  )
}
