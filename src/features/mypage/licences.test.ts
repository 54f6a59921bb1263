/*
 * Checks the order of `licencePackageRows`, its grouping of licences by package and its reading of
 * indents.
 */
import { expect, test } from 'vitest'

import { licencePackageRows } from './licences'

test('each package has all its licences; the first stays first and the others follow by name', () => {
  // Three spaces make indent 1 (3 / 3); the twenty below exceed 10 and make -1, the mark for
  // centred text.
  const mit = 'MIT License\n\n   Free for\n   everybody'
  const rows = licencePackageRows([
    { packages: ['toolkit', 'Beta'], text: mit },
    { packages: ['alpha', 'Beta'], text: `${' '.repeat(20)}Apache License` },
  ])
  expect(rows.map(({ packageName }) => packageName)).toEqual(['toolkit', 'alpha', 'Beta'])
  expect(rows[2]!.licences).toEqual([
    [
      { text: 'MIT License', indent: 0 },
      { text: 'Free for everybody', indent: 1 },
    ],
    [{ text: 'Apache License', indent: -1 }],
  ])
})
