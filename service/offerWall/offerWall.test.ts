/*
 * Takes the address of a campaign from the API and opens it with and without its signature. Only
 * the complete one may answer.
 */
import { expect, test } from 'vitest'

import { createTestViewer } from '../../testing/serviceViewer'
import { createService } from '../service'

test('an offer wall opens by its whole address, not by the id that others may learn', async () => {
  const service = createService()
  const { send } = await createTestViewer(service)
  const open = async (path: string, method = 'GET') =>
    (await service.fetch(new Request(new URL(path, 'http://localhost'), { method }))).status
  const { body: user } = await send('GET', '/v1/users')
  const { body } = await send('GET', '/v1/offer-wall/gf/campaigns')
  const [{ clickUrl: address }] = (body as { campaigns: [{ clickUrl: string }] }).campaigns
  const { id } = user as { id: string }
  const { pathname } = new URL(address)
  expect(pathname).toContain(id)

  expect(await open(pathname)).toBe(200)
  // Cuts from the first dot up to the next slash: "/offers/id.signature/x" becomes "/offers/id/x".
  // The second path of the loop puts a wrong signature in its place.
  const guessed = pathname.replace(/\.[^/]+/, '')
  for (const path of [guessed, guessed.replace(id, `${id}.x`)])
    for (const method of ['GET', 'POST']) expect(await open(path, method)).toBe(404)
  // None of the refused requests may have earned coins.
  expect((await send('GET', '/v2/coin-balance')).body).toMatchObject({ total_balance: 0 })
})
