import { lazy, type ComponentType } from 'react'

import { fetchCode } from '../core/fetchCode'

/**
 * A component in a chunk of its own. When it is to be drawn and its chunk can't be fetched, it tries
 * again every second; what it stands in shows something meanwhile.
 */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> & { preload(): void } {
  let loading: Promise<{ default: ComponentType<Props> }> | undefined
  const fetch = () =>
    (loading ??= load().then(
      (component) => ({ default: component }),
      (error: unknown) => {
        loading = undefined
        throw error
      },
    ))
  return Object.assign(lazy(() => fetchCode(fetch)) as unknown as ComponentType<Props>, {
    preload: () => void fetch().catch(() => {}),
  })
}
