/*
 * Creates a viewer, moves the service's clock ahead by whole days and checks which popups, in
 * which order, the modals route then returns; no client header or phone model plays a part.
 */
import { expect, test } from 'vitest'

import { createTestViewer } from '../../testing/serviceViewer'
import { createService } from '../service'

test.each([
  [0, ['popup-first-three-days']],
  [1, ['popup-fox-magistrate']],
  [9, ['popup-fox-magistrate', 'popup-winter-lineup']],
])('after %i days a viewer finds %j, on whatever phone', async (days, expected) => {
  const service = createService()
  const { send } = await createTestViewer(service)
  service.controls.clockAheadHours = days * 24
  const { body } = await send('GET', '/v1/modals')
  expect((body as { modals: { ID: string }[] }).modals.map(({ ID }) => ID)).toEqual(expected)
})
