import { useAtomValue } from 'jotai'
import { useEffect, useRef } from 'react'

import type { Loadable, LoadableSource } from './loadable'
import { onReturn } from './runState'
import { useApp } from './useApp'

/**
 * Loads what the component shows. What failed or is too old is loaded again when its page comes back into
 * view, or the viewer to the app, and what failed also when the connection is back. Another viewer's data is
 * fetched by itself. While `isInView` is false, as for a tab beside the shown one, nothing is loaded again.
 */
export function useLoaded<T>(source: LoadableSource<T>, isInView = true): Loadable<T> {
  const app = useApp()
  const loadable = useAtomValue(source.atom)
  const isIdle = loadable.state === 'idle'
  const wasSeen = useRef(false)
  useEffect(() => {
    const ensure = () => void source.ensure(app)
    if (isInView || !wasSeen.current) ensure()
    wasSeen.current = true
    if (!isInView) return undefined
    const stops = [
      onReturn(app, ensure),
      app.platform.connection.onRestored(() => {
        if (app.store.get(source.atom).state === 'error') ensure()
      }),
    ]
    return () => stops.forEach((stop) => stop())
  }, [app, source, isInView])
  useEffect(() => {
    if (isIdle && isInView) void source.ensure(app)
  }, [app, source, isIdle, isInView])
  return loadable
}
