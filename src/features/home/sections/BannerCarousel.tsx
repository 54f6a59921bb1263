import { Suspense, useEffect, useState } from 'react'

import { useApp } from '../../../core/useApp'
import { Pressable } from '../../../ui/controls/Pressable'
import { lazyView } from '../../../ui/lazyView'
import { rememberAspectRatio, useAspectRatio } from '../../../ui/pictures/imageAspectRatio'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { whenQuiet } from '../../../ui/whenQuiet'
import type { BannerTopicItem, TopicDestination } from '../topicSection'
import styles from './BannerCarousel.module.css'
import { useDestinationNames } from './destinationNames'

const SlidingBanners = lazyView(async () => (await import('./SlidingBanners')).SlidingBanners)

interface Props {
  items: readonly BannerTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}

const PATIENCE_MS = 15_000

/**
 * Banners that move on by themselves; the first one stands before they can. The pictures of the others
 * come one by one after all that is on the screen, unless a finger or key asks for them.
 */
export function BannerCarousel({ items, onSelect }: Props) {
  const app = useApp()
  const first = items[0]!
  const ratio = useAspectRatio(first.thumbnailUrl) ?? 16 / 9
  const [pictures, setPictures] = useState(1)
  useEffect(() => {
    if (pictures >= items.length) return undefined
    let isLeft = false
    void whenQuiet(app, PATIENCE_MS).then(() => isLeft || setPictures(pictures + 1))
    return () => void (isLeft = true)
  }, [app, pictures, items.length])
  const slides = items.map((item, index) => (
    <Banner
      key={index}
      index={index}
      item={item}
      hasPicture={index < pictures}
      onSelect={onSelect}
    />
  ))
  const resting = <div className={items.length > 1 ? styles.resting : undefined}>{slides[0]}</div>
  // While one rests alone, the finger must find it in its place.
  const fetchAll = () => pictures > 1 && setPictures(items.length)
  return (
    <div style={{ '--ratio': ratio }} onPointerDown={fetchAll} onFocus={fetchAll}>
      {pictures === 1 ? (
        resting
      ) : (
        <Suspense fallback={resting}>
          <SlidingBanners>{slides}</SlidingBanners>
        </Suspense>
      )}
    </div>
  )
}

function Banner({
  index,
  item: { thumbnailUrl, destination },
  hasPicture,
  onSelect,
}: {
  index: number
  item: BannerTopicItem
  hasPicture: boolean
  onSelect: Props['onSelect']
}) {
  const app = useApp()
  const nameOf = useDestinationNames()
  return (
    <div className={styles.slide}>
      <Pressable
        className={styles.banner}
        aria-label={nameOf(destination, index)}
        onPressed={() => onSelect(destination)}
      >
        {/* The box stays under a finger that asks for the picture. */}
        <NetworkImage
          eager
          url={hasPicture ? thumbnailUrl : ''}
          errorView={hasPicture ? undefined : null}
          className={styles.image}
          onLoaded={(image) => rememberAspectRatio(app, thumbnailUrl, image)}
        />
      </Pressable>
    </div>
  )
}
