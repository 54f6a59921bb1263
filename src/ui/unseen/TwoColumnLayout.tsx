import type { ReactNode } from 'react'

import styles from './TwoColumnLayout.module.css'

/** Items of any height in two staggered columns: even ones on the left, odd ones on the right. */
export function TwoColumnLayout({
  itemCount,
  renderItem,
}: {
  itemCount: number
  renderItem: (index: number) => ReactNode
}) {
  const items = Array.from({ length: itemCount }, (_, index) => index)
  return (
    <div className={styles.columns}>
      {[0, 1].map((side) => (
        <div key={side} className={styles.column}>
          {items
            .filter((index) => index % 2 === side)
            .map((index) => (
              <div key={index} className={styles.item}>
                {renderItem(index)}
              </div>
            ))}
        </div>
      ))}
    </div>
  )
}
