import useEmblaCarousel, { type UseEmblaCarouselType } from 'embla-carousel-react'
import { useEffect, useState } from 'react'

type Options = NonNullable<Parameters<typeof useEmblaCarousel>[0]>

/**
 * An endless row of slides, and the index of the current one. It stays while another page covers the row, and
 * turns to the slide that keys or a screen reader come to.
 */
export function useCarousel(wanted: Options) {
  // The row is made anew when it is uncovered, from this very object.
  const [options] = useState<Options>({ loop: true, ...wanted })
  const [area, carousel] = useEmblaCarousel(options)
  const [current, setCurrent] = useState(0)

  useEffect(() => {
    if (!carousel) return undefined
    const settle = () => {
      options.startIndex = carousel.selectedScrollSnap()
      setCurrent(options.startIndex)
    }
    carousel.on('select', settle)
    return () => void carousel.off('select', settle)
  }, [carousel, options])

  useEffect(() => {
    if (!carousel) return undefined
    const row = carousel.rootNode()
    const stop = new AbortController()
    // The browser scrolls to what gets the focus, beside what the carousel has moved.
    row.addEventListener('scroll', () => row.scrollTo(0, 0), stop)
    row.addEventListener('focusin', () => turnToFocus(carousel), stop)
    return () => stop.abort()
  }, [carousel])
  return { area, carousel, current }
}

function turnToFocus(carousel: NonNullable<UseEmblaCarouselType[1]>) {
  const slides = carousel.slideNodes()
  // A finger's tap opens the slide where it is.
  const wanted = slides.findIndex((slide) => slide.querySelector(':focus-visible'))
  if (wanted !== -1) carousel.scrollTo(wanted)
}
