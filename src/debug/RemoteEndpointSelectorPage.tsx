/*
 * Parses the `remote_endpoints` setting into a list of strings, offers them as choices and, after
 * a confirmation, stores the chosen one and restarts the app. The page handles loading, failure
 * and an empty list, so `Selection` is only mounted with at least one endpoint. Its choice is
 * plain component state until it is confirmed.
 */
import { useEffect, useState } from 'react'

import { kept } from '../core/kept'
import { loadable } from '../core/loadable'
import { remoteSetting } from '../core/remoteSettings'
import { useApp } from '../core/useApp'
import { useLoaded } from '../core/useLoaded'
import { textsOf, useTexts } from '../i18n/locale'
import { showAppDialog } from '../ui/layers/showAppDialog'
import { AppBar } from '../ui/screen/AppBar'
import { LoadingView } from '../ui/states/LoadingView'
import { useRemoval } from '../ui/useRemoval'
import { ChoiceRow, DebugButton } from './kit/controls'
import styles from './kit/kit.module.css'
import { showJson } from './kit/showJson'

const selectedEndpoint = kept('debugSelectedRemoteEndpoint', 'text')

const endpoints = loadable(async (app): Promise<readonly string[]> => {
  const text = remoteSetting(app, 'remote_endpoints')
  // A setting without text counts as an empty list, which the page answers with a notice instead
  // of an error.
  if (!text) return []
  try {
    const list: unknown = JSON.parse(text)
    // This is thrown inside the `try` on purpose of the `catch` below: valid JSON of the wrong
    // shape, such as `{}`, ends in the same localized message as broken JSON.
    if (!Array.isArray(list)) throw new TypeError('remote_endpoints is not a list')
    // Entries aren't checked to be strings; `showJson` turns each into the text that is shown,
    // compared and stored.
    return list.map(showJson)
  } catch (error) {
    // A loader is no component and can't use `useTexts`, so it takes the texts from the store. The
    // first error stays available as `cause`.
    const { fetch } = textsOf(app.store).remote_endpoint
    throw new Error(`${fetch.error}: ${error}`, { cause: error })
  }
})

/**
 * Keeps the back end that a tester has chosen. Calls don't go there: the list comes from outside, and they
 * carry the viewer's token.
 */
export function RemoteEndpointSelectorPage() {
  const app = useApp()
  const texts = useTexts().remote_endpoint
  const { state, data, error } = useLoaded(endpoints)
  useRemoval(() => endpoints.reset(app))
  return (
    <>
      <AppBar title={texts.title} />
      {state === 'error' && (
        <p className={styles.centred}>{texts.error({ error: (error as Error).message })}</p>
      )}
      {state !== 'error' && !data && <LoadingView />}
      {data?.length === 0 && <p className={styles.centred}>{texts.empyt_endpoints}</p>}
      {data && data.length > 0 && <Selection all={data} />}
    </>
  )
}

function Selection({ all }: { all: readonly string[] }) {
  const app = useApp()
  const texts = useTexts().remote_endpoint
  const [selected, setSelected] = useState('')

  // A stored endpoint is preselected only while it is still in the list. One that has since been
  // dropped from the setting is ignored, and the choice stays open.
  useEffect(() => {
    void selectedEndpoint.read(app).then((known) => {
      if (known && all.includes(known)) setSelected(known)
    })
  }, [app, all])

  async function confirm() {
    const { title, message, ok, cancel } = texts.save.confirm_modal
    const choice = await showAppDialog(app, {
      title,
      message: message({ endpoint: selected }),
      primaryLabel: ok,
      secondaryLabel: cancel,
    })
    // Any other outcome than the primary button leaves the stored endpoint alone and the app
    // running.
    if (choice !== 'primary') return
    // The write is awaited so that the restart can't overtake it and lose the choice.
    await selectedEndpoint.write(app, selected)
    app.platform.lifecycle.restart()
  }

  return (
    <div className={styles.content}>
      <ChoiceRow
        stacked
        label={texts.description}
        value={selected}
        choices={[
          ['', texts.select_endpoint],
          ...all.map((endpoint) => [endpoint, endpoint] as const),
        ]}
        onChange={setSelected}
      />
      <DebugButton
        look="confirm"
        label={texts.save.confirm_modal.ok}
        disabled={!selected}
        onPressed={confirm}
      />
      {selected && (
        <p className={styles.note}>{texts.selecting_endpoint({ endpoint: selected })}</p>
      )}
    </div>
  )
}
