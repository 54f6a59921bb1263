import { SeasonTile } from './SeasonTile'
import { TileRow } from './TileRow'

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
    <TileRow
      items={items}
      width="max((100% - 16px) / 3, 88px)"
      renderTile={(item) => (
        <SeasonTile
          thumbnailUrl={item.thumbnailUrl}
          title={item.seasonName}
          favoriteCount={item.seasonFavoriteCount}
          rank={item.rank}
          onTap={() => onSelect(item.destination)}
        />
      )}
    />
  )
}
