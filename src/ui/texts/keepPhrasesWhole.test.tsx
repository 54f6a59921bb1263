// @vitest-environment happy-dom
import { render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'

import { keepPhrasesWhole } from './keepPhrasesWhole'

test('where the browser finds no phrases, texts are marked as they come and change, if their style asks for it', async () => {
  // With support reported, `keepPhrasesWhole` would return before it observes anything.
  vi.stubGlobal('CSS', { supports: () => false })
  keepPhrasesWhole()
  // Marking depends on this computed style, so the last paragraph, which lacks it, stays unmarked.
  const whole = { wordBreak: 'keep-all' } as const
  // Being inline lets the link see `場合は、` before it, which allows a break ahead of `復元`.
  const wholeInLine = { ...whole, display: 'inline' }
  const view = (hours: number) => (
    <>
      <p style={whole}>{`残り${hours}時間`}</p>
      <p style={whole}>
        場合は、
        <a href="/" style={wholeInLine}>
          復元
        </a>
        から
      </p>
      <p>{`残り${hours}時間`}</p>
    </>
  )
  const { container, rerender } = render(view(72))
  const seen = () => container.textContent.replaceAll('\u200B', '|')
  // The observer reports changes asynchronously, so the marks have to be awaited.
  await vi.waitFor(() => expect(seen()).toBe('残り|72時間場合は、|復元から残り72時間'))
  rerender(view(3))
  await vi.waitFor(() => expect(seen()).toBe('残り|3時間場合は、|復元から残り3時間'))
})
