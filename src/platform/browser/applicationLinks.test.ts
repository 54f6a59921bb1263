// @vitest-environment happy-dom
import { expect, test } from 'vitest'

import { browserApplicationLinks } from './applicationLinks'

// Path and query move to the link domain and the fragment is dropped; the bare root is no link.
test.each([
  ['/ranking?genre=romance', 'https://link.dorv.example/ranking?genre=romance'],
  ['/?campaign=spring#top', 'https://link.dorv.example/?campaign=spring'],
  ['/', null],
])('the opened address %s counts as a link once and leaves the address bar', async (path, link) => {
  // Has to come first: the address is read when the links are created.
  history.replaceState(null, '', new URL(path, location.origin))
  const links = browserApplicationLinks('link.dorv.example')
  expect(location.href).toBe(`${location.origin}/`)
  expect(await links.launchLink()).toBe(link)
  expect(await links.launchLink()).toBeNull()
})
