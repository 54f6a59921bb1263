/*
 * Lays out whatever has a name and a thumbnail as tiles, and hands the tapped work back to the
 * caller.
 */
import { ThumbnailTile } from '../../ui/lists/ThumbnailTile'
import styles from './WorkGrid.module.css'

/**
 * The least a work must have. Thanks to the type parameter, onSelect still gets the caller's full
 * type.
 */
interface Work {
  readonly name: string
  readonly thumbnailUrl: string
}

/** Works or seasons with their titles, three to a row. */
export function WorkGrid<W extends Work>({
  works,
  rowGap = 8,
  onSelect,
}: {
  works: readonly W[]
  rowGap?: number
  onSelect: (work: W) => unknown
}) {
  // The index is the key, so the same work may stand in the list twice.
  return (
    <ul className={styles.grid} style={{ rowGap }}>
      {works.map((work, index) => (
        <li key={index} className={styles.cell}>
          <ThumbnailTile
            thumbnailUrl={work.thumbnailUrl}
            title={work.name}
            width="100%"
            onTap={() => onSelect(work)}
          />
        </li>
      ))}
    </ul>
  )
}
