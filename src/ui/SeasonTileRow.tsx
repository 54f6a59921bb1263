import { SeasonTile } from './SeasonTile'
import styles from './SeasonTileRow.module.css'

/** What the rows and grids of season tiles show. */
export interface SeasonTileItem<Destination> {
  readonly rank?: number
  readonly thumbnailUrl: string
  readonly seasonName: string
  readonly seasonFavoriteCount: number
  readonly destination: Destination
}

interface Props<Destination> {
  items: readonly SeasonTileItem<Destination>[]
  onSelect: (destination: Destination) => unknown
}

/** Tiles side by side, three to a screen; the row scrolls. */
export function SeasonTileRow<Destination>({ items, onSelect }: Props<Destination>) {
  return (
    <ul className={styles.row}>
      {items.map((item, index) => (
        <li key={index} className={styles.cell}>
          <SeasonTile
            thumbnailUrl={item.thumbnailUrl}
            title={item.seasonName}
            favoriteCount={item.seasonFavoriteCount}
            rank={item.rank}
            onTap={() => onSelect(item.destination)}
          />
        </li>
      ))}
    </ul>
  )
}
