import { AspectRatioImage } from '../pictures/AspectRatioImage'
import styles from './FullWidthImage.module.css'

/** A picture as wide as the screen, on black; nothing while there is none. */
export function FullWidthImage({ imageUrl }: { imageUrl?: string }) {
  const url = imageUrl?.trim()
  return <div className={styles.area}>{url && <AspectRatioImage url={url} />}</div>
}
