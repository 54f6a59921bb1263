/*
 * Answers what coins a viewer has, where they came from and which episodes they paid for, and
 * sells episodes. It all rests on the grants in the account: the balance adds up what is left in
 * them, the history pages through them, and a purchase debits them through `spendCoins`. The
 * purchase is then marked with the split into bought and free coins, which the list of purchases
 * reads back. Whether a grant has expired is judged by the service's clock at the time of the
 * request.
 */
import { int, optional, record, text } from '../../src/models/record'
import { episodesById, inLanguage } from '../catalogue/catalogue'
import type { LocalText } from '../catalogue/types'
import type { Backend, Domain } from '../domain'
import { markPurchased, purchasesOf } from '../purchasedEpisodes'
import { badInput, notFound, Refusal } from '../refusal'
import { isOpenInEveryGroup } from '../rules/playability'
import { isPriceOf } from '../rules/pricing'
import { isReleased, tokyoDay } from '../rules/release'
import { type CoinSource, grantsOf, isExpired, spendableGrants, spendCoins } from '../wallet'

const sourceNames: Record<CoinSource, LocalText> = {
  purchase: { ja: 'コイン購入', en: 'Coin purchase', ko: '코인 구매', 'zh-Hant': '購買金幣' },
  coin_purchase_bonus: {
    ja: 'コイン購入の増量分',
    en: 'Bonus of a coin purchase',
    ko: '코인 구매 보너스',
    'zh-Hant': '購買金幣加贈',
  },
  inviter: { ja: '友だち招待', en: 'Friend invited', ko: '친구 초대', 'zh-Hant': '邀請好友' },
  invitee: {
    ja: '招待コード入力',
    en: 'Invitation code',
    ko: '초대 코드 입력',
    'zh-Hant': '輸入邀請碼',
  },
  offer_wall: {
    ja: '無料コイン獲得',
    en: 'Free coins',
    ko: '무료 코인 획득',
    'zh-Hant': '獲得免費金幣',
  },
  daily_bonus: {
    ja: 'デイリーボーナス',
    en: 'Daily bonus',
    ko: '데일리 보너스',
    'zh-Hant': '每日獎勵',
  },
}

/** The app warns of the day, and each grant has a second of its own. */
const isSameDay = (a: string, b: string) => tokyoDay(new Date(a)) === tokyoDay(new Date(b))
/**
 * `coin` may be missing, because an episode that is already open is answered before the price is
 * looked at.
 */
const Purchase = record({ episodeId: text, coin: optional(int) })

const defaultPageSize = 20
const longestPage = 100

/** The viewer's coins: what they have, where it came from, and what it went to. */
export const coins = (backend: Backend): Domain => ({
  rest: {
    'GET /v2/coin-balance'({ viewer }) {
      const now = backend.now()
      const grants = spendableGrants(viewer(), now)
      const sum = (some: typeof grants) => some.reduce((total, { left }) => total + left, 0)
      // Relies on `spendableGrants` putting the grant that ends soonest first. Without grants, or
      // when the first has no end, this is null, and so is the amount that expires.
      const nextEnd = grants[0]?.expiresAt ?? null
      return {
        free_coin_balance: sum(grants.filter(({ kind }) => kind === 'free')),
        nearest_expiration_at: nextEnd,
        nearest_expiring_amount:
          nextEnd &&
          sum(grants.filter(({ expiresAt }) => expiresAt && isSameDay(expiresAt, nextEnd))),
        paid_coin_balance: sum(grants.filter(({ kind }) => kind === 'paid')),
        snapshot_at: now.toISOString(),
        total_balance: sum(grants),
      }
    },

    'GET /v2/coin-acquisition-histories'({ viewer, query, language }) {
      const now = backend.now()
      // Newest first. `toReversed` makes a copy, so the account's own order stays as it is.
      const grants = grantsOf(viewer()).toReversed()
      const pageSize = Number(query('perPage') ?? defaultPageSize)
      // Text that is no number becomes NaN and fails here, and an empty `perPage` becomes 0 and
      // fails too.
      if (!Number.isInteger(pageSize) || pageSize < 1 || pageSize > longestPage)
        throw badInput('perPage must be a whole number up to 100')
      // The cursor is the last grant of the page before: new ones don't move the others.
      const cursor = query('cursor')
      // The page starts behind the cursor: found at index 19, it gives 20. An unknown cursor gives
      // -1 + 1 = 0, which the next line tells apart from a request without a cursor.
      const start = cursor === undefined ? 0 : grants.findIndex(({ id }) => id === cursor) + 1
      if (cursor !== undefined && start === 0) throw badInput('no such cursor')
      const page = grants.slice(start, start + pageSize)
      // With 21 grants and pages of 20, the first page has 20 < 21 and goes on; the second has 40
      // < 21 and ends. When this is true the page is full, so its last grant exists and can be the
      // cursor.
      const hasNext = start + pageSize < grants.length
      return {
        data: page.map((grant) => ({
          coin_type: grant.kind,
          expires_at: grant.expiresAt,
          granted_amount: grant.amount,
          granted_at: grant.grantedAt,
          id: grant.id,
          is_expired: isExpired(grant, now),
          remaining_amount: grant.left,
          source_code: grant.source,
          source_display_name: inLanguage(sourceNames[grant.source], language),
        })),
        meta: {
          has_next: hasNext,
          next_cursor: hasNext ? page.at(-1)!.id : null,
          page_size: pageSize,
        },
      }
    },

    async 'POST /v1/episodes/purchased'({ body, viewer }) {
      const { episodeId, coin } = await body(Purchase)
      // No await from here on: between check and debit nothing else may happen.
      const account = viewer()
      const now = backend.now()
      const found = episodesById.get(episodeId)
      // An episode that isn't out yet gets the same answer as an unknown one.
      if (!found || !isReleased(backend, found.episode)) throw notFound('episode')
      // A purchase sent twice ends here the second time and costs nothing.
      if (isOpenInEveryGroup(backend, account, found)) return
      // The app sends the price that it showed. If that isn't a price of the episode, the viewer
      // is refused rather than charged another sum.
      if (coin === undefined || !isPriceOf(found.episode, coin))
        throw new Refusal(409, 'WRONG_PRICE', 'The episode has another price.')
      // Debits before marking: with too few coins the request is refused here, and the episode
      // stays locked.
      const spent = spendCoins(account, coin, now)
      markPurchased(account, episodeId, { purchasedAt: now.toISOString(), ...spent })
    },

    'GET /v1/purchased-episode-history': ({ viewer, language }) => ({
      purchasedEpisodeHistory: Object.entries(purchasesOf(viewer()))
        .toReversed()
        .flatMap(([episodeId, { purchasedAt, coin, freeCoin }]) => {
          const found = episodesById.get(episodeId)
          // A purchase whose episode has left the catalogue is skipped in the list, but stays in
          // the account.
          if (!found) return []
          const { episode, season } = found
          return {
            coin,
            createdAt: purchasedAt,
            episodeId,
            episodeName: inLanguage(episode.name, language),
            episodeNumber: episode.number,
            freeCoin,
            id: episodeId,
            seasonId: season.id,
            seasonName: inLanguage(season.name, language),
          }
        }),
    }),
  },
})
