/*
 * Lists linked pictures and reports the destination of the one that is pressed.
 */
import { Pressable } from '../../../ui/controls/Pressable'
import { AspectRatioImage } from '../../../ui/pictures/AspectRatioImage'
import type { ImageTopicItem, TopicDestination } from '../topicSection'
import { useDestinationName } from './destinationName'
import styles from './ImageList.module.css'

interface Props {
  items: readonly ImageTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}

/** Pictures as wide as the screen allows, one below the other. */
export function ImageList({ items, onSelect }: Props) {
  // The items have no id of their own, so their place in the list is the key.
  return (
    <ul className={styles.list}>
      {items.map((item, index) => (
        <li key={index} className={styles.item}>
          <LinkedImage item={item} index={index} onSelect={onSelect} />
        </li>
      ))}
    </ul>
  )
}

/**
 * A component of its own, because the label comes from a hook. Hooks may not be called inside the
 * map above, where the number of calls would change with the number of pictures.
 */
function LinkedImage({
  item: { imageUrl, destination },
  index,
  onSelect,
}: Omit<Props, 'items'> & { item: ImageTopicItem; index: number }) {
  return (
    <Pressable
      className={styles.button}
      aria-label={useDestinationName(destination, index)}
      onPressed={() => onSelect(destination)}
    >
      <AspectRatioImage url={imageUrl} className={styles.image} />
    </Pressable>
  )
}
