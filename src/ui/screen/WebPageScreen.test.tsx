// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { bindPages, page } from '../../navigation/pages'
import { PageStack } from '../../navigation/PageStack'
import { route } from '../../navigation/route'
import { go, goBack, push, stackAtom } from '../../navigation/stack'
import type { WebPage, WebViewOptions } from '../../platform/webView'
import { WebPageScreen } from './WebPageScreen'

afterEach(cleanup)

const home = route({ path: '/home' })
const web = route({ path: '/web' })
const other = route({ path: '/other' })

/**
 * Shows the screen on top of a home page, with a stubbed web view that loads nothing: requests
 * land in `loaded`, while `history` lets a test set how many steps back the web page has and
 * counts its closings. `frame` is filled when the screen's effect opens the web view, so it can be
 * read only after the render below.
 */
async function openPage(url: string) {
  const loaded: Parameters<WebPage['load']>[] = []
  const history = { steps: 0, closed: 0 }
  let frame!: WebViewOptions
  const { app, clock } = createTestApp({
    platform: {
      webView: {
        open(options) {
          frame = options
          return {
            load: async (...request) => void loaded.push(request),
            loadHtml: () => {},
            loadSender: () => {},
            canGoBack: () => history.steps > 0,
            goBack: () => void (history.steps -= 1),
            reload: () => {},
            run: () => {},
            close: () => void (history.closed += 1),
          }
        },
      },
    },
  })
  const headers = async () => [['jwt', 'secret']] as const
  const messages: string[] = []
  const onMessage = (text: string) => void messages.push(text)
  bindPages(app, [
    page(home, () => null),
    page(other, () => null),
    page(web, () => <WebPageScreen url={url} headers={headers} onMessage={onMessage} />),
  ])
  go(app, home())
  void push(app, web())
  await act(async () => {
    render(
      <AppProvider app={app}>
        <PageStack />
      </AppProvider>,
    )
    await clock.advance(0)
  })
  const pages = () => app.store.get(stackAtom).map(({ name }) => name)
  return { app, clock, loaded, history, pages, frame, messages }
}

// Origins are compared whole, so a host that merely begins with the front end's name gets no
// headers. The screen then passes undefined as the second argument.
test.each([
  ['http://dorv.test/faq', [['jwt', 'secret']]],
  ['http://dorv.test.evil.example/faq', undefined],
  ['https://help.example/faq', undefined],
])('%s is asked for with the headers %j', async (url, headers) => {
  const { loaded } = await openPage(url)
  expect(loaded).toEqual([[url, headers]])
})

test('only the front end of the service is listened to, whatever page is shown', async () => {
  const { frame, messages } = await openPage('https://help.example/')
  await act(async () => {
    frame.onMessage?.('/works/1', 'https://help.example')
    frame.onMessage?.('/works/2', 'http://dorv.test')
    // An opaque origin, such as that of a sandboxed frame, is written as the string 'null' and
    // matches no front end.
    frame.onMessage?.('/works/3', 'null')
  })
  expect(messages).toEqual(['/works/2'])
})

test('Back walks through the web page before it closes the screen', async () => {
  const { app, clock, frame, history, pages } = await openPage('https://help.example/')
  act(() => frame.onPageFinished?.({ title: 'Help' }))
  expect(screen.getByRole('heading', { name: 'Help' })).toBeTruthy()

  // With one step to take, Back goes to the web page's own history: the stub counts down to 0 and
  // the stack keeps both pages.
  history.steps = 1
  act(() => goBack(app))
  expect(pages()).toEqual(['/home', '/web'])

  // Covered and uncovered, it is still the same web page.
  const afterSlide = async (navigate: () => void) => {
    act(navigate)
    await act(() => clock.advance(1000))
  }
  await afterSlide(() => void push(app, other()))
  await afterSlide(() => goBack(app))
  // The 0 steps come from the first Back; the second only took `/other` off the stack. The 0
  // closings show that being covered doesn't close the web view.
  expect(history).toEqual({ steps: 0, closed: 0 })

  // No steps are left, so this Back closes the screen, and its removal closes the web view once.
  await afterSlide(() => goBack(app))
  expect(pages()).toEqual(['/home'])
  expect(history.closed).toBe(1)
})
