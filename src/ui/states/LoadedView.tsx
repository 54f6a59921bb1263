import type { ReactNode } from 'react'

import type { LoadableSource } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { ErrorView } from './ErrorView'
import { LoadingView } from './LoadingView'

interface Props<T> {
  source: LoadableSource<T>
  skeleton?: ReactNode
  /** False for a tab beside the shown one: it loads nothing again. */
  isInView?: boolean
  children: (data: T) => ReactNode
}

/**
 * Loads what it shows: a skeleton until it is there, and an error with a retry where there is nothing
 * to show. A refresh, and one that fails, leaves the content as it is.
 */
export function LoadedView<T>({
  source,
  skeleton = <LoadingView />,
  isInView,
  children,
}: Props<T>) {
  const app = useApp()
  const { state, data, error } = useLoaded(source, isInView)
  if (data !== undefined) return children(data)
  if (state === 'error') return <ErrorView error={error} onRetry={() => source.retry(app)} />
  return skeleton
}
