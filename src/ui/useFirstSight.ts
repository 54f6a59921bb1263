import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Runs once, when the component is first seen. Other effects also run when a page that covered the
 * component's page has gone.
 */
export function useFirstSight(onSeen: () => void): void {
  const wasSeen = useRef(false)
  const see = useEffectEvent(onSeen)
  useEffect(() => {
    if (!wasSeen.current) see()
    wasSeen.current = true
  }, [])
}
