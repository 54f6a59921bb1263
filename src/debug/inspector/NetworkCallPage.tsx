/*
 * Lays out one recorded call from top to bottom: its outcome, then headers and body of the
 * request, then those of the response. It works on the `call` it is given and reads no shared
 * state.
 */
import type { NetworkCall } from '../../net/networkLog'
import { formatDate } from '../../ui/texts/formatDate'
import { Card, KeyValueCard, LongText } from '../kit/cards'
import { DebugPage } from '../kit/DebugPage'
import { showJson } from '../kit/showJson'

export function NetworkCallPage({ call }: { call: NetworkCall }) {
  // A call without a status gets `×` in the title. In the card an error text takes the place of
  // the status, even when both are there.
  const { method, url, status, error, milliseconds, requestedAt } = call
  return (
    <DebugPage title={`${method} ${status ?? '×'}`}>
      <KeyValueCard
        title="Call"
        rows={[
          ['URL', url],
          ['Status', error ?? `${status}`],
          ['Time', `${formatDate(requestedAt, 'yyyy-MM-dd HH:mm:ss')} (${milliseconds} ms)`],
        ]}
      />
      <KeyValueCard title="Request headers" rows={call.requestHeaders} />
      <Body title="Request body" body={call.requestBody} />
      <KeyValueCard title="Response headers" rows={call.responseHeaders ?? []} />
      <Body title="Response body" body={call.responseBody} />
    </DebugPage>
  )
}

/**
 * Only `undefined` counts as no body. A `null` is a value and goes through `showJson`.
 */
function Body({ title, body }: { title: string; body: unknown }) {
  return (
    <Card title={title}>
      <LongText text={body === undefined ? '(empty)' : showJson(body)} />
    </Card>
  )
}
