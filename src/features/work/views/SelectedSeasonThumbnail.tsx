import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import styles from './SelectedSeasonThumbnail.module.css'

/** The chosen entry of a strip of seasons. */
export function SelectedSeasonThumbnail({ thumbnailUrl }: { thumbnailUrl: string }) {
  return <NetworkImage url={thumbnailUrl} className={styles.thumbnail} />
}
