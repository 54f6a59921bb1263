/*
 * Shows works in a looping row where a picture shrinks the farther it is from the middle, with the
 * name of the current one below. Short lists are repeated until the row is long enough to loop.
 * React draws the slides once, and the scroll events of the carousel then set their scale directly
 * on the elements.
 */
import type { UseEmblaCarouselType } from 'embla-carousel-react'
import { useEffect } from 'react'

import { Pressable } from '../../../ui/controls/Pressable'
import { thumbnailCardSize } from '../../../ui/lists/thumbnailCardSize'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { useScreenWidth } from '../../../ui/useScreenSize'
import { useCarousel } from './useCarousel'
import styles from './WorkCarousel.module.css'

/**
 * The destination is generic: it is handed back to onSelect untouched, so the carousel needs to
 * know nothing about where it leads.
 */
export interface WorkCarouselItem<Destination> {
  readonly name: string
  readonly thumbnailUrl: string
  readonly destination: Destination
}

interface Props<Destination> {
  items: readonly WorkCarouselItem<Destination>[]
  onSelect: (destination: Destination) => unknown
}

/** How much smaller the neighbours of the middle picture are. */
const SHRINKAGE = 0.3
/** With fewer slides there would be a gap where the row begins again. */
const SLIDES = 6

/** Works in an endless row, the middle one enlarged and with its title. */
export function WorkCarousel<Destination>({ items, onSelect }: Props<Destination>) {
  const { height } = thumbnailCardSize('large', useScreenWidth())
  const { area, carousel, current } = useCarousel({ align: 'center', containScroll: false })

  useEffect(() => {
    if (!carousel) return undefined
    // Called once right away, as the slides need their sizes before the first scroll, and again on
    // reInit, when the positions may have changed.
    const resize = () => resizeSlides(carousel)
    resize()
    carousel.on('scroll', resize).on('reInit', resize)
    return () => void carousel.off('scroll', resize).off('reInit', resize)
  }, [carousel])

  // This has to come after the hooks, which must run on every render. With no items the division
  // below would give Infinity copies.
  if (items.length === 0) return null
  // Four works give 6 / 4 = 1.5, so two copies and 8 slides; six or more are used once.
  const copies = Math.ceil(SLIDES / items.length)
  const slides = Array.from({ length: copies }, () => items).flat()
  // The repeated slides are hidden from screen readers and skipped by the Tab key, so each work is
  // met once, though they can still be pressed. The remainder keeps the title within the list if
  // the current index comes from a longer row: 7 with 6 slides reads slide 1.
  return (
    <div>
      <div ref={area} className={styles.area}>
        <div className={styles.slides} style={{ height }}>
          {slides.map((item, index) => (
            <div key={index} className={styles.slide} aria-hidden={index >= items.length}>
              <Pressable
                className={styles.card}
                aria-label={item.name}
                tabIndex={index < items.length ? 0 : -1}
                onPressed={() => onSelect(item.destination)}
              >
                <NetworkImage url={item.thumbnailUrl} className={styles.image} />
              </Pressable>
            </div>
          ))}
        </div>
      </div>
      <p className={styles.title}>{slides[current % slides.length]!.name}</p>
    </div>
  )
}

/**
 * Writes to the elements without a render, since this runs on each scroll event.
 */
function resizeSlides(carousel: NonNullable<UseEmblaCarouselType[1]>) {
  const { slideLooper } = carousel.internalEngine()
  const snaps = carousel.scrollSnapList()
  const progress = carousel.scrollProgress()
  for (const [index, slide] of carousel.slideNodes().entries()) {
    let distance = snaps[index]! - progress
    // A slide that was moved to the other end of the row is drawn there.
    const moved = slideLooper.loopPoints.find((point) => point.index === index)?.target() ?? 0
    // Seen from progress 0.05, a last slide at 0.9 that was moved to the front is 0.9 - 1.05 =
    // -0.15 away and not 0.85.
    if (moved < 0) distance = snaps[index]! - (1 + progress)
    // The other way round, a first slide at 0 moved behind the end is 0.1 away at progress 0.9.
    if (moved > 0) distance = snaps[index]! + (1 - progress)
    // Turns the distance into slides and stops at one. With 6 snaps, 1/12 is half a step and gives
    // a scale of 0.85; 1/6 or more gives 0.7.
    const steps = Math.min(Math.abs(distance * snaps.length), 1)
    slide.firstElementChild!.setAttribute('style', `scale: ${1 - SHRINKAGE * steps}`)
  }
}
