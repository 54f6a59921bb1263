import { imagePath } from '../../i18n/images'
import styles from './ImagePlaceholder.module.css'

/** Fills its box while a picture loads and when there is none. */
export function ImagePlaceholder() {
  return (
    <span className={styles.placeholder}>
      <img src={imagePath('dorv_placeholder')} alt="" />
    </span>
  )
}
