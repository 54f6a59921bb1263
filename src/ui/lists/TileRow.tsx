import { useState, type ReactNode } from 'react'

import { dragByMouse } from './dragByMouse'
import { showFocused } from './showFocused'
import styles from './TileRow.module.css'

interface Props<Item> {
  items: readonly Item[]
  /** Of each tile; a part in per cent counts from the row without its margins. */
  width: string
  renderTile: (item: Item) => ReactNode
}

/** More than any phone shows at once. */
const FIRST_TILES = 5

/**
 * Tiles side by side; the row scrolls. Those out of sight are drawn when the row first moves,
 * which keeps a page of forty rows light.
 */
export function TileRow<Item>({ items, width, renderTile }: Props<Item>) {
  const [hasMoved, setHasMoved] = useState(false)
  const drawn = hasMoved ? items : items.slice(0, FIRST_TILES)
  const move = () => setHasMoved(true)
  return (
    <ul
      className={styles.row}
      tabIndex={-1}
      style={{ '--tile': width, '--missing': items.length - drawn.length }}
      onPointerDown={dragByMouse}
      onScroll={move}
      onFocus={(event) => {
        move()
        showFocused(event)
      }}
    >
      {drawn.map((item, index) => (
        <li key={index} className={styles.tile}>
          {renderTile(item)}
        </li>
      ))}
      {drawn.length < items.length && <li className={styles.rest} aria-hidden />}
    </ul>
  )
}
