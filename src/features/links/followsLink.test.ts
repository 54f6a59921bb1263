/*
 * Checks where a link tapped in a web page ends up: in that page, at a place in the app, outside
 * it, or nowhere.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { topPage } from '../../navigation/stack'
import { followsLink } from './followsLink'

test.each([
  ['https://news.example/a', 'in the page'],
  ['com.kinso.dorv://workdetail?workid=moon-inn', '/workdetail/moon-inn'],
  ['https://link.dorv.example/workdetail?workid=moon-inn', '/workdetail/moon-inn'],
  ['mailto:help@dorv.example', 'outside'],
  ['intent://scan/#Intent;end', 'nowhere'],
])('a link to %s in a web page opens %s', async (url, place) => {
  const left: string[] = []
  // Stands in for the platform and records what would leave the app, which tells "outside" from
  // "nowhere".
  const applicationLinks = {
    launchLink: async () => null,
    onLink: () => () => {},
    open: async (address: string) => void left.push(address),
  }
  const { app } = createTestApp({ platform: { applicationLinks } })
  const follows = followsLink(app, url)
  // followsLink answers at once while the opening goes on asynchronously, so the page stack is
  // read only after this.
  await settle()
  const opened = topPage(app)?.location.text ?? (left.includes(url) ? 'outside' : 'nowhere')
  expect(follows ? 'in the page' : opened).toBe(place)
})
