import { createContext, useContext, useEffect, useRef, useState, type ReactNode } from 'react'

import { classes } from '../classes'
import styles from './FloatingPlace.module.css'

const LEAST_MOVE = 50

/** What floats over the lists of a page, whichever is shown. */
export const FloatingButtonContext = createContext<ReactNode>(null)

/**
 * The last child of a list that scrolls: holds a button over its lower right edge, by default that of the
 * `FloatingButtonContext`. It gives way while the viewer scrolls down. A finger that begins on it scrolls the
 * list, too, as it would not on a layer above.
 */
export function FloatingPlace({ children }: { children?: ReactNode }) {
  const shared = useContext(FloatingButtonContext)
  const place = useRef<HTMLDivElement>(null)
  const [isHidden, setIsHidden] = useState(false)

  useEffect(() => {
    const list = place.current!.parentElement!
    let last = 0
    function follow() {
      const moved = list.scrollTop - last
      if (Math.abs(moved) <= LEAST_MOVE) return
      last += moved
      setIsHidden(moved > 0)
    }
    list.addEventListener('scroll', follow, { passive: true })
    return () => list.removeEventListener('scroll', follow)
  }, [])

  return (
    <div ref={place} className={classes(styles.place, isHidden && styles.hidden)} inert={isHidden}>
      {children ?? shared}
    </div>
  )
}
