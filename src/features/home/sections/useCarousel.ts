import useEmblaCarousel from 'embla-carousel-react'
import { useEffect, useState } from 'react'

type Options = NonNullable<Parameters<typeof useEmblaCarousel>[0]>

/** An endless row of slides, and the index of the current one. It stays while another page covers the row. */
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
  return { area, carousel, current }
}
