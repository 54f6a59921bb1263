/*
 * Lists the announcements, with a skeleton for the time of loading and an empty view when there
 * are none. One list state serves the whole page: the loaded view draws from it, and a tap passes
 * it on to openNewsItem along with the tapped item. Rows and skeleton share their styles, so the
 * layout holds when the content arrives.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { readInstant } from '../../models/instant'
import type { NewsEntry } from '../../models/news'
import { usePageState } from '../../navigation/perPage'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { BarPage } from '../../ui/screen/BarPage'
import { LoadedView } from '../../ui/states/LoadedView'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { formatDate } from '../../ui/texts/formatDate'
import styles from './AnnounceListPage.module.css'
import { EmptyNewsView } from './EmptyNewsView'
import { isRead, newsList, openNewsItem } from './newsList'

/** What the service has announced; what the viewer has read is grey. */
export function AnnounceListPage() {
  const app = useApp()
  // The source itself is kept, not just its items, because openNewsItem needs it as well.
  const list = usePageState(newsList)
  return (
    <BarPage title={useTexts().news_detail.announcement_from_management}>
      <LoadedView source={list} skeleton={<Skeleton />}>
        {(news) =>
          news.length === 0 ? (
            <EmptyNewsView />
          ) : (
            <div className={styles.list}>
              {news.map((item) => (
                <Row key={item.id} item={item} onTap={() => openNewsItem(app, list, item)} />
              ))}
            </div>
          )
        }
      </LoadedView>
    </BarPage>
  )
}

function Row({ item, onTap }: { item: NewsEntry; onTap: () => void }) {
  const { announcement_from_management } = useTexts().news_detail
  // A release time that can't be read gives no date; the check below then leaves the date's span
  // empty instead of formatting nothing.
  const date = readInstant(item.releaseAt)
  // An item with an empty title falls back to the general heading, so no row is without a text.
  // The read style is added on top of the row's own and depends on the item alone.
  return (
    <Pressable
      feedback="row"
      className={classes(styles.row, isRead(item) && styles.read)}
      onPressed={onTap}
    >
      <span className={styles.title}>{item.title || announcement_from_management}</span>
      <span className={styles.date}>{date && formatDate(date)}</span>
    </Pressable>
  )
}

/**
 * The numbers are title widths in percent and also the React keys, so each must differ from the
 * rest: a second 72 would clash with the first.
 */
function Skeleton() {
  return (
    <SkeletonShimmer>
      {[72, 54, 66, 48, 60].map((width) => (
        <div key={width} className={styles.row}>
          <span className={classes(styles.title, styles.missing)}>
            <SkeletonBlock width={`${width}%`} height={14} radius={4} />
          </span>
          <span className={classes(styles.date, styles.missing)}>
            <SkeletonBlock width={64} height={10} radius={4} />
          </span>
        </div>
      ))}
    </SkeletonShimmer>
  )
}
