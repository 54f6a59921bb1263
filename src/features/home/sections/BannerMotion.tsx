/*
 * Sets a row of slides in motion that another component has drawn, and renders nothing but the
 * dots. The row comes in as a ref and is handed to useCarousel; the carousel that comes back
 * drives both the timer and the dots. BannerCarousel loads this code lazily, so its first banner
 * does not wait for it.
 */
import { useEffect, useLayoutEffect, type RefObject } from 'react'

import { isMotionReduced } from '../../../core/isMotionReduced'
import { useApp } from '../../../core/useApp'
import { classes } from '../../../ui/classes'
import styles from './BannerCarousel.module.css'
import { useCarousel } from './useCarousel'

const REST_MS = 5000

interface Props {
  area: RefObject<HTMLElement | null>
  count: number
}

/** Lets a row of slides as wide as the screen move without end, and draws a dot for each. */
export function BannerMotion({ area, count }: Props) {
  const { clock } = useApp()
  const { area: setArea, carousel, current } = useCarousel({ duration: 20 })
  useLayoutEffect(() => setArea(area.current), [setArea, area])

  // Each slide rests for the same time, also one that the finger brought.
  useEffect(() => {
    if (!carousel || isMotionReduced()) return undefined
    let cancel = () => {}
    // Each call drops the timer before it, so two can never run at once. After a move nothing is
    // started here, as the select event does that.
    const wait = () => {
      cancel()
      cancel = clock.after(REST_MS, () => {
        const row = carousel.rootNode()
        if (isOnScreen(row) && !row.querySelector(':focus-visible')) carousel.scrollNext()
        else wait()
      })
    }
    wait()
    const hold = () => cancel()
    carousel.on('select', wait).on('pointerUp', wait).on('pointerDown', hold)
    return () => {
      cancel()
      carousel.off('select', wait).off('pointerUp', wait).off('pointerDown', hold)
    }
  }, [carousel, clock])

  return Array.from({ length: count }, (_, index) => (
    <span
      key={index}
      className={classes(styles.dot, index === current && styles.current)}
      onClick={() => carousel?.scrollTo(index)}
    />
  ))
}

/**
 * A part of the height is enough, but the left edge has to lie within the screen.
 */
function isOnScreen(element: HTMLElement) {
  const { top, bottom, left } = element.getBoundingClientRect()
  const { clientWidth, clientHeight } = document.documentElement
  return bottom > 0 && top < clientHeight && left >= 0 && left < clientWidth
}
