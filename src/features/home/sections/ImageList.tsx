import { AspectRatioImage } from '../../../ui/pictures/AspectRatioImage'
import { Pressable } from '../../../ui/controls/Pressable'
import type { ImageTopicItem, TopicDestination } from '../topicSection'
import styles from './ImageList.module.css'

/** Pictures as wide as the screen allows, one below the other. */
export function ImageList({
  items,
  onSelect,
}: {
  items: readonly ImageTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}) {
  return (
    <ul className={styles.list}>
      {items.map(({ imageUrl, destination }, index) => (
        <li key={index} className={styles.item}>
          <Pressable className={styles.button} onPressed={() => onSelect(destination)}>
            <AspectRatioImage url={imageUrl} className={styles.image} />
          </Pressable>
        </li>
      ))}
    </ul>
  )
}
