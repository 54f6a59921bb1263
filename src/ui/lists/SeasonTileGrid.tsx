/*
 * Splits the seasons by their order into a list of large tiles and one of medium tiles, and passes
 * the destination of a tapped tile to `onSelect`. Six items give four large and two medium tiles.
 */
import { SeasonTile, type SeasonTileSize } from './SeasonTile'
import styles from './SeasonTileGrid.module.css'
import type { SeasonTileItem } from './SeasonTileRow'

const LARGE_TILES = 4

/** The first four seasons large, two to a line, and the others three to a line. */
export function SeasonTileGrid<Destination>({
  items,
  onSelect,
}: {
  items: readonly SeasonTileItem<Destination>[]
  onSelect: (destination: Destination) => unknown
}) {
  // Yields false for an empty part, which React doesn't draw: with four items or fewer there is no
  // empty second list.
  const tiles = (size: SeasonTileSize, part: readonly SeasonTileItem<Destination>[]) =>
    part.length > 0 && (
      <ul className={styles[size]}>
        {part.map((item, index) => (
          <li key={index}>
            <SeasonTile
              size={size}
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
  return (
    <div className={styles.grid}>
      {tiles('large', items.slice(0, LARGE_TILES))}
      {tiles('medium', items.slice(LARGE_TILES))}
    </div>
  )
}
