// @vitest-environment happy-dom
import { render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'

import { keepPhrasesWhole } from './keepPhrasesWhole'

test('where the browser finds no phrases, texts are marked as they come and change, if their style asks for it', async () => {
  vi.stubGlobal('CSS', { supports: () => false })
  keepPhrasesWhole()
  const view = (hours: number) => (
    <>
      <p style={{ wordBreak: 'keep-all' }}>残り{hours}時間で無料</p>
      <p style={{ wordBreak: 'keep-all' }}>{`あと${hours}時間`}</p>
      <p>{`残り${hours}時間`}</p>
    </>
  )
  const { container, rerender } = render(view(72))
  const seen = () =>
    [...container.children].map(({ textContent }) => textContent.replaceAll('\u200B', '|'))
  await vi.waitFor(() => expect(seen()).toEqual(['残り72時間で|無料', 'あと|72時間', '残り72時間']))
  rerender(view(3))
  await vi.waitFor(() => expect(seen()).toEqual(['残り3時間で|無料', 'あと|3時間', '残り3時間']))
})
