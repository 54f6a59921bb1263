import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'
import { recoverFocus } from '../../navigation/pageFocus'
import { classes } from '../classes'
import styles from './Pager.module.css'

interface Props {
  /** A name of its own for each page, in order. */
  pages: readonly string[]
  /** The index of the page that is shown; another one slides in. */
  active: number
  renderPage: (index: number) => ReactNode
  /** The finger has brought another page into view. */
  onSelect?: (index: number) => void
  /** The finger can't move it. */
  locked?: boolean
  /** Called with each step while pages move: 0.5 is half way from the first to the second. */
  onMove?: (position: number) => void
  /** The id of the tab that names a page, where there are tabs. */
  tabId?: (index: number) => string | undefined
}

/**
 * Pages side by side, as high as their place, moved by the finger or by code:
 *
 *     <Pager
 *       pages={['history', 'favourites']}
 *       active={shown}
 *       onSelect={setShown}
 *       locked={isEditing}
 *       renderPage={(index) => (index === 0 ? <History /> : <Favourites />)}
 *     />
 *
 * Each page scrolls by itself, is made when it is first chosen or seen, and is kept from then on.
 */
export function Pager({
  pages,
  active,
  renderPage,
  onSelect,
  locked = false,
  onMove,
  tabId,
}: Props) {
  const pager = useRef<HTMLDivElement>(null)
  /** The page that is to be seen once the pager rests. */
  const chosen = useRef<number>(undefined)
  /** A throw is what goes on when the finger has let go. */
  const movedBy = useRef<'finger' | 'throw' | 'code'>(undefined)
  const [place, setPlace] = useState(active)

  function follow() {
    // A page that has just been covered still reports a change of size.
    if (!pager.current) return
    const position = positionOf(pager.current)
    onMove?.(position)
    setPlace(coarse(position))
  }

  /** What the finger has brought into view. */
  function choose() {
    const nearest = Math.round(positionOf(pager.current!))
    if (nearest === chosen.current) return
    chosen.current = nearest
    onSelect?.(nearest)
  }

  /** To the chosen page. A neighbour slides in; from further away all pages between would fly by. */
  function turn(canSlide: boolean) {
    const area = pager.current!
    const distance = Math.abs(positionOf(area) - chosen.current!)
    const isThere = distance < 0.01
    const slides = canSlide && distance < 1.01 && !isMotionReduced()
    movedBy.current = isThere ? undefined : 'code'
    // Also when it is there: it may be about to slide away.
    area.scrollTo({
      left: chosen.current! * area.clientWidth,
      behavior: slides ? 'smooth' : 'instant',
    })
    if (!slides && !isThere) area.animate({ opacity: [0, 1] }, 200)
  }

  useLayoutEffect(() => {
    const before = chosen.current
    chosen.current = active
    // The browser begins with the first page in view, and keeps the one that was shown while something
    // covers the pager. To ask for it would lay out the whole page out of turn.
    if ((before ?? 0) === active) return
    const isBetween = !Number.isInteger(coarse(positionOf(pager.current!)))
    // What moves it ends first: Chromium would add the rest of that to the new place.
    if (movedBy.current && isBetween) movedBy.current = 'code'
    else turn(before !== undefined)
    // Without `[active]`: a tap on the name that is being left may take a choice back before it is drawn.
  })
  // What led to another page is out of reach now.
  useEffect(recoverFocus, [active])

  const onResized = useEffectEvent(() => {
    // The browser ends no slide when the phone is turned, or something covers the pager.
    if (pager.current && movedBy.current) turn(false)
    follow()
  })
  useEffect(() => {
    const observer = new ResizeObserver(() => onResized())
    observer.observe(pager.current!)
    return () => observer.disconnect()
  }, [])

  return (
    <div
      ref={pager}
      className={classes(styles.pager, locked && styles.locked)}
      tabIndex={-1}
      onScroll={(event) => {
        if (event.target !== pager.current) return
        follow()
        // Whoever peeks at the next page may go back.
        movedBy.current ??= 'finger'
        if (movedBy.current === 'throw') choose()
      }}
      // The finger takes it.
      onPointerCancel={() => (movedBy.current = undefined)}
      onTouchEnd={() => {
        if (movedBy.current !== 'code') movedBy.current = 'throw'
      }}
      onScrollEnd={(event) => {
        if (event.target !== pager.current) return
        if (movedBy.current !== 'code') choose()
        // Another page was chosen on the way, or a tap has stopped it just before its place.
        turn(true)
      }}
    >
      {pages.map((page, index) => (
        <div
          key={page}
          role={tabId?.(index) && 'tabpanel'}
          aria-labelledby={tabId?.(index)}
          className={styles.page}
          inert={index !== active}
        >
          <Lazy isInView={index === active || Math.abs(index - place) < 1}>
            {renderPage(index)}
          </Lazy>
        </div>
      ))}
    </div>
  )
}

function Lazy({ isInView, children }: { isInView: boolean; children: ReactNode }) {
  const [wasSeen, setWasSeen] = useState(isInView)
  if (isInView && !wasSeen) setWasSeen(true)
  return wasSeen ? children : null
}

function positionOf({ scrollLeft, clientWidth }: HTMLElement) {
  return clientWidth > 0 ? scrollLeft / clientWidth : 0
}

/** Changes only when another page comes into view, leaves it or takes the greater part of it. */
function coarse(position: number) {
  const page = Math.round(position)
  const rest = position - page
  return Math.abs(rest) < 0.01 ? page : page + Math.sign(rest) / 4
}
