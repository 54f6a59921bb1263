/*
 * Checks that confirmed changes last and failed ones vanish, against real SQLite files in a
 * temporary folder. Most tests drive the whole service as a viewer who spends a waiting ticket,
 * then ask why the episode is playable; one works on the tables directly. Power cuts, a disk that
 * refuses writes, failing calls and damaged files are each brought about on purpose, and reopening
 * the database shows what was really stored.
 */
import {
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  truncateSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import type { DatabaseSyncInstance } from '@photostructure/sqlite'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'

import { afterPowerCut } from '../../testing/afterPowerCut'
import { createTestViewer, type TestViewer } from '../../testing/serviceViewer'
import { createService } from '../service'
import { openData } from './data'

/**
 * Vitest moves `vi.mock` above the imports, so the list its factory uses has to be hoisted as
 * well.
 */
const connections = vi.hoisted((): DatabaseSyncInstance[] => [])
vi.mock(import('@photostructure/sqlite'), async (load) => {
  const sqlite = await load()
  // Behaves like the real class but notes each connection, so that a test can reach the one inside
  // a service. Only the file is passed on; options would be lost.
  class DatabaseSync extends sqlite.DatabaseSync {
    constructor(file: string) {
      super(file)
      connections.push(this)
    }
  }
  return { ...sqlite, DatabaseSync: DatabaseSync as unknown as typeof sqlite.DatabaseSync }
})

let folder: string
let database: string
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'dorv-'))
  // The `state` folder does not exist yet: opening the database has to create it.
  database = join(folder, 'state', 'service.sqlite')
})
afterEach(() => {
  vi.restoreAllMocks()
  rmSync(folder, { recursive: true })
})

const useTicket = '/v1/episodes/rainy-husband-1-e6/use-free-ticket'
/**
 * Undefined as long as the answer gives no reason, as before the ticket is used.
 */
const whyPlayable = async ({ send }: TestViewer) => {
  const { body } = await send('GET', '/v2/episodes/rainy-husband-1-e6/playback')
  return (body as { playabilityReason?: string }).playabilityReason
}

test('what was confirmed is there after a power cut, and the files let nobody in', async () => {
  const { refreshToken, send } = await createTestViewer(createService({ database }))
  expect((await send('POST', useTicket)).status).toBe(200)
  await send('PATCH', '/v1/users', { avatarId: 'fox', name: 'Rin the Second', sex: 4 })

  // The first service stays open: closing it would fold the log into the database, which a power
  // cut does not do.
  const next = createService({ database: afterPowerCut(database) })
  const viewer = await createTestViewer(next, { refreshToken })
  expect(await whyPlayable(viewer)).toBe('WAIT_FREE')
  expect((await viewer.send('GET', '/v1/users')).body).toMatchObject({ name: 'Rin the Second' })
  // Latin1 turns every byte into one character, so binary files can be searched for the token,
  // too.
  for (const file of readdirSync(join(folder, 'state')))
    expect(readFileSync(join(folder, 'state', file), 'latin1')).not.toContain(refreshToken)
})

test('while the disk takes nothing viewers look at their lists, and nothing is confirmed', async () => {
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {})
  const service = createService({ database })
  const viewer = await createTestViewer(service)
  const other = await createTestViewer(service)
  expect(await whyPlayable(viewer)).toBeUndefined()
  // A new file is first built through a connection of its own, so the service's lasting one is the
  // latest.
  const connection = connections.at(-1)!
  connection.exec('pragma query_only = on')
  for (const list of ['main-favorite-seasons', 'purchased-episode-history', 'news', 'modals'])
    expect((await other.send('GET', `/v1/${list}`)).status).toBe(200)
  // The second round shows that the first gave the tickets back in memory. Calls that share a
  // write must all fail with it.
  for (let attempt = 0; attempt < 2; attempt++) {
    const answers = await Promise.all([viewer, other].map(({ send }) => send('POST', useTicket)))
    expect(answers.map(({ status }) => status)).toEqual([500, 500])
  }
  expect(await whyPlayable(viewer)).toBeUndefined()
  expect(fault).toHaveBeenCalled()

  connection.exec('pragma query_only = off')
  expect((await viewer.send('POST', useTicket)).status).toBe(200)
  expect(await whyPlayable(viewer)).toBe('WAIT_FREE')
})

// `relying` reads 'new' from a call that then fails, so its own row 'three' must go, too.
test('a call that fails leaves nothing behind, nor does who relied on it', async () => {
  const data = openData(database)
  await data.during(async () => data.emails.set('one', 'old'))
  let fail = () => {}
  const failing = data.during(async () => {
    data.emails.set('one', 'new')
    data.emails.set('two', 'new')
    await new Promise<void>((resolve) => (fail = resolve))
    throw new Error('A fault')
  })
  // Runs at once up to its first `await`, so `fail` is already set and `other` exists by the time
  // it is read.
  const relying = data.during(async () => {
    data.emails.set('three', `not ${data.emails.get('one')}`)
    fail()
    await failing.catch(() => {})
    await other
  })
  // Starts after the failure and writes while `relying` is still under way. A write takes in the
  // rows of unfinished calls, so a leftover 'three' would reach the disk here.
  const other = failing.catch(() => data.during(async () => data.emails.set('four', 'new')))
  await expect(relying).rejects.toThrow('A fault')
  await other
  const all = () => data.emails.where(() => true)
  const expected = [
    ['one', 'old'],
    ['four', 'new'],
  ]
  expect(await data.during(async () => all())).toEqual(expected)
  data.close()
  const next = openData(database)
  expect(await next.during(async () => next.emails.where(() => true))).toEqual(expected)
})

function replaceInDatabase(text: string, other: string) {
  const before = readFileSync(database, 'latin1')
  expect(before).toContain(text)
  // Both texts are equally long, so the pages stay intact and only the JSON breaks.
  writeFileSync(database, before.replace(text, other), 'latin1')
}

test.each([
  ['was cut off', () => truncateSync(database, 20_000)],
  ['is empty', () => truncateSync(database, 0)],
  ['holds something else', () => writeFileSync(database, 'x'.repeat(20_000))],
  ['is missing', () => rmSync(database)],
  ['lost a letter', () => replaceInDatabase('"expiresAt"', '"expiresAt ')],
])('a database that %s is not taken for an empty one, and its copy serves', async (_, damage) => {
  const before = createService({ database })
  const { refreshToken, send } = await createTestViewer(before)
  await send('POST', useTicket)
  before.close()
  // A copy is made on opening, so the first one lacks the ticket. This second opening makes one
  // that has it.
  createService({ database }).close()
  damage()

  const copy = `${database}.copy`
  expect(() => createService({ database })).toThrow(`last good copy is ${copy}`)
  renameSync(copy, database)
  const viewer = await createTestViewer(createService({ database }), { refreshToken })
  expect(await whyPlayable(viewer)).toBe('WAIT_FREE')
})
