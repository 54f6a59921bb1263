import { useRef } from 'react'

import { useRemoval } from './useRemoval'

/**
 * Remembers whether something happened while the component was there, and says so when it is gone:
 *
 *     const choose = useMark((chosen) => track.marketing(app, chosen ? 'done' : 'left'))
 */
export function useMark(onRemoved: (marked: boolean) => void): () => void {
  const marked = useRef(false)
  useRemoval(() => onRemoved(marked.current))
  return () => {
    marked.current = true
  }
}
