/*
 * Mounts the app's real navigation stack and layers on toy pages, so that tests can try them
 * without a service. Language, page bindings and a first location are set in that order before
 * React draws. Home pushes a work, and a work pushes the search, the layers and the payment. What
 * a page gives to `close` comes back through the promise of the `push` that opened it, and the
 * work shows it as its answer. The tests find their way by the texts on the buttons, so these must
 * stay as they are.
 */
import '../../src/ui/base.css'
import { useState } from 'react'
import { createRoot } from 'react-dom/client'

import { HubPage } from '../../src/app/HubPage'
import { createApp } from '../../src/core/app'
import { AppProvider } from '../../src/core/AppProvider'
import type { EnvironmentConfig } from '../../src/core/environment'
import { useApp } from '../../src/core/useApp'
import { changeLocale } from '../../src/i18n/locale'
import { bindPages, page } from '../../src/navigation/pages'
import { PageStack } from '../../src/navigation/PageStack'
import {
  editProfileLocation,
  favoriteLocation,
  licenseLocation,
  myPageLocation,
  purchaseCoinLocation,
  searchLocation,
  workDetailLocation,
  workListLocation,
} from '../../src/navigation/routes'
import { go, push } from '../../src/navigation/stack'
import { useBack } from '../../src/navigation/useBack'
import { usePage } from '../../src/navigation/usePage'
import { openVendorLayer } from '../../src/platform/browser/vendorLayer'
import type { Platform } from '../../src/platform/platform'
import { showBottomSheet } from '../../src/ui/layers/showBottomSheet'
import { showRawDialog } from '../../src/ui/layers/showRawDialog'

/**
 * Forty buttons of 88 pixels with 12 below each make some 4000 pixels, far more than a phone
 * shows: the tests need a scroll position that can be lost. The numbers run from 0 to 39.
 */
function Home() {
  const app = useApp()
  return (
    <main style={{ padding: 16 }}>
      {Array.from({ length: 40 }, (_, id) => (
        <button
          key={id}
          style={{
            display: 'block',
            width: '100%',
            height: 88,
            marginBottom: 12,
            borderRadius: 12,
            background: `linear-gradient(120deg, hsl(${id * 37} 60% 45%), #2c2e3b)`,
            padding: 16,
          }}
          onClick={() => push(app, workDetailLocation({ workId: `${id}` }))}
        >
          Work {id}
        </button>
      ))}
    </main>
  )
}

function Library() {
  // Kept nowhere else on purpose of the tests: unmounting the tab would empty the field.
  const [note, setNote] = useState('')
  return (
    <input
      aria-label="Note"
      style={{ margin: 16, border: '1px solid' }}
      value={note}
      onChange={(event) => setNote(event.target.value)}
    />
  )
}

function Work({ workId }: { workId: string }) {
  const app = useApp()
  const [answer, setAnswer] = useState('none')
  const ask = async () => {
    const { result } = showRawDialog<string>(app, {
      label: 'Question',
      content: (dialog) => (
        <div style={{ padding: 32, background: 'var(--colour-surface)' }}>
          <button onClick={() => dialog.close('yes')}>Yes</button>
        </div>
      ),
    })
    // The promise settles when the dialog closes. 'yes' comes from its button; a dialog closed by
    // Back brings no value and becomes 'closed'.
    setAnswer((await result) ?? 'closed')
  }
  function openSixty() {
    // No push is awaited, because its promise settles when the page closes: an `await` would hold
    // the loop at the first page.
    for (let id = 1; id <= 60; id += 1) void push(app, workDetailLocation({ workId: `${id}` }))
  }
  return (
    <main style={{ minHeight: '100%', background: `hsl(${Number(workId) * 37} 50% 25%)` }}>
      <h1 style={{ padding: 24 }}>Page of work {workId}</h1>
      <p>Answer: {answer}</p>
      <button onClick={ask}>Ask</button>
      <button onClick={async () => setAnswer((await push(app, searchLocation())) ?? 'left')}>
        Search
      </button>
      <button onClick={() => push(app, licenseLocation())}>Layers</button>
      <button onClick={openSixty}>Sixty more</button>
      <button onClick={() => push(app, purchaseCoinLocation())}>Pay</button>
      <button onClick={() => go(app, favoriteLocation())}>To the library</button>
    </main>
  )
}

function Search() {
  const { close } = usePage<string>()
  return <button onClick={() => close('found')}>Choose</button>
}

/** Back asks, and a payment under way refuses it. */
function Payment() {
  const app = useApp()
  const { close } = usePage()
  const [isPaying, setPaying] = useState(false)
  const ask = () => showRawDialog(app, { label: 'Leave?', content: () => <p>Leave?</p> })
  // Each render hands over the handler that fits the state: the question before 'Buy', nothing
  // after it. 'Done' calls `close` directly, and so leaves even while paying.
  useBack(isPaying ? () => {} : ask)
  return (
    <>
      <h1>Payment</h1>
      <button onClick={() => setPaying(true)}>Buy</button>
      <button onClick={() => close()}>Done</button>
    </>
  )
}

/** Each button opens something that can be closed in the same place. */
function Layers() {
  const app = useApp()
  // Each button takes a third of its container's height, so what opens can have its 'Close' on the
  // same spot. Four of them come to 133.2 percent, so the last has to be scrolled into view.
  const height = '33.3cqh'
  const button = (name: string, onClick: () => unknown) => (
    <button style={{ display: 'block', width: '100%', height }} onClick={onClick}>
      {name}
    </button>
  )
  // Dialog and sheet share this description, as both pass their own `close` to `content`.
  const layer = {
    label: 'Layer',
    content: ({ close }: { close: () => void }) => button('Close', close),
  }
  return (
    <>
      {button('A page', () => push(app, editProfileLocation()))}
      {button('A dialog', () => showRawDialog(app, layer))}
      {button('A sheet', () => showBottomSheet(app, layer))}
      {button('The store', openStore)}
    </>
  )
}

/** It belongs to the phone and lies above the app. */
function openStore() {
  // Built with plain DOM calls, since this layer takes finished elements and a style sheet as
  // text, not React content.
  const button = document.createElement('button')
  button.textContent = 'Close'
  const style = 'button { display: block; width: 100%; height: 33.3% }'
  const { close } = openVendorLayer('Store', style, [button], () => {})
  // `close` exists only once the layer is open, so the button gets its handler last.
  button.onclick = close
}

/**
 * As tall as a button of `Layers` and first on its page, so its 'Close' comes to lie where 'A
 * page' was tapped.
 */
function Cover() {
  const { close } = usePage()
  return (
    <button style={{ width: '100%', height: '33.3cqh' }} onClick={() => close()}>
      Close
    </button>
  )
}

/**
 * Both arguments are empty objects behind a cast: a toy page that reads a member of either gets
 * undefined, and the types will not warn.
 */
const app = createApp({} as Platform, {} as EnvironmentConfig)
// Awaited before anything is drawn, because the tests look for the hub's tabs by their English
// names.
await changeLocale(app.store, 'en')
// The locations are the app's own, but what they show is not: the licence location leads to
// `Layers`, and the one for editing the profile to `Cover`. The tab of `myPageLocation` stays
// blank.
bindPages(app, [
  page(workListLocation, Home),
  page(favoriteLocation, Library),
  page(myPageLocation, () => null),
  page(workDetailLocation, Work),
  page(searchLocation, Search),
  page(licenseLocation, Layers),
  page(editProfileLocation, Cover),
  page(purchaseCoinLocation, Payment),
])
go(app, workListLocation())
createRoot(document.getElementById('root')!).render(
  <AppProvider app={app}>
    <PageStack hub={HubPage} />
  </AppProvider>,
)
