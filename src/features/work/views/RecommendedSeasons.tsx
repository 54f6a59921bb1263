/*
 * Shows a grid of other works under a heading, and opens the tapped one by its work id. Names are
 * looked up separately, because the links carry only an id and a picture here.
 */
import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import type { RecommendedSeasonLink } from '../../../models/works'
import { open } from '../../../navigation/open'
import { workDetailLocation } from '../../../navigation/routes'
import { usePreventMultiTap } from '../../../ui/controls/usePreventMultiTap'
import { ThumbnailTile } from '../../../ui/lists/ThumbnailTile'
import { useWorkNames } from '../../watching/workNames'
import styles from './RecommendedSeasons.module.css'

/**
 * Of twelve seasons the first nine are shown, in the order given.
 */
const MOST_SHOWN = 9

/** What to watch next. It opens above this work, which stays as it is. */
export function RecommendedSeasons({
  seasons = [],
}: {
  /**
   * The prop has to be passed but may be undefined, which counts as an empty list.
   */
  seasons: readonly RecommendedSeasonLink[] | undefined
}) {
  const app = useApp()
  const title = useTexts().work_detail_tab_item.to_you_who_watched_this_work
  const nameOf = useWorkNames()
  const guard = usePreventMultiTap()
  // No heading without tiles. The return stands after the hooks, which have to run in each render.
  if (seasons.length === 0) return null
  // All tiles share one guard, so quick taps on two different ones meet the same check. A work
  // without a known name is labelled with the heading and its place: the third tile ends in 3.
  return (
    <section className={styles.section}>
      <h2 className={styles.title}>{title}</h2>
      <ul className={styles.grid}>
        {seasons.slice(0, MOST_SHOWN).map(({ workId, thumbnailUrl }, index) => (
          <li key={index}>
            <ThumbnailTile
              width="100%"
              thumbnailUrl={thumbnailUrl}
              label={nameOf({ workId }) ?? `${title} ${index + 1}`}
              onTap={() => guard(() => open(app, workDetailLocation({ workId })))}
            />
          </li>
        ))}
      </ul>
    </section>
  )
}
