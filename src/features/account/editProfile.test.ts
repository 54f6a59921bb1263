/*
 * Drives the profile editor against a test back end. The first test follows the name check through
 * overlapping and failing requests up to a save, then lets a second viewer be refused two names.
 * The table fixes when saving is allowed, by country and by what was changed. Both work on an
 * editor that belongs to a page on the stack, change it and read its atoms from the app's store.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { createViewer, signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { currentUserAtom } from '../../core/currentUser'
import { editProfileLocation } from '../../navigation/routes'
import { push, topPage } from '../../navigation/stack'
import type { Page } from '../../navigation/usePage'
import { profileEditor } from './editProfile'

/** The editor of a freshly opened page. */
function openEditor(app: App) {
  // The push is not awaited, since `topPage` needs the new page at once.
  void push(app, editProfileLocation())
  const { id, location, result } = topPage(app)!
  return profileEditor.of(app, { id, location, closed: result } as Page)!
}

const birthday = { year: 1990, month: 5, day: 7 }

test('a save waits for the check of the name, and late answers say nothing about a newer one', async () => {
  const { app, service, controls } = await createViewer()
  const editor = openEditor(app)
  const { store } = app
  editor.change({ birthday, name: 'the official' })
  // Left unawaited so that the name changes while the answer is under way: `ask` compares the name
  // it asked about with the current one and drops the answer.
  const late = editor.checkName()
  editor.change({ name: 'Rin' })
  await late
  expect(store.get(editor.nameFaultAtom)).toBeUndefined()
  // Two failures are needed: one for `checkName`, and one for `save`, which asks again as long as
  // the fault is 'unchecked'.
  controls.fail({ at: '/v1/users/check-name/*', answer: 'cut', times: 2 })
  await editor.checkName()
  expect(store.get(editor.nameFaultAtom)).toBe('unchecked')
  expect(await editor.save()).toBe(false)
  const checking = editor.checkName()
  expect(await editor.save()).toBe(true)
  await checking
  expect(store.get(currentUserAtom)).toMatchObject({ name: 'Rin', birthday: expect.any(String) })

  const { app: other } = createTestApp({ service })
  await signUp(other)
  const taken = openEditor(other)
  // Full-width letters count as the same name as the 'Rin' that the first viewer has just saved.
  taken.change({ birthday, name: 'ＲＩＮ' })
  expect(await taken.save()).toBe(false)
  expect(other.store.get(taken.nameFaultAtom)).toBe('taken')
  taken.change({ name: 'the official' })
  // Nobody called `checkName` for this name, so `save` has to ask by itself.
  expect(await taken.save()).toBe(false)
  expect(other.store.get(taken.nameFaultAtom)).toBe('forbidden')
  expect(other.store.get(currentUserAtom)?.name).toBe('Mika')
})

// In the last row the gender and the name are those the viewer already has, so there is nothing to
// save.
test.each([
  ['JP', { name: 'Rin', birthday }, true],
  ['JP', { name: 'Rin' }, false],
  ['JP', { name: '', birthday }, false],
  ['JP', { name: 'Rin', birthday: { ...birthday, year: 2015 } }, false],
  ['JP', { birthday, gender: 'noSet' }, false],
  ['KR', { name: 'Rin' }, true],
  ['KR', { name: 'Mika', gender: 'male' }, false],
] as const)('in %s with %j: may be saved: %s', async (country, change, expected) => {
  const { app } = await createViewer()
  // Must come before the editor is opened, because the editor reads the country once, when it is
  // created.
  await (await app.preferences()).set('countryCode', country)
  const editor = openEditor(app)
  // Until the country has been read the editor asks for a birthday, and the Korean row without one
  // would fail.
  await settle()
  editor.change(change)
  expect(app.store.get(editor.canSaveAtom)).toBe(expected)
})
