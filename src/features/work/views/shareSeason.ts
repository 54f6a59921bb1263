/*
 * Shares a season as a text, a link and a picture, one share at a time through a guard that
 * SeasonSummary also watches.
 */
import type { App } from '../../../core/app'
import { busy } from '../../../core/busy'
import { textsOf } from '../../../i18n/locale'
import { track } from '../../../net/track'
import type { WorkDetailSeason } from '../page/workSeasons'
import { shareContent } from './shareContent'

export const sharing = busy()

/** Opens the phone's share sheet with the season's picture and a link that opens the work. */
export function shareSeason(
  app: App,
  { mainSeasonId, seasonName, ogpImageUrl }: WorkDetailSeason,
  workId: string,
): Promise<void> {
  return sharing.run(app, async () => {
    // Counted before the sheet opens, so a share that is cancelled or fails counts too.
    track.selectContent(app, 'workDetailActionShareSeason', mainSeasonId)
    const { shareLink, packageName } = app.environment
    const link = `${shareLink}?deeplink=${packageName}://workdetail?workid=${workId}`
    const text = textsOf(app.store).share_helper.content({ title: seasonName, link })
    // Awaited so that the guarded task lasts until the share is over.
    await shareContent(app, { text, link, pictures: [ogpImageUrl] })
  })
}
