/*
 * Signs up a viewer in each country, reads the home in both variants while gathering content types
 * and picture addresses, then checks that every known type turned up and every picture is served.
 */
import { expect, test } from 'vitest'

import { allContents, readHome } from '../../../testing/readHome'
import { createTestApp } from '../../../testing/testApp'
import { signUp, watchEpisode } from '../../../testing/viewer'

test.each(['JP', 'KR', 'US', 'TW', 'FR'])(
  'in %s the client can read every section of every tab, and finds its pictures',
  async (country) => {
    const { app, service } = createTestApp({ country })
    await (await app.preferences()).set('countryCode', country)
    await signUp(app)
    // Something has to be watched first, since the row of watched episodes must not be empty
    // either.
    await watchEpisode(app, 'moon-inn-1-e1', 5)

    const contents = new Set<string>()
    const files = new Set<string>()
    for (const variant of ['A', 'B'] as const)
      for await (const { tab, topic, items } of readHome(app, variant)) {
        expect(items, `${tab.id}: ${topic.topicId}`).not.toHaveLength(0)
        contents.add(topic.topicContentType)
        // Searching the serialised text finds addresses at any depth, and the set requests each
        // only once.
        for (const [url] of JSON.stringify([topic, items]).matchAll(/http:[^"]+/g)) files.add(url)
      }

    expect([...contents].toSorted()).toEqual(allContents)
    for (const url of files)
      expect((await service.fetch(new Request(url, { method: 'HEAD' }))).status, url).toBe(200)
  },
)
