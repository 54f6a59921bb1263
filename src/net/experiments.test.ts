import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { userLocationAtom } from '../core/country'
import { currentUserAtom } from '../core/currentUser'
import type { UserModel } from '../models/user'
import type { ExperimentGroup, Experiments } from '../platform/experiments'
import { experimentAssignments, experimentVariant } from './experiments'

/** A viewer in a country, and what the service says of them. */
function assigned(countryCode: string | undefined, service: Partial<Experiments>) {
  // An empty group name counts as not assigned, so experiments that a test leaves alone report no
  // exposure.
  const none: ExperimentGroup = { name: '', parameters: {} }
  const made = createTestApp({
    platform: {
      experiments: {
        start: vi.fn(async () => {}),
        updateUser: vi.fn(async () => {}),
        gate: () => true,
        group: () => none,
        flush: async () => {},
        ...service,
      },
    },
  })
  // Only the id is filled in; the cast hides that the other fields of the user are undefined.
  const signIn = (id: string) => made.app.store.set(currentUserAtom, { id } as UserModel)
  made.app.store.set(userLocationAtom, { done: true, countryCode })
  return { ...made, signIn }
}

test.each<[string, ExperimentGroup | null, object]>([
  [
    'group and parameter agree',
    { name: 'B', parameters: { variant: 'B' } },
    { kind: 'assigned', variant: 'B', value: 'newSettings' },
  ],
  ['they disagree', { name: 'B', parameters: { variant: 'A' } }, { kind: 'unknown' }],
  ['the variant is not known', { name: 'C', parameters: { variant: 'C' } }, { kind: 'unknown' }],
  ['no group', { name: '', parameters: { variant: 'A' } }, { kind: 'notAssigned' }],
  ['no parameters', { name: 'A', parameters: {} }, { kind: 'notAssigned' }],
  ['the service has no values', null, { kind: 'unknown' }],
])('an experiment: %s', async (_, group, expected) => {
  // Every experiment gets this group, but only `episodePricing` is read, whose parameter is called
  // `variant`. It knows A and B, so C stays unknown although group and parameter agree.
  const { app, signIn } = assigned('JP', { group: () => group })
  signIn('me')
  expect((await experimentAssignments(app)).episodePricing).toEqual(expected)
})

test.each<[string | undefined, boolean | null, string]>([
  ['JP', true, 'improvementProgram'],
  ['JP', false, 'baseline'],
  ['JP', null, 'unknown'],
  ['KR', true, 'notAssigned'],
  [undefined, true, 'unknown'],
])('the gate in %s, open: %s', async (country, open, expected) => {
  // The gate counts only in JP: KR becomes OTHER and is not assigned even when the gate is open,
  // and a missing country leaves the region unknown.
  const { app, signIn } = assigned(country, { gate: () => open })
  signIn('me')
  const { ltvImprovementEligible: gate } = await experimentAssignments(app)
  expect(gate.kind === 'assigned' ? gate.value : gate.kind).toBe(expected)
})

test('assignments follow the viewer, and each exposure is told once', async () => {
  const { app, service, signIn } = assigned('KR', {
    group: (name) =>
      name === 'topics_content' ? { name: 'A', parameters: { content: 'A' } } : null,
  })
  const { start, updateUser } = app.platform.experiments
  // Nobody is signed in yet, so the answer comes without a start of the service.
  expect((await experimentAssignments(app)).topicsContent).toEqual({ kind: 'notAssigned' })
  expect(start).not.toHaveBeenCalled()

  // The return to the first viewer asks for the groups again, but their exposure is already noted,
  // so two uploads remain from three sign-ins.
  for (const id of ['one', 'two', 'one']) {
    signIn(id)
    expect((await experimentAssignments(app)).topicsContent.kind).toBe('assigned')
  }
  expect(start).toHaveBeenCalledTimes(1)
  expect(updateUser).toHaveBeenLastCalledWith({ userId: 'one', custom: { access_region: 'OTHER' } })
  await settle()
  // The lengths must match too, so a repeated exposure would fail here.
  expect(service.controls.uploads.filter(({ channel }) => channel === 'analytics')).toMatchObject([
    { userId: 'one', items: { experiment_key: 'topics_content', variant: 'A' } },
    { userId: 'two' },
  ])
})

test.each<[string, () => Promise<void>]>([
  ['fails', () => Promise.reject(new Error('down'))],
  ['never answers', () => new Promise(() => {})],
])('a service that %s costs a call nothing but its variant', async (_, start) => {
  const { app, clock, signIn } = assigned('JP', { start })
  signIn('me')
  // Not awaited yet: with a service that never answers, it settles only once the clock has moved
  // on.
  const variant = experimentVariant(app, 'episodePricing')
  // As long as the time limit that `resolve` sets for the service.
  await clock.advance(5_000)
  expect(await variant).toBe('A')
  // Nothing loads anew while viewer and region stay the same, so the failure is still there, and
  // this function passes it on where `experimentVariant` falls back to A.
  await expect(experimentAssignments(app)).rejects.toThrow()
})
