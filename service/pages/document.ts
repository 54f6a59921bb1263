import { readFileSync } from 'node:fs'
import { join } from 'node:path'

import type { Language } from '../catalogue/types'
import { toHtml } from './markdown'
import { page } from './page'

/** A text of this folder as a web page: `documentPage('legal/service-terms', 'en')`. */
export function documentPage(name: string, language: Language): string {
  const text = readFileSync(join(import.meta.dirname, `${name}.${language}.md`), 'utf8')
  return page(language, /^# (.+)$/m.exec(text)![1]!, toHtml(text))
}
