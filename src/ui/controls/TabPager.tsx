import {
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  type KeyboardEvent,
  type ReactNode,
} from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'
import styles from './TabPager.module.css'

interface Props<Tab> {
  tabs: readonly Tab[]
  /** The index of the tab that is shown. */
  active: number
  /** A name was tapped, or the finger has brought another page into view. */
  onSelect: (index: number) => void
  renderPage: (tab: Tab, isActive: boolean) => ReactNode
  /** Buttons over the right end of the names, such as one for the search. */
  buttons?: ReactNode
}

/**
 * Pages that the finger moves sideways, under the row of their names; a single page has no row. Each
 * page scrolls by itself, is made when it is first seen, and is kept from then on.
 */
export function TabPager<Tab extends { readonly id: string; readonly name: string }>({
  tabs,
  active,
  onSelect,
  renderPage,
  buttons,
}: Props<Tab>) {
  const id = useId()
  const pager = useRef<HTMLDivElement>(null)
  const names = useRef<HTMLDivElement>(null)
  const aligned = useRef<number>(undefined)
  const [place, setPlace] = useState(active)

  function follow() {
    const position = positionOf(pager.current!)
    if (names.current) moveMarker(names.current, position)
    setPlace(coarse(position))
  }

  useLayoutEffect(() => {
    // At first the browser has the first page in view, and needn't be asked.
    if (aligned.current === undefined && active === 0) {
      aligned.current = active
      return
    }
    const isNeighbour = Math.abs((aligned.current ?? NaN) - active) === 1
    aligned.current = active
    bringIntoView(pager.current!, active, isNeighbour)
    if (names.current) centre(names.current, active)
  }, [active])

  // Names grow when their font arrives.
  const onResized = useEffectEvent(follow)
  useEffect(() => {
    const observer = new ResizeObserver(() => onResized())
    observer.observe(pager.current!)
    for (const name of names.current?.children ?? []) observer.observe(name)
    return () => observer.disconnect()
  }, [tabs])

  function step(event: KeyboardEvent) {
    const steps = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
    const name = steps && names.current!.children[active + steps]
    if (name instanceof HTMLButtonElement) {
      name.focus({ preventScroll: true })
      onSelect(active + steps!)
    }
  }

  return (
    <div className={styles.frame}>
      {tabs.length > 1 && (
        <div ref={names} className={styles.names} role="tablist" onKeyDown={step}>
          {tabs.map((tab, index) => (
            <button
              key={tab.id}
              type="button"
              role="tab"
              id={`${id}-${tab.id}`}
              className={styles.name}
              aria-selected={index === Math.round(place)}
              tabIndex={index === active ? 0 : -1}
              onClick={() => onSelect(index)}
            >
              <span data-name={tab.name}>{tab.name}</span>
            </button>
          ))}
          <span className={styles.marker} />
        </div>
      )}
      {tabs.length > 1 && buttons && <div className={styles.buttons}>{buttons}</div>}
      <div
        ref={pager}
        className={styles.pages}
        onScroll={(event) => event.target === pager.current && follow()}
        onScrollEnd={(event) => {
          if (event.target === pager.current) onSelect(Math.round(positionOf(pager.current)))
        }}
      >
        {tabs.map((tab, index) => (
          <div
            key={tab.id}
            role="tabpanel"
            className={styles.page}
            aria-labelledby={tabs.length > 1 ? `${id}-${tab.id}` : undefined}
            inert={index !== active}
          >
            <Kept isInView={Math.floor(place) <= index && index <= Math.ceil(place)}>
              {renderPage(tab, index === active)}
            </Kept>
          </div>
        ))}
      </div>
    </div>
  )
}

function Kept({ isInView, children }: { isInView: boolean; children: ReactNode }) {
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
  if (Math.abs(positionOf(pager) - index) < 0.01) return
  const behavior = isNeighbour && !isMotionReduced() ? 'smooth' : 'instant'
  pager.scrollTo({ left: index * pager.clientWidth, behavior })
  if (behavior === 'instant') pager.animate({ opacity: [0, 1] }, 200)
}

function centre(names: HTMLElement, index: number) {
  const name = names.children[index] as HTMLElement
  const left = name.offsetLeft - (names.clientWidth - name.offsetWidth) / 2
  names.scrollTo({ left, behavior: isMotionReduced() ? 'instant' : 'smooth' })
}

/** Between two names while their pages move. */
function moveMarker(names: HTMLElement, position: number) {
  const [from, to] = [Math.floor(position), Math.ceil(position)].map(
    (index) => names.children[index] as HTMLElement,
  )
  const marker = names.lastElementChild as HTMLElement
  const between = (key: 'offsetLeft' | 'offsetWidth') =>
    from![key] + (to![key] - from![key]) * (position % 1)
  marker.style.translate = `${between('offsetLeft')}px`
  marker.style.width = `${between('offsetWidth')}px`
}
