/*
 * Lists the recorded calls from `networkCallsAtom`, fifty at a time, and opens one of them in a
 * page of its own. The list follows the atom, so new calls appear at the top while the page is
 * open, and clearing the log empties it. `CallRow` draws a row, with `addressOf` choosing the text
 * that identifies the call.
 */
import { useAtomValue } from 'jotai'
import { useState } from 'react'

import type { App } from '../../core/app'
import { useApp } from '../../core/useApp'
import { open } from '../../navigation/open'
import { remoteEndpointSelectorLocation } from '../../navigation/routes'
import { clearNetworkCalls, networkCallsAtom, type NetworkCall } from '../../net/networkLog'
import { isSuccess } from '../../net/remoteCall'
import { Pressable } from '../../ui/controls/Pressable'
import { formatDate } from '../../ui/texts/formatDate'
import { DebugButton, TextButton } from '../kit/controls'
import { DebugPage } from '../kit/DebugPage'
import styles from '../kit/kit.module.css'
import { openTool } from '../kit/openTool'
import { NetworkCallPage } from './NetworkCallPage'

const STEP = 50

/** Every call that the app has made, the latest first. */
export function NetworkInspectorPage() {
  const app = useApp()
  const calls = useAtomValue(networkCallsAtom)
  const [count, setCount] = useState(STEP)
  // The log has its oldest call first. With 120 calls and a count of 50, `slice` copies calls 71
  // to 120 and `reverse` turns the copy, not the atom's array. The row keys count down from the
  // length, 120 for the newest here, so a call keeps its key when another is appended.
  const shown = calls.slice(-count).reverse()
  return (
    <DebugPage title="API inspector">
      <div className={styles.row}>
        <p className={styles.grow}>{calls.length} 件</p>
        <TextButton
          label="エンドポイント選択"
          onPressed={() => open(app, remoteEndpointSelectorLocation())}
        />
        <TextButton label="履歴を削除" onPressed={() => clearNetworkCalls(app)} />
      </div>
      {shown.map((call, index) => (
        <CallRow key={calls.length - index} call={call} onPressed={() => openCall(app, call)} />
      ))}
      {calls.length > count && (
        <DebugButton label="さらに表示" onPressed={() => setCount(count + STEP)} />
      )}
    </DebugPage>
  )
}

/**
 * The page gets the call itself and not its place in the log, so it still shows the same call
 * after new ones arrive or the log is cleared.
 */
function openCall(app: App, call: NetworkCall) {
  openTool(app, 'network-call', () => <NetworkCallPage call={call} />)
}

function CallRow({ call, onPressed }: { call: NetworkCall; onPressed: () => void }) {
  const { method, status, milliseconds, requestedAt } = call
  // No status means that no response was recorded, which counts as a failure. It is tested first
  // because `isSuccess` needs a number.
  const hasFailed = status === undefined || !isSuccess(status)
  const colour = hasFailed ? 'var(--colour-alert)' : 'var(--colour-free)'
  return (
    <Pressable feedback="row" className={styles.link} onPressed={onPressed}>
      <span className={styles.status} style={{ color: colour }}>
        {status ?? '×'}
      </span>
      <span className={styles.grow}>
        <span className={styles.address}>{addressOf(call)}</span>
        <span className={styles.note}>
          {`${method}  ${formatDate(requestedAt, 'yyyy-MM-dd HH:mm:ss')}  ${milliseconds} ms`}
        </span>
      </span>
    </Pressable>
  )
}

/** All GraphQL operations share one path: their names tell them apart. */
function addressOf({ url, requestBody }: NetworkCall): string {
  // `new URL` throws on an address it can't parse, so such a one is shown as it stands.
  if (!URL.canParse(url)) return url
  const { pathname, search } = new URL(url)
  // Bodies are of any shape: a missing or `null` one becomes an empty object, and one without
  // `query` gives an empty text, which the pattern below doesn't match.
  const { query = '' } = (requestBody ?? {}) as { readonly query?: string }
  // A body with `query Home($id: ID!) {…}` sent to `/graphql` is shown as `/graphql Home`. An
  // unnamed operation doesn't match and falls back to the path with its search part.
  const [, operation] = /^\s*(?:query|mutation)\s+(\w+)/.exec(query) ?? []
  return operation ? `${pathname} ${operation}` : pathname + search
}
