/*
 * Checks `parseDeepLink` against one fixed set of hosts. One table pairs links with the
 * destinations they must give, another lists links that must give null, and the last test repeats
 * two good links with the `host` of every URL blanked.
 */
import { expect, onTestFinished, test, vi } from 'vitest'

import { parseDeepLink } from './deepLinkDestination'

const hosts = {
  packageName: 'com.kinso.dorv',
  linkDomain: 'link.dorv.example',
  identityReturnDomain: 'verify.dorv.example',
  landingPageOrigin: 'https://www.dorv.example',
}
const app = 'com.kinso.dorv://'
const web = 'https://link.dorv.example/'
/**
 * Lacks `enc_data` and is refused as it stands. Tests append the parameter; an empty value will
 * do, as only its presence is checked.
 */
const identity = 'nice://verify.dorv.example?workid=1&token_version_id=t&integrity_value=i'

test.each([
  [`${app}workdetail?workid=12&season_id=3`, { kind: 'workDetail', workId: '12', seasonId: '3' }],
  [`${web}workdetail?workid=12`, { kind: 'workDetail', workId: '12', seasonId: undefined }],
  [`${web}workdetail/more?workid=a%2Fb`, { kind: 'workDetail', workId: 'a/b' }],
  [`${web}ranking?genre=romance`, { kind: 'ranking', genre: 'romance', period: '' }],
  [
    `${app}event-page?path=summer/2026`,
    { kind: 'eventPage', url: 'https://www.dorv.example/event/summer/2026' },
  ],
  [`${app}daily_bonus?source=live_activity`, { kind: 'dailyBonus', fromLiveActivity: true }],
  [`${web}daily_bonus`, { kind: 'dailyBonus', fromLiveActivity: false }],
  [`${app}free-promo?free_promo_id=5`, { kind: 'freePromo', freePromoId: '5' }],
  [
    `${app}coin_sale?billing_item_id=abc&close_tap=TRUE`,
    { kind: 'coinSale', billingItemId: 'abc', closeTap: false },
  ],
  [`${app}coin_sale?close_tap=true`, { kind: 'coinSale', billingItemId: '', closeTap: true }],
  [
    `${app}subscriptions?premiumAppealDialogType=seasonCompleted`,
    { kind: 'subscriptions', dialogType: 'seasonCompleted' },
  ],
  [`${app}subscriptions?premiumAppealDialogType=other`, { kind: 'subscriptions' }],
  [
    `${identity}&enc_data=`,
    {
      kind: 'identityVerificationResult',
      workId: '1',
      tokenVersionId: 't',
      integrityValue: 'i',
      encData: '',
    },
  ],
])('%s', (link, destination) => {
  // `toEqual` ignores properties that are undefined, so a row may leave out an absent `seasonId`.
  expect(parseDeepLink(link, hosts)).toEqual(destination)
})

// The event paths are decoded once by the query. `..%252f..%252faccount` becomes
// `..%2f..%2faccount`, which stays under `/event/` and is stopped only by the pattern for two
// dots. `.%0A./account` escapes that pattern through its line break, but parsing drops the break
// and yields `/account`, outside `/event/`.
test.each([
  `${app}workdetail?workid=`,
  `${app}workdetail?workid=..`,
  `${app}free-promo?free_promo_id=.`,
  `${app}event-page`,
  `${app}event-page?path=summer/%252e%252e/../../account`,
  `${app}event-page?path=..%252f..%252faccount`,
  `${app}event-page?path=.%0A./account`,
  `${app}WorkDetail?workid=1`,
  `${app}constructor`,
  web,
  'https://www.dorv.example/workdetail?workid=1',
  'http://link.dorv.example/workdetail?workid=1',
  identity,
  'nice://link.dorv.example?workid=1&token_version_id=t&integrity_value=i&enc_data=e',
  'no link',
])('%s leads nowhere', (link) => {
  expect(parseDeepLink(link, hosts)).toBeNull()
})

test('a browser that finds no host in other schemes opens their links all the same', () => {
  const host = vi.spyOn(URL.prototype, 'host', 'get').mockReturnValue('')
  // The getter sits on the shared prototype, so it has to be restored even when an expectation
  // fails.
  onTestFinished(() => host.mockRestore())
  expect(parseDeepLink(`${app}ranking`, hosts)).toMatchObject({ kind: 'ranking' })
  expect(parseDeepLink(`${identity}&enc_data=e`, hosts)).toMatchObject({ workId: '1' })
})
