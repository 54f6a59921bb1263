import { useInsertionEffect, useRef } from 'react'

/**
 * Runs once when the component is gone for good. Other clean-ups also run when another page covers
 * the component's page.
 */
export function useRemoval(onRemoved: () => void): void {
  const latest = useRef(onRemoved)
  useInsertionEffect(() => {
    latest.current = onRemoved
  })
  // React forbids updates at this moment.
  useInsertionEffect(() => () => queueMicrotask(() => latest.current()), [])
}
