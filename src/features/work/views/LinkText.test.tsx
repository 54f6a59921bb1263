// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../../../testing/testApp'
import { settle } from '../../../../testing/testClock'
import { AppProvider } from '../../../core/AppProvider'
import { LinkText } from './LinkText'
import { openTappedLink } from './openTappedLink'

// Without this the link of one row would remain for the next, and getByRole throws when it finds
// two.
afterEach(cleanup)

// In each row Japanese characters or full-width marks touch the address and must not become part
// of it. The scheme missing in the last two rows is added after LinkText has passed on the bare
// text.
test.each([
  ['衣装：https://noren.example/wear。', 'https://noren.example/wear'],
  ['宣伝はwww.noren.example/@norenまで', 'https://www.noren.example/@noren'],
  ['連絡先 press@noren.example（平日）', 'mailto:press@noren.example'],
])('the link in "%s" opens %s', async (text, address) => {
  // The fake platform writes down what it is asked to open.
  const opened: string[] = []
  const applicationLinks = {
    launchLink: async () => null,
    onLink: () => () => {},
    open: async (link: string) => void opened.push(link),
  }
  const { app } = createTestApp({ platform: { applicationLinks } })
  render(
    <AppProvider app={app}>
      <LinkText text={text} onLinkTap={(link) => openTappedLink(app, link)} />
    </AppProvider>,
  )
  fireEvent.click(screen.getByRole('link'))
  // The click does not wait for promises, so pending work has to finish before the list is read.
  await settle()
  expect(opened).toEqual([address])
})
