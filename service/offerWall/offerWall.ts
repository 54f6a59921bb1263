/*
 * Connects the web addresses of the offer walls with the campaigns. Requests below /vendor find
 * their account by the identity of the request, all others by the signed last part of the wall's
 * address. Both ways end in the same completeCampaign, so a campaign done on one wall counts on
 * the other, too.
 */
import { type Context, Hono } from 'hono'

import { languageOf } from '../api'
import { type Campaign, campaigns } from '../catalogue/campaigns'
import { inLanguage } from '../catalogue/catalogue'
import type { Account } from '../data/tables'
import type { Backend } from '../domain'
import type { Identities } from '../identity'
import { notFound, Refusal } from '../refusal'
import { ownerOfWall, wallOf } from './address'
import { completeCampaign, isCompleted, openCampaigns } from './completeCampaign'
import { advertiserPage, campaignPage, wallPage } from './pages'

/**
 * Plays both offer walls: the web pages of the one in Japan, which has an address for each viewer, and what
 * the vendor's wall elsewhere asks for. That one knows viewers by their tokens.
 */
export function offerWallRoutes({ accounts, data, now }: Backend, identities: Identities): Hono {
  // An unknown account and a signature that does not fit give the same 404.
  function ownerOf(c: Context): Account {
    const owner = ownerOfWall(data, accounts, c.req.param('wall')!)
    if (!owner) throw notFound('wall')
    return owner
  }

  // A request without an identity and an identity without an account are both refused with 401.
  function senderOf(c: Context): Account {
    const identity = identities.of(c.req.raw)
    const sender = identity && accounts.of(identity)
    if (!sender) throw new Refusal(401, 'UNAUTHENTICATED', 'Sign in first.')
    return sender
  }

  function campaignOf(c: Context): Campaign {
    const campaign = campaigns.find(({ id }) => id === c.req.param('campaignId'))
    if (!campaign) throw notFound('campaign')
    return campaign
  }

  const language = (c: Context) => languageOf(c.req.header('accept-language'))

  // "/vendor" has to be registered before "/:wall", which would otherwise take "vendor" for
  // somebody's wall. This list leaves out completed campaigns, while the web page keeps them with
  // a mark.
  return new Hono()
    .get('/vendor', (c) =>
      c.json(
        openCampaigns(senderOf(c)).map(({ id, name, task, icon, coins }) => ({
          id,
          coins,
          name: inLanguage(name, language(c)),
          task: inLanguage(task, language(c)),
          icon: new URL(`/media/${icon}`, c.req.url).href,
        })),
      ),
    )
    .post('/vendor/:campaignId', (c) => {
      // Answers 204 for a campaign that was done before, too, so a client may repeat the call.
      completeCampaign(senderOf(c), campaignOf(c), now())
      return c.body(null, 204)
    })
    .get('/:wall', (c) => {
      const owner = ownerOf(c)
      const isDone = (campaign: Campaign) => isCompleted(owner, campaign)
      return c.html(wallPage(wallOf(data, owner), campaigns, isDone, language(c)))
    })
    .get('/:wall/:campaignId', (c) => {
      const campaign = campaignOf(c)
      const owner = ownerOf(c)
      const isDone = isCompleted(owner, campaign)
      return c.html(campaignPage(wallOf(data, owner), campaign, isDone, language(c)))
    })
    .get('/:wall/:campaignId/advertiser', (c) => {
      const campaign = campaignOf(c)
      return c.html(advertiserPage(campaign, isCompleted(ownerOf(c), campaign), language(c)))
    })
    .post('/:wall/:campaignId/advertiser', (c) => {
      completeCampaign(ownerOf(c), campaignOf(c), now())
      // With 303 the browser fetches the page by GET, so reloading it does not post again. Only
      // the path is kept: "…/advertiser?eb=true" returns to "…/advertiser", which now shows the
      // thanks.
      return c.redirect(new URL(c.req.url).pathname, 303)
    })
}
