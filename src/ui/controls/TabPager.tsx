import { useEffect, useEffectEvent, useId, useRef, useState, type ReactNode } from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'
import { classes } from '../classes'
import { dragByMouse } from '../lists/dragByMouse'
import { Pager } from './Pager'
import { TabList } from './TabList'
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
  /** The pages change by their names only. */
  locked?: boolean
  /** Pills in the place of underlined names, for a choice within a tab. */
  chips?: boolean
  /** Smaller names, below the title of a page. */
  small?: boolean
  /** The shown page's name comes back into view whenever this changes, also when the page stays. */
  choice?: unknown
}

/** A pager under the row of its pages' names; a single page has no row. */
export function TabPager<Tab extends { readonly id: string; readonly name: string }>({
  tabs,
  active,
  onSelect,
  renderPage,
  buttons,
  locked,
  chips,
  small,
  choice,
}: Props<Tab>) {
  const id = useId()
  const names = useRef<HTMLDivElement>(null)
  const position = useRef(active)
  const [nearest, setNearest] = useState(active)
  const hasNames = tabs.length > 1
  const tabId = (index: number) => (hasNames ? `${id}-${tabs[index]!.id}` : undefined)

  function follow(moved: number) {
    position.current = moved
    if (names.current) moveMarker(names.current, moved)
    setNearest(Math.round(moved))
  }

  // The row begins at its first name.
  const centred = useRef({ active: 0, choice })
  useEffect(() => {
    const last = centred.current
    centred.current = { active, choice }
    if (names.current && (last.active !== active || last.choice !== choice))
      centre(names.current, active)
  }, [active, choice])

  // Names grow when their font arrives.
  const onResized = useEffectEvent(() => follow(position.current))
  useEffect(() => {
    const observer = new ResizeObserver(() => onResized())
    // Not the marker, whose width follows from theirs.
    for (const name of names.current?.querySelectorAll('[role=tab]') ?? []) observer.observe(name)
    return () => observer.disconnect()
  }, [tabs])

  return (
    <div className={styles.frame}>
      {hasNames && (
        <TabList
          ref={names}
          data-moves
          className={classes(styles.names, chips && styles.chips, small && styles.small)}
          active={active}
          onSelect={onSelect}
          onPointerDown={dragByMouse}
        >
          {tabs.map((tab, index) => (
            <button
              key={tab.id}
              type="button"
              role="tab"
              id={tabId(index)}
              className={styles.name}
              aria-selected={index === nearest}
              tabIndex={index === active ? 0 : -1}
              onClick={() => onSelect(index)}
            >
              <span data-name={tab.name}>{tab.name}</span>
            </button>
          ))}
          <span className={styles.marker} />
        </TabList>
      )}
      {hasNames && buttons && <div className={styles.buttons}>{buttons}</div>}
      <div className={styles.pages}>
        <Pager
          pages={tabs.map((tab) => tab.id)}
          active={active}
          onSelect={onSelect}
          locked={locked}
          onMove={follow}
          tabId={tabId}
          renderPage={(index) => renderPage(tabs[index]!, index === active)}
        />
      </div>
    </div>
  )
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
