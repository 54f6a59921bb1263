/*
 * Tells that a search found nothing and offers the ranking below it as a way on.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { Lines } from '../../ui/texts/Lines'
import styles from './SearchNoResultView.module.css'
import { SearchRankingRow, type OpenBy } from './SearchRankingRow'

/**
 * The ranking row draws nothing while it has no data, so the message can also stand alone. Taps in
 * the row go through onOpen.
 */
export function SearchNoResultView({ onOpen }: { onOpen: OpenBy }) {
  const { title, message } = useTexts().search.season_empty
  return (
    <div className={styles.view}>
      <div className={styles.notFound} role="status">
        <img src={imagePath('not_found')} alt="" width={120} height={120} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.message}>
          <Lines text={message} />
        </p>
      </div>
      <SearchRankingRow onOpen={onOpen} />
    </div>
  )
}
