import { type Context, Hono } from 'hono'

import type { Account } from '../accounts'
import { languageOf } from '../api'
import { type Campaign, campaigns } from '../catalogue/campaigns'
import type { Backend } from '../domain'
import { inLanguage } from '../catalogue/catalogue'
import { notFound } from '../refusal'
import { completeCampaign, isCompleted, openCampaigns } from './completeCampaign'
import { advertiserPage, campaignPage, wallPage } from './pages'

/**
 * Plays both offer walls: the web pages of the one in Japan, and what the vendor's wall elsewhere asks
 * for. Each stands below the id of the viewer who gets the coins.
 */
export function offerWallRoutes({ accounts, now }: Backend): Hono {
  function viewerOf(c: Context): Account {
    const viewer = accounts.byId(c.req.param('userId')!)
    if (!viewer) throw notFound('user')
    return viewer
  }

  function campaignOf(c: Context): Campaign {
    const campaign = campaigns.find(({ id }) => id === c.req.param('campaignId'))
    if (!campaign) throw notFound('campaign')
    return campaign
  }

  const complete = (c: Context) => completeCampaign(viewerOf(c), campaignOf(c), now())

  const language = (c: Context) => languageOf(c.req.header('accept-language'))

  return new Hono()
    .get('/:userId', (c) => {
      const viewer = viewerOf(c)
      const isDone = (campaign: Campaign) => isCompleted(viewer, campaign)
      return c.html(wallPage(viewer.id, campaigns, isDone, language(c)))
    })
    .get('/:userId/open', (c) =>
      c.json(
        openCampaigns(viewerOf(c)).map(({ id, name, task, icon, coins }) => ({
          id,
          coins,
          name: inLanguage(name, language(c)),
          task: inLanguage(task, language(c)),
          icon: new URL(`/media/${icon}`, c.req.url).href,
        })),
      ),
    )
    .get('/:userId/:campaignId', (c) => {
      const campaign = campaignOf(c)
      const viewer = viewerOf(c)
      return c.html(campaignPage(viewer.id, campaign, isCompleted(viewer, campaign), language(c)))
    })
    .post('/:userId/:campaignId', (c) => {
      complete(c)
      return c.body(null, 204)
    })
    .get('/:userId/:campaignId/advertiser', (c) => {
      const campaign = campaignOf(c)
      return c.html(advertiserPage(campaign, isCompleted(viewerOf(c), campaign), language(c)))
    })
    .post('/:userId/:campaignId/advertiser', (c) => {
      complete(c)
      return c.redirect(new URL(c.req.url).pathname, 303)
    })
}
