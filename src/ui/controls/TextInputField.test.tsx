// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { TextInputField } from './TextInputField'

afterEach(cleanup)

test('Japanese may be longer while it is composed, not afterwards', () => {
  const onEditingDone = vi.fn<(text: string) => void>()
  render(
    <AppProvider app={createTestApp().app}>
      <TextInputField label="Name" maxLength={3} onEditingDone={onEditingDone} />
    </AppProvider>,
  )
  const field = screen.getByRole<HTMLInputElement>('textbox')
  const type = (value: string, isComposing: boolean) =>
    fireEvent.input(field, { target: { value }, isComposing })

  type('abcd', false)
  expect(field.value).toBe('abc')
  // With `isComposing` set, the field skips `limitCharacters`, so all five characters stay
  // although `maxLength` is 3.
  type('さくらんぼ', true)
  expect(field.value).toBe('さくらんぼ')
  // Ending the composition cuts the text from five characters to the first three, before the field
  // is left.
  fireEvent.compositionEnd(field)
  expect(field.value).toBe('さくら')
  fireEvent.blur(field)
  // Comparing the whole list of calls also shows that typing and composing never reported; only
  // the blur did, once.
  expect(onEditingDone.mock.calls).toEqual([['さくら']])
})
