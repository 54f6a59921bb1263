// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { Pressable } from './Pressable'

afterEach(cleanup)

test.each([
  { repeatable: true, chosen: ['2', '1', '3'] },
  // A choice that closes its panel waits for a key of its own.
  { repeatable: false, chosen: [] },
])('arrow keys go round radio buttons, and choose where that does no more: %o', (list) => {
  const choose = vi.fn<(name: string) => void>()
  render(
    <AppProvider app={createTestApp().app}>
      <div role="radiogroup">
        {['1', '2', '3'].map((name) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={false}
            repeatable={list.repeatable}
            onPressed={() => choose(name)}
          >
            {name}
          </Pressable>
        ))}
      </div>
    </AppProvider>,
  )
  // The handler counts from the radio that received the key, so one of them needs the focus before
  // the first arrow.
  screen.getByText('1').focus()
  // From index 0, ArrowDown reaches 1 and ArrowLeft goes back to 0. ArrowUp then gives -1 % 3 =
  // -1, which `at` reads as the last radio, '3'. The focused element is looked up anew for each
  // key.
  for (const key of ['ArrowDown', 'ArrowLeft', 'ArrowUp'])
    fireEvent.keyDown(document.activeElement!, { key })
  // Holds for both rows: the focus moves even where nothing is chosen.
  expect(document.activeElement!.textContent).toBe('3')
  expect(choose.mock.calls.flat()).toEqual(list.chosen)
})
