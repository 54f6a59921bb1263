/*
 * Lays out works or seasons in a grid of two or three columns.
 */
import type { TileTopicItem } from '../topicSection'
import { RankedTile, type RankedTiles } from './RankedTile'
import styles from './TileGrid.module.css'

/** Works or seasons, two or three to a line. */
export function TileGrid({
  items,
  columns,
  ...ranked
}: RankedTiles & { items: readonly TileTopicItem[]; columns: 2 | 3 }) {
  // The number of columns reaches the style sheet as a variable and also picks the tile: three
  // columns give small tiles with one title line, two give wider ones with two lines.
  return (
    <ul className={styles.grid} style={{ '--columns': columns }}>
      {items.map((item, index) => (
        <li key={index} className={styles.cell}>
          <RankedTile
            item={item}
            type={columns === 3 ? 'tile' : 'tileTwoColumn'}
            titleLines={columns === 3 ? 1 : 2}
            width="100%"
            {...ranked}
          />
        </li>
      ))}
    </ul>
  )
}
