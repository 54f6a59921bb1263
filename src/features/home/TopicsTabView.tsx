import { useAtomValue } from 'jotai'
import { useDeferredValue, useLayoutEffect, useRef, type RefObject } from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'
import { useRequests } from '../../core/requests'
import { useApp } from '../../core/useApp'
import { usePage } from '../../navigation/usePage'
import { classes } from '../../ui/classes'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { FloatingPlace } from '../../ui/layers/FloatingPlace'
import { LoadedView } from '../../ui/states/LoadedView'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { freePromos } from '../promotions/freePromos'
import { EmptyWorksView } from '../ranking/EmptyWorksView'
import { PreviewCardsContext, usePreviews } from './previews/usePreviews'
import { TopicSectionView } from './sections/TopicSectionView'
import { scrollToTopRequests } from './tabs'
import { TopicsSkeleton } from './TopicsSkeleton'
import { topicsTab, type TopicsTabContent } from './topicsTab'
import styles from './TopicsTabView.module.css'
import { useHeldPlace } from './useHeldPlace'

interface Props {
  tabId: string
  isActive: boolean
  /** There are no tabs above it. */
  isAlone: boolean
}

/** One tab of the home: its sections one below the other. */
export function TopicsTabView({ tabId, isActive, isAlone }: Props) {
  const scroller = useRef<HTMLDivElement>(null)
  const { store } = useApp()
  const tab = topicsTab(tabId)
  // A covered page hears of nothing new: this draws the tab anew when it is uncovered.
  usePage()
  const previewCards = usePreviews(scroller, isActive)
  useHeldPlace(scroller)
  return (
    <div ref={scroller} className={classes(styles.tab, isAlone && styles.alone)} tabIndex={-1}>
      {isActive && <ScrollToTop scroller={scroller} />}
      <LoadedView source={tab} skeleton={<TopicsSkeleton />} isInView={isActive}>
        {(drawn) => {
          // What has come meanwhile would push all else down a moment later.
          const content = store.get(tab.atom).data ?? drawn
          return content.sections.length > 0 ? (
            <PreviewCardsContext value={previewCards}>
              <Sections scroller={scroller} {...content} />
            </PreviewCardsContext>
          ) : (
            <EmptyWorksView />
          )
        }}
      </LoadedView>
      {isActive && <FloatingPlace />}
    </div>
  )
}

function Sections({
  scroller,
  ...content
}: TopicsTabContent & { scroller: RefObject<HTMLDivElement | null> }) {
  const guard = usePreventMultiTap()
  // Drawing many sections takes a while: the finger goes first.
  const { sections: loaded, shouldShowBottomLoading } = useDeferredValue(content)
  // A promotion may end, or the viewer may subscribe, while its section is on the screen.
  const promos = useAtomValue(freePromos.atom).data
  const sections = loaded.filter(
    ({ items }) => !('freePromo' in items) || promos?.some(({ id }) => id === items.freePromo.id),
  )

  // The sections take the place of a skeleton, which may have been scrolled.
  const isPlaced = useRef(false)
  useLayoutEffect(() => {
    if (!isPlaced.current) scroller.current?.scrollTo({ top: 0, behavior: 'instant' })
    isPlaced.current = true
  }, [scroller])

  return (
    <>
      {sections.map((section) => (
        <div key={section.id} className={styles.section}>
          <TopicSectionView section={section} guard={guard} />
        </div>
      ))}
      {shouldShowBottomLoading && (
        <div className={styles.more}>
          <LoadingSpinner size={24} />
        </div>
      )}
    </>
  )
}

function ScrollToTop({ scroller }: { scroller: RefObject<HTMLDivElement | null> }) {
  useRequests(scrollToTopRequests, () =>
    scroller.current?.scrollTo({ top: 0, behavior: isMotionReduced() ? 'instant' : 'smooth' }),
  )
  return null
}
