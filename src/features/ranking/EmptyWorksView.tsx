import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import styles from './EmptyWorksView.module.css'

/** In place of a tab or ranking that holds no works for now. */
export function EmptyWorksView() {
  return (
    <div className={styles.view} role="status">
      <img src={imagePath('not_found')} alt="" width={120} height={120} />
      <p>{useTexts().work_list.empty}</p>
    </div>
  )
}
