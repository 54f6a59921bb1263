/*
 * Shares a season through the platform: it records the choice, builds a text with a link to the
 * work, and hands that over with the picture. A toast follows when the text was copied instead or
 * when sharing failed.
 */
import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { textsOf } from '../../i18n/locale'
import { track } from '../../net/track'
import { showToast } from '../../ui/layers/toasts'
import type { WorkDetailSeason } from '../player/workSeasons'

/**
 * One for all seasons, outside the function, so that each call goes through the same one.
 */
export const sharing = busy()

/** Opens the phone's share sheet with the season's picture and a link that opens the work. */
export function shareSeason(
  app: App,
  { mainSeasonId, seasonName, ogpImageUrl }: WorkDetailSeason,
  workId: string,
): Promise<void> {
  return sharing.run(app, async () => {
    track.selectContent(app, 'workDetailActionShareSeason', mainSeasonId)
    const texts = textsOf(app.store)
    const { shareLink, packageName } = app.environment
    const link = `${shareLink}?deeplink=${packageName}://workdetail?workid=${workId}`
    const text = texts.share_helper.content({ title: seasonName, link })
    const { copy_success, copy_failure } = texts.user_id
    try {
      const outcome = await app.platform.share.share({ text, link, pictures: [ogpImageUrl] })
      // Other outcomes pass without a word.
      if (outcome === 'copied') showToast(app, copy_success)
    } catch (error) {
      showToast(app, copy_failure)
      // The toast tells the viewer; thrown again, the error still reaches whoever runs or awaits
      // the share.
      throw error
    }
  })
}
