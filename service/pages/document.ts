/*
 * Turns a Markdown file beside this module, chosen by name and language, into a full web page, or
 * into title and HTML for callers that build their own page.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

import type { Language } from '../catalogue/types'
import { toHtml } from './markdown'
import { page } from './page'
import { tellTitle } from './tellApp'

/** A text of this folder as a web page: `documentPage('legal/service-terms', 'en')`. */
export function documentPage(name: string, language: Language): string {
  const { title, html } = readDocument(name, language)
  return page(language, title, html + tellTitle)
}

export function readDocument(name: string, language: Language): { title: string; html: string } {
  const text = readFileSync(join(import.meta.dirname, `${name}.${language}.md`), 'utf8')
  // The first "# " line gives the title, still unescaped, as page() escapes it. A text without
  // such a line throws here.
  return { title: /^# (.+)$/m.exec(text)![1]!, html: toHtml(text) }
}
