import { useEffect, useRef, useState, type ReactNode } from 'react'

import { classes } from '../classes'
import styles from './FloatingPlace.module.css'

const LEAST_MOVE = 50

/**
 * Holds a button over the lower right edge of the element in which it stands. It gives way while the
 * viewer scrolls down through one of the lists there, and comes back when they scroll up or `content`
 * changes.
 */
export function FloatingPlace({
  content = '',
  children,
}: {
  /** Names what lies below, such as the shown tab. */
  content?: string
  children: ReactNode
}) {
  const place = useRef<HTMLDivElement>(null)
  const [hiddenOver, setHiddenOver] = useState<string | null>(null)
  const isHidden = hiddenOver === content

  useEffect(() => {
    let last: { readonly list: EventTarget; readonly top: number } | undefined
    function follow({ target: list }: Event) {
      const top = (list as HTMLElement).scrollTop
      const moved = top - (last?.list === list ? last.top : 0)
      if (Math.abs(moved) <= LEAST_MOVE) return
      last = { list: list!, top }
      setHiddenOver(moved > 0 ? content : null)
    }
    const below = place.current!.parentElement!
    const options = { capture: true, passive: true }
    below.addEventListener('scroll', follow, options)
    return () => below.removeEventListener('scroll', follow, options)
  }, [content])

  return (
    <div ref={place} className={classes(styles.place, isHidden && styles.hidden)} inert={isHidden}>
      {children}
    </div>
  )
}
