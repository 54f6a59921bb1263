/*
 * Draws works or seasons as a scrolling row in one of two sizes.
 */
import { TileRow } from '../../../ui/lists/TileRow'
import type { TileTopicItem } from '../topicSection'
import { RankedTile, type RankedTiles } from './RankedTile'

/** Pictures side by side; the row scrolls. */
export function SlideRow({
  items,
  isLarge,
  ...ranked
}: RankedTiles & { items: readonly TileTopicItem[]; isLarge: boolean }) {
  // The row sets the width, and each tile fills it. No title lines are passed, so the name is not
  // put under the picture.
  return (
    <TileRow
      items={items}
      width={isLarge ? '162px' : '109px'}
      renderTile={(item) => (
        <RankedTile item={item} type={isLarge ? 'middle' : 'small'} width="100%" {...ranked} />
      )}
    />
  )
}
