import { Suspense } from 'react'

import { lazyView } from '../../../ui/lazyView'
import { thumbnailCardSize } from '../../../ui/lists/thumbnailCardSize'
import { useScreenWidth } from '../../../ui/useScreenSize'
import type { PanelTopicItem, TopicDestination } from '../topicSection'

const WorkCarousel = lazyView(
  async () => (await import('./WorkCarousel')).WorkCarousel<TopicDestination>,
)

/** Works in an endless row, the middle one enlarged. */
export function PanelCarousel({
  items,
  onSelect,
}: {
  items: readonly PanelTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}) {
  const { height } = thumbnailCardSize('large', useScreenWidth())
  return (
    // The line of the title stands below the pictures.
    <div style={{ minHeight: `calc(${height}px + 8px + 0.875rem * 1.46)` }}>
      <Suspense fallback={null}>
        <WorkCarousel items={items} onSelect={onSelect} />
      </Suspense>
    </div>
  )
}
