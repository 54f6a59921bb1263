/*
 * Joins the logger's history and the platform journal's entries into one list, and shows those
 * that match the search, a hundred at a time. The list is read once, when the page mounts, so
 * lines logged while it is open are missing until it is opened again. The search runs over the
 * whole list, not just over the cards on the screen.
 */
import { useDeferredValue, useState } from 'react'

import type { App } from '../core/app'
import { useApp } from '../core/useApp'
import { hide, redact } from '../net/redact'
import { formatDate } from '../ui/texts/formatDate'
import { Card, LongText } from './kit/cards'
import { DebugButton } from './kit/controls'
import { DebugPage } from './kit/DebugPage'
import styles from './kit/kit.module.css'
import { showJson } from './kit/showJson'

interface Line {
  readonly at: Date
  /** Of the log its level and kind, of a vendor's service its name. */
  readonly source: string
  readonly text: string
  readonly colour?: string
}

const STEP = 100

/** What the app has logged and what it has asked of the phone's services, the latest first. */
export function LogViewerPage() {
  const app = useApp()
  const [lines] = useState(() => readLines(app))
  const [search, setSearch] = useState('')
  const [count, setCount] = useState(STEP)
  // Deferring lets the field follow the typing while a long list is filtered a moment later. A
  // search of nothing but spaces is trimmed away and keeps every line.
  const wanted = useDeferredValue(search.trim().toLowerCase())
  const found = lines.filter(({ source, text }) =>
    `${source} ${text}`.toLowerCase().includes(wanted),
  )
  return (
    <DebugPage title="ログ">
      <input
        type="search"
        className={styles.field}
        aria-label="ログ検索"
        placeholder="ログ検索"
        value={search}
        onChange={({ target }) => setSearch(target.value)}
      />
      <p className={styles.note}>{found.length} 件</p>
      {found.slice(0, count).map(({ at, source, text, colour }, index) => (
        <Card key={index}>
          <p className={styles.note} style={{ color: colour }}>
            {formatDate(at, 'yyyy-MM-dd HH:mm:ss')} {source}
          </p>
          <LongText text={text} />
        </Card>
      ))}
      {found.length > count && (
        <DebugButton label="さらに表示" onPressed={() => setCount(count + STEP)} />
      )}
    </DebugPage>
  )
}

const levelColours = {
  debug: undefined,
  warning: 'var(--colour-accent)',
  error: 'var(--colour-alert)',
}

function readLines({ logger, platform }: App): readonly Line[] {
  // A kind that starts with `graphql` decides the colour before the level does, so its errors
  // don't get the alert colour.
  const logged = logger.history().map(({ at, level, kind, message, error }) => ({
    at,
    source: kind ? `${level} ${kind}` : level,
    text: error === undefined ? message : `${message}\n${error}`,
    colour: kind?.startsWith('graphql') ? '#18ffff' : levelColours[level],
  }))
  // Data passes through `redact` and then `hide` before it becomes text, so the cards and the
  // search both work on the result and not on the raw data.
  const asked = platform.journal.entries().map(({ at, port, what, data }) => ({
    at,
    source: port,
    text: data === undefined ? what : `${what}\n${showJson(hide(what, redact(data)))}`,
    colour: 'var(--colour-free)',
  }))
  // The spread makes a new array, so sorting in place touches neither history. At equal times
  // logged lines stay ahead of the journal's, as the sort is stable.
  return [...logged, ...asked].sort((one, other) => other.at.getTime() - one.at.getTime())
}
