import type { App } from '../../../core/app'
import { kept } from '../../../core/kept'

const requestCount = kept('inAppReivewRequestCount', 'number')
const requestSeasonIds = kept('inAppReviewRequestSeasonIds', 'texts')
const MOST_REQUESTS = 3

/** Asks for a review after all of a season was watched: once a season, and never a fourth time. */
export async function requestReviewIfDue(app: App, seasonId: string): Promise<void> {
  const count = (await requestCount.read(app)) ?? 0
  const seasons = (await requestSeasonIds.read(app)) ?? []
  if (count >= MOST_REQUESTS || seasons.includes(seasonId)) return
  const { inAppReview } = app.platform
  if (!(await inAppReview.isAvailable().catch(() => false))) return
  await inAppReview.request()
  await requestCount.write(app, count + 1)
  await requestSeasonIds.write(app, [...seasons, seasonId])
}
