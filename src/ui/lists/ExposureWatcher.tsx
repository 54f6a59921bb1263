import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'

interface Props {
  onShown: () => void
  onHidden?: () => void
  className?: string
  children: ReactNode
}

const steps = Array.from({ length: 101 }, (_, index) => index / 100)

/**
 * Reports when its content has really been seen: half of it, or half a screen of it. It is hidden when
 * nothing of it is left on screen, when another page covers it and when it is removed.
 */
export function ExposureWatcher({ onShown, onHidden, className, children }: Props) {
  const area = useRef<HTMLDivElement>(null)
  const show = useEffectEvent(onShown)
  const hide = useEffectEvent(() => onHidden?.())

  useEffect(() => {
    let shown = false
    function update(visible: boolean) {
      if (visible === shown) return
      shown = visible
      if (shown) show()
      else hide()
    }
    const observer = new IntersectionObserver(
      (entries) => {
        const { intersectionRatio, intersectionRect, rootBounds } = entries.at(-1)!
        const screen = rootBounds?.height ?? window.innerHeight
        if (intersectionRatio >= 0.5 || intersectionRect.height >= screen / 2) update(true)
        else if (intersectionRatio <= 0) update(false)
      },
      { threshold: steps },
    )
    observer.observe(area.current!)
    return () => {
      observer.disconnect()
      update(false)
    }
  }, [])

  return (
    <div ref={area} className={className}>
      {children}
    </div>
  )
}
