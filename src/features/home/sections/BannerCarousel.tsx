import { Suspense, useEffect, useRef, useState } from 'react'

import { useApp } from '../../../core/useApp'
import { classes } from '../../../ui/classes'
import { Pressable } from '../../../ui/controls/Pressable'
import { lazyView } from '../../../ui/lazyView'
import { rememberAspectRatio, useAspectRatio } from '../../../ui/pictures/imageAspectRatio'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { whenQuiet } from '../../../ui/whenQuiet'
import type { BannerTopicItem, TopicDestination } from '../topicSection'
import styles from './BannerCarousel.module.css'
import { useDestinationNames } from './destinationNames'

const BannerMotion = lazyView(async () => (await import('./BannerMotion')).BannerMotion)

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
  const area = useRef<HTMLDivElement>(null)
  const [pictures, setPictures] = useState(1)
  useEffect(() => {
    if (pictures >= items.length) return undefined
    let isLeft = false
    void whenQuiet(app, PATIENCE_MS)
      .then(BannerMotion.preload)
      .then(() => isLeft || setPictures(pictures + 1))
    return () => void (isLeft = true)
  }, [app, pictures, items.length])
  const isMoving = pictures > 1 && items.length > 1
  const fetchAll = () => isMoving && setPictures(items.length)
  return (
    <div style={{ '--ratio': ratio }} onPointerDown={fetchAll} onFocus={fetchAll}>
      <div ref={area} className={classes(styles.area, isMoving && styles.moving)}>
        <div className={styles.slides}>
          {/* The first one stays the same element: made anew, its picture would vanish for a moment. */}
          {(isMoving ? items : [first]).map((item, index) => (
            <Banner
              key={index}
              index={index}
              item={item}
              hasPicture={index < pictures}
              onSelect={onSelect}
            />
          ))}
        </div>
      </div>
      {items.length > 1 && (
        <div className={styles.dots} aria-hidden>
          <Suspense>{isMoving && <BannerMotion area={area} count={items.length} />}</Suspense>
        </div>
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
