/*
 * Checks the service's answers against the models that the client reads them with. For each path a
 * new service gets one viewer, who first does a few things so that lists have entries. The answer
 * is then read into its model, written out again and compared with what was sent.
 */
import { expect, test } from 'vitest'

import * as coins from '../src/models/api/coins'
import * as episodes from '../src/models/api/episodes'
import * as favourites from '../src/models/api/favourites'
import * as feed from '../src/models/api/feed'
import * as freePromos from '../src/models/api/freePromos'
import * as home from '../src/models/api/home'
import * as news from '../src/models/api/news'
import * as offerWall from '../src/models/api/offerWall'
import * as search from '../src/models/api/search'
import * as tickets from '../src/models/api/tickets'
import * as unread from '../src/models/api/unread/answers'
import * as users from '../src/models/api/users'
import * as viewingHistory from '../src/models/api/viewingHistory'
import * as works from '../src/models/api/works'
import { type Kind, readRecord, writeRecord } from '../src/models/record'
import { createTestViewer, type TestViewer } from '../testing/serviceViewer'
import { tabs, type Topic } from './domains/home/tabs'
import { createService } from './service'

/**
 * Looks through all tabs for the first topic of a type. The tabs must have one, or this fails
 * while the table below is being built.
 */
const topicOf = (type: Topic['type']) =>
  tabs.flatMap(({ topics }) => topics).find((topic) => topic.type === type)!.id
/**
 * It has to be one that this viewer must still pay for: one row expects its playback to be
 * answered with the demand for payment, and another uses a free ticket on it.
 */
const episode = 'rainy-husband-1-e6'

/** Somebody who has done something of everything, so that no list is empty. */
async function live({ send }: TestViewer) {
  // Viewing, a favourite and a daily bonus fill the histories, the favourites and the coin lists.
  await send('PUT', `/v1/viewing-episode-histories/${episode}`, { restartPoint: 5 })
  await send('POST', '/v1/favorite-seasons', { seasonId: 'moon-inn-1' })
  const query = 'mutation { receiveDailyBonus(input: { idempotencyKey: "a" }) { coin } }'
  await send('POST', '/v1/graphql', { query })
}

// Each row has a path, the model for its answer and, where it isn't GET, the method. A row that
// changes something, such as using the ticket, can't disturb the others, as none share a service.
test.each<[path: string, as: Kind<unknown>, method?: string]>([
  ['/v1/users', unread.ResponseUserResponseBody],
  ['/v1/users/location', users.ResponseUserGetLocationResponseBody],
  ['/v1/avatars', users.ResponseAvatarsResponseBody],
  ['/v2/coin-balance', coins.ResponseCoinBalanceGetResponseBodyV2],
  ['/v2/coin-acquisition-histories', coins.ResponseCoinAcquisitionHistoriesGetResponseBodyV2],
  ['/v1/billing-items', coins.ResponseBillingItemsGetResponseBody],
  [`/v2/episodes/${episode}`, unread.ResponseEpisodeV2MasterResponse],
  [`/v2/episodes/${episode}/next`, episodes.ResponseEpisodeV2NextResponse],
  [`/v2/episodes/${episode}/captions`, episodes.ResponseEpisodeV2CaptionsResponse],
  ['/v2/episodes/moon-inn-1-e1/captions/default', episodes.ResponseEpisodeV2DefaultCaptionResponse],
  ['/v2/episodes/rainy-husband-1-e1/playback', episodes.ResponseEpisodeV2PlaybackResponse],
  [`/v2/episodes/${episode}/playback`, unread.ResponseEpisodeV2PlaybackPaymentRequiredResponse],
  ['/v1/main-favorite-seasons', favourites.ResponseFavoriteSeasonsGetResponseBody],
  ['/v1/recommend-feed?seed=1', feed.ResponseRecommendFeedPoolResponse],
  [
    '/v1/users/free-promo/eligibility',
    freePromos.ResponseEnsureUserParticipationResponseBody,
    'POST',
  ],
  [
    '/v1/users/free-promo/one-night/duration',
    freePromos.ResponseFreePromoUserParticipationResponseBody,
  ],
  ['/v1/tabs', home.ResponseTabsGetResponseBody],
  [`/v1/tabs/${tabs[0]!.id}/topics`, home.ResponseTopicsGetResponseBody],
  [`/v1/topics/${topicOf('banner')}/banners/list-up`, home.ResponseTopicBannersGetResponseBody],
  [`/v1/topics/${topicOf('imageUrl')}/images/list-up`, home.ResponseTopicImagesGetResponseBody],
  [`/v1/topics/${topicOf('video')}/videos/list-up`, home.ResponseTopicVideosGetResponseBody],
  ['/v1/modals', home.ResponseModalsGetResponseBody],
  ['/v1/users/display-type-id/search', home.ResponseDisplayTypeIDResponse],
  ['/v1/news', news.ResponseNewsGetResponseBody],
  ['/v1/offer-wall/gf/campaigns', offerWall.ResponseGFRCampaignsResponse],
  ['/v1/search?keyword=moon', search.ResponseSearchBody],
  ['/v1/seasons/available-commercial-count', tickets.ResponseSeasonCommercialAvailabilitySummary],
  [`/v1/episodes/${episode}/use-free-ticket`, unread.ResponseUseTicketResponseBody, 'POST'],
  [
    '/v1/users/episode-restart-points',
    viewingHistory.ResponseUserEpisodeRestartPointGetResponseBody,
  ],
  [
    '/v1/main-viewing-episodes-histories',
    viewingHistory.ResponseMainViewingEpisodeHistoryGetResponseBody,
  ],
  ['/v2/works/moon-inn', works.ResponseWorkV2Response],
  ['/v2/works/moon-inn/seasons', works.ResponseWorkV2SeasonsResponse],
])('the client takes in all that %s says', async (path, as, method = 'GET') => {
  const viewer = await createTestViewer(createService())
  await live(viewer)
  // The status isn't looked at, so that a refusal with a body can be compared like any other
  // answer.
  const { body } = await viewer.send(method, path)
  // An empty list would fit any model of its entries and prove nothing about them. This looks at
  // the top-level fields; lists further down aren't checked.
  expect(Object.values(body as object)).not.toContainEqual([])
  // Whatever the model drops or changes on the way in and out shows up as a difference. Reading
  // without an error would not be enough, as a field the client doesn't know could go unnoticed.
  expect(writeRecord(as, readRecord(as, body))).toEqual(body)
})
