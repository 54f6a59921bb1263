import { Pressable } from '../controls/Pressable'
import { AspectRatioImage } from '../pictures/AspectRatioImage'
import styles from './ImageList.module.css'

interface Props<Item> {
  items: readonly Item[]
  /** What screen readers call a picture. */
  labelOf: (item: Item, index: number) => string
  onSelect: (item: Item) => unknown
}

/** Pictures that lead somewhere, as wide as the screen allows, one below the other. */
export function ImageList<Item extends { readonly imageUrl: string }>({
  items,
  labelOf,
  onSelect,
}: Props<Item>) {
  return (
    <ul className={styles.list}>
      {items.map((item, index) => (
        <li key={index} className={styles.item}>
          <Pressable
            className={styles.button}
            aria-label={labelOf(item, index)}
            onPressed={() => onSelect(item)}
          >
            <AspectRatioImage url={item.imageUrl} className={styles.image} />
          </Pressable>
        </li>
      ))}
    </ul>
  )
}
