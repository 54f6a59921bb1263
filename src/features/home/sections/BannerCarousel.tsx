import { Suspense } from 'react'

import { useApp } from '../../../core/useApp'
import { rememberAspectRatio, useAspectRatio } from '../../../ui/pictures/imageAspectRatio'
import { lazyView } from '../../../ui/lazyView'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { Pressable } from '../../../ui/controls/Pressable'
import type { BannerTopicItem, TopicDestination } from '../topicSection'
import styles from './BannerCarousel.module.css'
import { useDestinationName } from './destinationName'

const SlidingBanners = lazyView(async () => (await import('./SlidingBanners')).SlidingBanners)

interface Props {
  items: readonly BannerTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}

/** Banners that move on by themselves; the first one stands before they can. */
export function BannerCarousel({ items, onSelect }: Props) {
  const first = items[0]!
  const ratio = useAspectRatio(first.thumbnailUrl) ?? 16 / 9
  const slides = items.map((item, index) => (
    <Banner key={index} index={index} item={item} onSelect={onSelect} />
  ))
  return (
    <div style={{ '--ratio': ratio }}>
      {items.length === 1 ? (
        slides
      ) : (
        <Suspense fallback={<div className={styles.resting}>{slides[0]}</div>}>
          <SlidingBanners>{slides}</SlidingBanners>
        </Suspense>
      )}
    </div>
  )
}

function Banner({
  index,
  item: { thumbnailUrl, destination },
  onSelect,
}: {
  index: number
  item: BannerTopicItem
  onSelect: Props['onSelect']
}) {
  const app = useApp()
  return (
    <div className={styles.slide}>
      <Pressable
        className={styles.banner}
        aria-label={useDestinationName(destination, index)}
        onPressed={() => onSelect(destination)}
      >
        <NetworkImage
          eager
          url={thumbnailUrl}
          className={styles.image}
          onLoaded={(image) => rememberAspectRatio(app, thumbnailUrl, image)}
        />
      </Pressable>
    </div>
  )
}
