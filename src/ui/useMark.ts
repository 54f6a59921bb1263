import { useRef } from 'react'

import { useRemoval } from './useRemoval'

/**
 * Remembers whether something happened while the component was there, and says so when it is gone:
 *
 *     const choose = useMark((chosen) => track.marketing(app, chosen ? 'done' : 'left'))
 */
export function useMark(onRemoved: (wasMarked: boolean) => void): () => void {
  const wasMarked = useRef(false)
  useRemoval(() => onRemoved(wasMarked.current))
  return () => {
    wasMarked.current = true
  }
}
