// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { PageStack } from '../../navigation/PageStack'
import { workListLocation } from '../../navigation/routes'
import { go, goBack, stackAtom } from '../../navigation/stack'
// Ahead of its first use, which would wait for it.
import './AppDialog'
import type { AppDialogOptions } from './AppDialog'
import { showAppDialog } from './showAppDialog'

afterEach(cleanup)

/**
 * Opens a dialog over the work list. Both lie in the same stack, so a length above 1 means that
 * the dialog is still open, and 1 that just the page is left.
 */
async function openDialog(options: Partial<AppDialogOptions>) {
  const { app } = createTestApp()
  go(app, workListLocation())
  render(
    <AppProvider app={app}>
      <PageStack />
    </AppProvider>,
  )
  // Assigned inside the callback of `act`, which the compiler can't follow; hence the `!`.
  let choice!: ReturnType<typeof showAppDialog>
  act(() => {
    choice = showAppDialog(app, { title: 'Buy it?', primaryLabel: 'Buy', ...options })
  })
  // `showAppDialog` draws through `lazyView`, so the dialog appears only after a promise has
  // settled, even though its module is already loaded.
  await screen.findByRole('dialog')
  return { app, choice, isOpen: () => app.store.get(stackAtom).length > 1 }
}

test.each([
  [true, false],
  [false, true],
])(
  'closing before the main action: %s; the dialog is open during it: %s',
  async (closeBeforePrimary, openDuring) => {
    const seen: boolean[] = []
    const dialog = await openDialog({
      closeBeforePrimary,
      onPrimary: () => {
        seen.push(dialog.isOpen())
        // Never settles: the choice below must resolve, and the dialog close, without waiting for
        // the work of the main action.
        return new Promise(() => {})
      },
    })
    fireEvent.click(screen.getByRole('button', { name: 'Buy' }))
    await expect(dialog.choice).resolves.toBe('primary')
    expect(seen).toEqual([openDuring])
    expect(dialog.isOpen()).toBe(false)
  },
)

test('a dialog that must be answered is left by its buttons only', async () => {
  const { app, choice, isOpen } = await openDialog({
    secondaryLabel: 'Cancel',
    allowBackDismiss: false,
    dismissOnBarrierTap: false,
  })
  act(() => goBack(app))
  const dialog = screen.getByRole('dialog')
  fireEvent.keyDown(dialog, { key: 'Escape' })
  expect(isOpen()).toBe(true)
  // `fireEvent` returns false when a handler prevented the default, here the move of the focus out
  // of the dialog by a press beside it.
  const leavesFocus = fireEvent.mouseDown(dialog.parentElement!)
  expect(leavesFocus).toBe(false)
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }))
  await expect(choice).resolves.toBe('secondary')
})
