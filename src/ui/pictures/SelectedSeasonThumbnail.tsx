import { NetworkImage } from './NetworkImage'
import styles from './SelectedSeasonThumbnail.module.css'

/** The chosen entry of a strip of seasons. */
export function SelectedSeasonThumbnail({ imageUrl }: { imageUrl: string }) {
  return <NetworkImage url={imageUrl} className={styles.thumbnail} />
}
