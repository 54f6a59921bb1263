/*
 * Checks what the plan cards and the note beside the viewer's own plan say for different viewers.
 * Packages built by hand go through plansOf, and a store customer built by held goes through
 * activeSubscriptionData; planCardState and currentPlanNote then get the results. One table covers
 * strangers, gifts, renewals, failed payments and changed plans. Two further tests cover a product
 * that no plan knows and the rounding of the monthly saving.
 */
import { expect, test } from 'vitest'

import { en } from '../../i18n/en'
import { readTable } from '../../i18n/texts'
import type { ActiveSubscriptionData } from '../../models/subscription'
import type { StoreCustomer, StoreEntitlement, StoreOffering } from '../../platform/store'
import { activeSubscriptionData } from './activeSubscription'
import { planCardState } from './planCardState'
import { plansOf } from './plans'
import { currentPlanNote } from './planTexts'

const currencyCode = 'JPY'
/**
 * Written with full-width digits, while the cards expect ¥380: the price has to be normalized on
 * the way.
 */
const firstWeek = { priceText: '￥３８０', priceMicros: 380_000_000, currencyCode }

function packageOf(
  id: string,
  type: string,
  price: number,
  firstPrices: (typeof firstWeek)[] = [],
) {
  const product = { id, name: id, price, priceText: `￥${price}`, currencyCode } as const
  const offers = firstPrices.map((introPhase, index) => ({
    id: `${id}:${index}`,
    isBasePlan: false,
    introPhase,
  }))
  // The base plan has no first phase, so a product without firstPrices falls back to it and shows
  // no first price.
  const options = [{ id, isBasePlan: true }, ...offers]
  return { id: type.toLowerCase(), type, product: { ...product, period: 'P', options } }
}

/**
 * The metadata ties store ids such as apple.w and google.w to a plan, so a held product needn't be
 * the id of a package on sale.
 */
const offering = (...packages: StoreOffering['packages']): StoreOffering => ({
  id: 'premium',
  metadata: {
    packages: {
      a: { package_id: 'weekly', apple_product_id: 'apple.w', google_product_id: 'google.w' },
      b: { package_id: 'monthly', apple_product_id: ' ', google_product_id: 'google.m' },
    },
  },
  packages,
})

const premium = offering(
  packageOf('w', 'WEEKLY', 780, [firstWeek]),
  packageOf('m', 'MONTHLY', 1980),
  packageOf('y', 'ANNUAL', 9800),
)

/** What the store tells of a viewer with these products, bought in this order. */
function held(
  products: string[],
  store = 'playStore',
  plan: { end?: string; willRenew?: boolean; billingIssueAt?: string } = {},
): ActiveSubscriptionData {
  // The entitlement keeps this end in all rows, while plan.end moves only the products' own end.
  // That is how a plan can run out before a gift or outlast it.
  const expiresAt = '2026-06-30T15:00:00+09:00'
  const ofEach = <T>(value: T) => Object.fromEntries(products.map((id) => [id, value]))
  const entitlement: StoreEntitlement = {
    id: 'premium',
    isActive: true,
    productId: products[0] ?? 'gift',
    store,
    firstPurchasedAt: '2026-06-01T00:00:00Z',
    purchasedAt: '2026-06-01T00:00:00Z',
    expiresAt,
  }
  // Purchase days follow the order of products: google.w on 1 June, m on 2 June. The monthly plan
  // then counts as the current one, though the entitlement names google.w. The day has one digit
  // after the zero, so pass nine products at most.
  const customer: StoreCustomer = {
    entitlements: { premium: entitlement },
    activeSubscriptions: products,
    purchasedAt: Object.fromEntries(products.map((id, day) => [id, `2026-06-0${day + 1}`])),
    expiresAt: ofEach(plan.end ?? expiresAt),
    willRenew: ofEach(plan.willRenew ?? true),
    billingIssueAt: ofEach(plan.billingIssueAt ?? null),
  }
  return activeSubscriptionData(customer, entitlement, [premium])
}

const [free, change] = [
  { kind: 'available', isChange: false },
  { kind: 'available', isChange: true },
]
const current = { kind: 'current' }
const offer = { ...free, firstPrice: '¥380' }
/**
 * Four weeks at 780 cost 3120; a month at 1980 saves 1140 of that, 36.5 percent, rounded to 37.
 */
const saving = { ...free, discountPercent: 37 }

// Cards stand in the order of premium: weekly, monthly, annual. A subscriber sees no first price,
// and the weekly card carries no saving either. The first two viewers have no paid plan, which
// currentPlanNote requires, so their rows leave the note out.
test.each<[who: string, data: ActiveSubscriptionData | null, cards: object[], note?: string]>([
  ['a stranger', null, [offer, saving, free]],
  ['a viewer with a gift', held([], 'promotional'), [offer, saving, free]],
  [
    'a weekly subscriber',
    held(['w']),
    [current, { ...change, discountPercent: 37 }, change],
    'Renewal date: 2026/06/30',
  ],
  [
    'a weekly subscriber who has ended the plan',
    held(['w'], 'playStore', { willRenew: false }),
    [current, { ...change, discountPercent: 37 }, change],
    'Valid until: 2026/06/30',
  ],
  [
    'a subscriber of the other store, which renews a day later',
    held(['apple.w'], 'appStore'),
    [current, { ...change, discountPercent: 37 }, change],
    'Renewal date: 2026/07/01',
  ],
  [
    'a subscriber who has changed to the monthly plan',
    held(['google.w', 'm']),
    [change, current, change],
    'Renewal date: 2026/06/30',
  ],
  [
    'a weekly subscriber whose payment failed',
    held(['w'], 'playStore', { billingIssueAt: '2026-06-27' }),
    [current, { ...change, discountPercent: 37 }, change],
    'Valid until: 2026/06/30',
  ],
  [
    'a subscriber with a gift',
    held(['y'], 'promotional'),
    [change, { ...change, discountPercent: 37 }, current],
    'Renewal date: Shown after the access pass expires',
  ],
  [
    'a subscriber who pays again before the gift ends',
    held(['y'], 'promotional', { end: '2026-06-08T15:00:00+09:00' }),
    [change, { ...change, discountPercent: 37 }, current],
    'Renewal date: 2026/06/08',
  ],
  [
    'a subscriber whose ended plan runs out before the gift',
    held(['y'], 'promotional', { end: '2026-06-08T15:00:00+09:00', willRenew: false }),
    [change, { ...change, discountPercent: 37 }, current],
    'Valid until: 2026/06/08',
  ],
  [
    'a subscriber whose ended plan outlasts the gift',
    held(['y'], 'promotional', { end: '2026-07-08T15:00:00+09:00', willRenew: false }),
    [change, { ...change, discountPercent: 37 }, current],
    'Valid until: 2026/07/08',
  ],
])('what the plans are to %s', (_, data, cards, note) => {
  const states = plansOf(premium).map((plan) => planCardState(plan, data))
  // toEqual ignores properties that are undefined, so free also matches a state whose firstPrice
  // and discountPercent are present but undefined.
  expect(states).toEqual(cards)
  if (note) expect(currentPlanNote(readTable(en), data!)).toBe(note)
})

test('a subscriber whose plan is not on sale any more is not taken for a stranger', () => {
  // The error comes from building the viewer's data, before any card is asked for, so held itself
  // has to run inside the callback.
  expect(() => held(['old'])).toThrow('No plan has the product old')
})

// 500 a week makes 2000: 1500 saves 25 percent, 2000 saves nothing and 2500 costs more, so the
// last two give undefined. A free week divides by zero and yields minus infinity, which isn't
// above zero either.
test.each([
  [780, 1980, 37],
  [500, 1500, 25],
  [500, 2000, undefined],
  [500, 2500, undefined],
  [0, 1980, undefined],
])('weeks at %i and a month at %i save %s percent', (week, month, percent) => {
  const [, monthly] = plansOf(
    offering(packageOf('w', 'WEEKLY', week), packageOf('m', 'MONTHLY', month)),
  )
  expect(monthly!.discountPercent).toBe(percent)
})
