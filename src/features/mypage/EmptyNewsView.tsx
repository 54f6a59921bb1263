/*
 * Shows a picture, a title and a message where announcements would stand; the empty alt text marks
 * the picture as decoration for screen readers.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import styles from './EmptyNewsView.module.css'

/** In place of a list of announcements without any. */
export function EmptyNewsView() {
  const texts = useTexts().announce
  return (
    <div className={styles.view}>
      <img className={styles.picture} src={imagePath('news')} alt="" />
      <p className={styles.title}>{texts.no_data}</p>
      <p className={styles.message}>{texts.show_announce_when_notification_arrive}</p>
    </div>
  )
}
