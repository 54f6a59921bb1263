import type { App } from '../../../core/app'

const countKey = 'inAppReivewRequestCount'
const seasonsKey = 'inAppReviewRequestSeasonIds'
const MOST_REQUESTS = 3

/** Asks for a review after all of a season was watched: once a season, and never a fourth time. */
export async function requestReviewIfDue(app: App, seasonId: string): Promise<void> {
  const preferences = await app.preferences()
  const count = preferences.number(countKey) ?? 0
  const seasons = preferences.texts(seasonsKey) ?? []
  if (count >= MOST_REQUESTS || seasons.includes(seasonId)) return
  const { inAppReview } = app.platform
  if (!(await inAppReview.isAvailable().catch(() => false))) return
  await inAppReview.request()
  await preferences.set(countKey, count + 1)
  await preferences.set(seasonsKey, [...seasons, seasonId])
}
