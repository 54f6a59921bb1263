/*
 * Asks the platform for its remote configuration, indents and sorts the parameters, and lists each
 * with its source. The result is held in the module-level `report`, which the page follows through
 * `useLoaded` and resets when it is removed. The copy buttons work from the same prepared
 * parameters, so what is copied has the indented text and the order of the screen.
 */
import { loadable } from '../core/loadable'
import { useApp } from '../core/useApp'
import { useLoaded } from '../core/useLoaded'
import { usePage } from '../navigation/usePage'
import type { RemoteConfigurationReport, RemoteParameter } from '../platform/remoteConfiguration'
import { LoadingView } from '../ui/states/LoadingView'
import { formatDate } from '../ui/texts/formatDate'
import { useRemoval } from '../ui/useRemoval'
import { Card, LongText } from './kit/cards'
import { CopyButton, DebugButton, TextButton } from './kit/controls'
import { copy } from './kit/copy'
import { DebugPage } from './kit/DebugPage'
import { copyIcon } from './kit/icons'
import styles from './kit/kit.module.css'
import { indentJson } from './kit/showJson'

const report = loadable(async (app): Promise<RemoteConfigurationReport> => {
  const { parameters, ...rest } = await app.platform.remoteConfiguration.inspect()
  // Mapping yields a new array, so the sort below, which works in place, leaves the inspected list
  // as it was. Keys are compared by code unit, so `Zoo` comes before `apple`.
  const shown = parameters.map((one) => ({ ...one, text: indentJson(one.text) }))
  return { ...rest, parameters: shown.sort((one, other) => (one.key < other.key ? -1 : 1)) }
})

/** Every setting that the service can change without a release, and where its value comes from. */
export function RemoteConfigViewerPage() {
  const app = useApp()
  const { state, data, error } = useLoaded(report)
  useRemoval(() => report.reset(app))
  // The list depends on `data` alone: if data is still held when a load fails, it stays visible
  // under the message and the retry button. The loading view needs both no error and no data. An
  // empty list gets its own text instead of a bare header.
  return (
    <DebugPage title="RemoteConfig">
      {state === 'error' && (
        <div className={styles.centred}>
          <p>RemoteConfigを表示できませんでした</p>
          <p className={styles.note}>{String(error)}</p>
          <DebugButton label="再試行" onPressed={() => report.load(app)} />
        </div>
      )}
      {state !== 'error' && !data && <LoadingView />}
      {data?.parameters.length === 0 && (
        <p className={styles.centred}>RemoteConfigの値がありません</p>
      )}
      {data && data.parameters.length > 0 && <Parameters {...data} />}
    </DebugPage>
  )
}

function Parameters({ parameters, fetchStatus, fetchedAt }: RemoteConfigurationReport) {
  const app = useApp()
  const { id: pageId } = usePage()
  // A blank line parts the entries, since each of them takes at least three lines itself.
  const copyAll = () =>
    copy(app, parameters.map(copyText).join('\n\n'), {
      notice: 'RemoteConfigの値をコピーしました',
      pageId,
    })
  return (
    <>
      <div className={styles.row}>
        <p className={styles.grow}>{parameters.length} keys</p>
        <TextButton icon={copyIcon} label="すべてコピー" onPressed={copyAll} />
      </div>
      <p className={styles.note}>最終取得ステータス: {fetchStatus}</p>
      <p className={styles.note}>
        最終取得日時: {fetchedAt ? formatDate(fetchedAt, 'yyyy-MM-dd HH:mm:ss') : 'never'}
      </p>
      {parameters.map((parameter) => {
        // An empty text is shown as `(empty)` on the card only; the copied text leaves the place
        // after `value:` blank.
        const { key, text, source } = parameter
        const notice = `${key}をコピーしました`
        return (
          <Card key={key}>
            <div className={styles.row}>
              <h2 className={styles.grow}>{key}</h2>
              <span className={styles.tag} style={{ background: sources[source].colour }}>
                {sources[source].name}
              </span>
              <CopyButton
                label="コピー"
                onPressed={() => copy(app, copyText(parameter), { notice, pageId })}
              />
            </div>
            <LongText text={text || '(empty)'} />
          </Card>
        )
      })}
    </>
  )
}

/**
 * Keyed by the `source` of a parameter. The names appear both in the tag and in the copied text,
 * so a new source needs an entry here for either to work.
 */
const sources = {
  remote: { name: 'Remote', colour: '#4b88ff' },
  default: { name: 'Default', colour: 'var(--colour-accent)' },
  static: { name: 'Static', colour: 'var(--colour-muted)' },
}

/**
 * A key `limit` from the remote source with the text `5` becomes the lines `limit`, `source:
 * Remote` and `value: 5`.
 */
const copyText = ({ key, source, text }: RemoteParameter) =>
  `${key}\nsource: ${sources[source].name}\nvalue: ${text}`
