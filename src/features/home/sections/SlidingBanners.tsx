/*
 * Shows its children as a carousel that moves on by itself, with dots below that follow it and can
 * be tapped. The carousel takes hold of the row through the ref from useCarousel; its events then
 * start and stop a single timer, and its current index marks a dot.
 */
import { useEffect, type ReactNode } from 'react'

import { isMotionReduced } from '../../../core/isMotionReduced'
import { useApp } from '../../../core/useApp'
import { classes } from '../../../ui/classes'
import styles from './SlidingBanners.module.css'
import { useCarousel } from './useCarousel'

const REST = 5000

/** An endless row of slides as wide as the screen, with a dot for each. */
export function SlidingBanners({ children }: { children: readonly ReactNode[] }) {
  const { clock } = useApp()
  const { area, carousel, current } = useCarousel({ duration: 20 })

  // Each slide rests for the same time, also one that the finger brought.
  useEffect(() => {
    // Without a carousel there is nothing to move yet; the effect runs again when it arrives. With
    // reduced motion the row still follows finger and dots.
    if (!carousel || isMotionReduced()) return undefined
    let cancel = () => {}
    const wait = () => {
      cancel()
      cancel = clock.after(REST, () => {
        const row = carousel.rootNode()
        // A row that is out of sight or holds the keyboard focus stays where it is and rests once
        // more.
        if (isOnScreen(row) && !row.querySelector(':focus-visible')) carousel.scrollNext()
        else wait()
      })
    }
    wait()
    // A finger on the row stops the timer, and lifting it starts a whole new rest.
    const hold = () => cancel()
    carousel.on('select', wait).on('pointerUp', wait).on('pointerDown', hold)
    // The same function objects must be passed to off as to on, or the listeners would stay.
    return () => {
      cancel()
      carousel.off('select', wait).off('pointerUp', wait).off('pointerDown', hold)
    }
  }, [carousel, clock])

  return (
    <>
      <div ref={area} className={styles.area}>
        <div className={styles.slides}>{children}</div>
      </div>
      <div className={styles.dots} aria-hidden>
        {children.map((_, index) => (
          <span
            key={index}
            className={classes(styles.dot, index === current && styles.current)}
            onClick={() => carousel?.scrollTo(index)}
          />
        ))}
      </div>
    </>
  )
}

function isOnScreen(element: HTMLElement) {
  const { top, bottom, left } = element.getBoundingClientRect()
  const { clientWidth, clientHeight } = document.documentElement
  // A row partly scrolled out at the top or bottom still counts, one pushed off to the left does
  // not.
  return bottom > 0 && top < clientHeight && left >= 0 && left < clientWidth
}
