/*
 * Answers the phone's store calls and serves the store account's page. On the phone's routes
 * `shopper` turns the token and the account header into a userId and a buyer, and the purchase,
 * customer and restore functions work with that pair on the shared data. The page's routes know
 * just the buyer, which `owner` finds. Refusals are thrown, not answered here.
 */
import { createHash } from 'node:crypto'

import { type Context, Hono } from 'hono'
import { getCookie, setCookie } from 'hono/cookie'

import type { StorePayment } from '../../src/platform/store'
import { languageOf } from '../api'
import { readBody } from '../body'
import type { Data } from '../data/data'
import type { Identities } from '../identity'
import { badInput, notFound, Refusal } from '../refusal'
import { changeHoldings } from './account'
import { accountPage } from './accountPage'
import { customerOf } from './customer'
import { offeringsFor } from './offerings'
import { isNewcomer, Order, purchase, type Shopper } from './purchase'
import { runningSubscriptions } from './subscriptions'

/**
 * Names both the header and the cookie.
 */
const accountName = 'store-account'
const accountLifeSeconds = 365 * 24 * 60 * 60

/**
 * Plays the phone's store. The phone names its store account by a header and its viewer by their
 * token. On /store/account/subscriptions the owner of the store account sees what it pays for; that
 * page knows the account by a cookie.
 */
export function storeRoutes(data: Data, identities: Identities, now: () => Date): Hono {
  function shopper(c: Context): Shopper {
    const identity = identities.of(c.req.raw)
    if (!identity) throw new Refusal(401, 'notSignedIn', 'Nobody is signed in.')
    const account = c.req.header(accountName)
    if (!account) throw badInput('A phone names its store account.')
    // The path keeps the cookie to the account page and its changes; the phone's other calls go by
    // the header.
    setCookie(c, accountName, account, {
      path: '/store/account',
      httpOnly: true,
      sameSite: 'Lax',
      maxAge: accountLifeSeconds,
    })
    const buyer = hash(account)
    // A later viewer with the same store account takes the place of the one before.
    data.shoppers.set(buyer, identity.id)
    return { userId: identity.id, buyer }
  }

  // Hashes as `shopper` does, so header and cookie lead to the same buyer.
  function owner(c: Context): string {
    return hash(c.req.header(accountName) ?? getCookie(c, accountName) ?? '')
  }

  return new Hono()
    .get('/offerings', (c) => {
      const language = languageOf(c.req.header('accept-language'))
      return c.json(offeringsFor(language, isNewcomer(data, shopper(c))))
    })
    .get('/customer', (c) => c.json(customerOf(data, shopper(c).userId, now())))
    .get('/payments', (c) => {
      const { userId } = shopper(c)
      return c.json(
        data.payments
          .where((payment) => payment.userId === userId)
          .map(([transactionId, payment]): StorePayment => ({
            transactionId,
            productId: payment.productId,
            isPaid: payment.state === 'paid',
          })),
      )
    })
    .post('/purchases', async (c) => {
      // The body is read before anything is looked up. From there to the stored payment nothing
      // awaits, so two orders sent at once can't both find that none is open.
      const order = await readBody(c.req, Order)
      const by = shopper(c)
      purchase(data, by, order, now())
      return c.json(customerOf(data, by.userId, now()))
    })
    .post('/restore', (c) => {
      const { userId, buyer } = shopper(c)
      // Matches by buyer alone: whoever had the plan before loses it to the present viewer.
      for (const subscription of runningSubscriptions(data, (one) => one.buyer === buyer, now()))
        subscription.userId = userId
      return c.json(customerOf(data, userId, now()))
    })

    .get('/account/subscriptions', (c) =>
      c.html(accountPage(data, owner(c), languageOf(c.req.header('accept-language')), now())),
    )
    .post('/account/:change', (c) => {
      if (!isOwnPage(c.req.header('origin'), c.req.url))
        throw new Refusal(403, 'FORBIDDEN', 'Another page can’t change this account.')
      if (!changeHoldings(data, owner(c), c.req.param('change'), now())) throw notFound('change')
      // With 303 the browser fetches the page by GET, so reloading it doesn't send the change
      // again.
      return c.redirect('/store/account/subscriptions', 303)
    })
}

/** To cookies all ports of a host are one. Behind a proxy the scheme may be another one. */
function isOwnPage(origin: string | undefined, called: string): boolean {
  // The host includes the port: a page on localhost:3000 can't change an account on
  // localhost:4000. An origin of "null" doesn't parse and is refused.
  return (
    origin === undefined || (URL.canParse(origin) && new URL(origin).host === new URL(called).host)
  )
}

const hash = (account: string) => createHash('sha256').update(account).digest('base64url')
