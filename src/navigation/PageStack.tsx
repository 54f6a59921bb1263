import { useAtomValue } from 'jotai'
import {
  Activity,
  createElement,
  Fragment,
  memo,
  Suspense,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ComponentType,
  type TransitionEvent,
} from 'react'

import { useApp } from '../core/useApp'
import { isDrawnByBrowserAtom, startHistory } from './history'
import { JustDrawn } from './JustDrawn'
import { PageBoundary } from './PageBoundary'
import { notePlace, recoverFocus } from './pageFocus'
import { PageFrame } from './PageFrame'
import { usePageComponent } from './pages'
import styles from './PageStack.module.css'
import { aimScrollKeys } from './scrollKeys'
import { close, stackAtom, type OverlayEntry, type PageEntry, type StackEntry } from './stack'
import { strayTaps } from './strayTaps'
import { PageContext, type Page } from './usePage'

/** Longer than the slide of the style sheet. */
const SLIDE_MS = 360

interface Props {
  /** The page whose tabs the tab routes are. */
  hub?: ComponentType
  /** Shown for a route without a page. */
  notFound?: ComponentType
  /** Shown while the code of a page or overlay is being fetched. */
  loading?: ComponentType
}

/** Draws the open pages and overlays. */
export function PageStack(views: Props) {
  const app = useApp()
  const entries = useAtomValue(stackAtom)
  const { drawn, visible } = useScene(entries)
  const top = entries.findLast((entry) => entry.kind === 'page')?.id ?? 0

  const isDrawnByBrowser = useAtomValue(isDrawnByBrowserAtom)
  useEffect(() => startHistory(app), [app])

  const uppermost = entries.at(-1)?.id
  useLayoutEffect(() => strayTaps(app).dropUntilSeen(uppermost), [app, uppermost])

  useEffect(recoverFocus, [entries])
  useEffect(() => {
    window.addEventListener('keydown', aimScrollKeys)
    return () => window.removeEventListener('keydown', aimScrollKeys)
  }, [])

  return (
    <div
      ref={strayTaps(app).watch}
      className={styles.stack}
      onFocus={notePlace}
      onClickCapture={notePlace}
      data-still={isDrawnByBrowser || undefined}
    >
      {drawn.map((entry) => {
        const state = {
          covered: entry.id < top,
          closing: !entries.includes(entry),
          visible: visible.has(entry.id),
        }
        return entry.kind === 'page' ? (
          <PageView key={entry.id} entry={entry} {...views} {...state} />
        ) : (
          <OverlayView key={entry.id} entry={entry} loading={views.loading} {...state} />
        )
      })}
    </div>
  )
}

/** While pages slide, those that were seen before stay visible, also the closed ones. */
function useScene(entries: readonly StackEntry[]) {
  const app = useApp()
  const [scene, setScene] = useState({ entries, seen: uncovered(entries) })
  const seen = scene.entries === entries ? scene.seen : together(scene.seen, uncovered(entries))
  if (scene.entries !== entries) setScene({ entries, seen })

  useEffect(
    () => app.clock.after(SLIDE_MS, () => setScene({ entries, seen: uncovered(entries) })),
    [app, entries],
  )
  return { drawn: together(seen, entries), visible: new Set(seen.map((entry) => entry.id)) }
}

/** The uppermost page and what lies above it. */
function uncovered(entries: readonly StackEntry[]) {
  const top = entries.findLastIndex((entry) => entry.kind === 'page')
  return entries.slice(Math.max(top, 0))
}

/** The lowest first; the newer form of an entry that is in both. */
function together(older: readonly StackEntry[], newer: readonly StackEntry[]) {
  const byId = new Map([...older, ...newer].map((entry) => [entry.id, entry]))
  return [...byId.values()].toSorted((a, b) => a.id - b.id)
}

interface ViewState {
  covered: boolean
  closing: boolean
  visible: boolean
}

const PageView = memo(function PageView({
  entry,
  hub,
  notFound = Fragment,
  loading = Fragment,
  covered,
  closing,
  visible,
}: ViewState & Props & { entry: PageEntry }) {
  const { route, args } = entry.location
  const component = usePageComponent(route)
  const content = (route.tab ? hub : component) ?? notFound
  const page = useEntryPage(entry, covered, closing)
  const place = covered ? 'below' : closing ? 'right' : 'top'
  return (
    <section
      className={visible ? styles.page : `${styles.page} ${styles.resting}`}
      data-layer
      data-page={entry.name}
      data-place={place}
      data-instant={route.instant || undefined}
      inert={covered || closing}
      onTransitionRun={slideOnce}
    >
      <PageFrame page={page} visible={visible} loading={createElement(loading)}>
        <JustDrawn />
        {createElement(content, content === component ? (args as object) : null)}
      </PageFrame>
    </section>
  )
})

/**
 * A browser begins a slide again if the page changes before it has fixed the start: on a slow phone a page
 * that had just left came back and left once more.
 */
function slideOnce({ target, currentTarget, pseudoElement }: TransitionEvent) {
  if (target !== currentTarget) return
  const movesShade = pseudoElement !== ''
  for (const animation of currentTarget.getAnimations({ subtree: movesShade })) {
    // Animations that follow a scroll have no start time.
    const isTimed = animation.timeline === document.timeline
    if (isTimed && animation.playState === 'running') animation.startTime ??= performance.now()
  }
}

const OverlayView = memo(function OverlayView({
  entry,
  loading = Fragment,
  covered,
  closing,
  visible,
}: ViewState & Pick<Props, 'loading'> & { entry: OverlayEntry }) {
  const page = useEntryPage(entry, covered, closing)
  return (
    <Activity mode={visible ? 'visible' : 'hidden'}>
      <PageContext value={page}>
        <div
          ref={page.scroller}
          className={styles.overlay}
          data-layer
          data-closing={closing || undefined}
          inert={covered || closing}
        >
          <PageBoundary onBroken={page.close}>
            <Suspense fallback={createElement(loading)}>
              <JustDrawn />
              <OverlayContent entry={entry} />
            </Suspense>
          </PageBoundary>
        </div>
      </PageContext>
    </Activity>
  )
})

/** A component of its own, so that a failure of `render` itself is caught. */
function OverlayContent({ entry }: { entry: OverlayEntry }) {
  return entry.render()
}

function useEntryPage(entry: StackEntry, covered: boolean, closing: boolean): Page {
  const app = useApp()
  const scroller = useRef<HTMLDivElement>(null)
  return useMemo(
    () => ({
      id: entry.id,
      name: entry.name,
      location: entry.kind === 'page' ? entry.location : undefined,
      covered,
      closing,
      closed: entry.result,
      scroller,
      close: (result) => close(app, entry.id, result),
    }),
    [app, entry, covered, closing],
  )
}
