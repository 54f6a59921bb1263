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
  const aligned = useRef<number>(undefined)
  /** Where the pager slides by itself, unless a finger takes it. */
  const slidesTo = useRef<number>(undefined)
  const [place, setPlace] = useState(active)

  function follow() {
    // A page that has just been covered still reports a change of size.
    if (!pager.current) return
    const position = positionOf(pager.current)
    onMove?.(position)
    setPlace(coarse(position))
  }

  useLayoutEffect(() => {
    const before = aligned.current
    aligned.current = active
    // The browser begins with the first page in view, and keeps the one that was shown while something
    // covers the pager. To ask for it would lay out the whole page out of turn.
    if ((before ?? 0) === active) return
    const isNeighbour = Math.abs((before ?? NaN) - active) === 1
    const isThere = Math.abs(positionOf(pager.current!) - active) < 0.01
    slidesTo.current = isThere ? undefined : active
    bringIntoView(pager.current!, active, isNeighbour)
  }, [active])
  // What led to another page is out of reach now.
  useEffect(recoverFocus, [active])

  const onResized = useEffectEvent(follow)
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
      onScroll={(event) => event.target === pager.current && follow()}
      onPointerDown={() => (slidesTo.current = undefined)}
      onScrollEnd={(event) => {
        if (event.target !== pager.current) return
        const reached = Math.round(positionOf(pager.current))
        // The end of a slide that another one has followed.
        if (reached !== (slidesTo.current ?? reached)) return
        slidesTo.current = undefined
        onSelect?.(reached)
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

/** A neighbour slides in; from further away all pages between would fly by. */
function bringIntoView(pager: HTMLElement, index: number, isNeighbour: boolean) {
  const behavior = isNeighbour && !isMotionReduced() ? 'smooth' : 'instant'
  const isThere = Math.abs(positionOf(pager) - index) < 0.01
  // Also when it is there: it may be about to slide away.
  pager.scrollTo({ left: index * pager.clientWidth, behavior })
  if (behavior === 'instant' && !isThere) pager.animate({ opacity: [0, 1] }, 200)
}
