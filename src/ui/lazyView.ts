import { lazy, type ComponentType } from 'react'

const RETRY = 1000

/**
 * A component in a chunk of its own. When the chunk can't be fetched it tries again every second, so
 * that a lost connection delays a dialog and doesn't break the screen below it.
 */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> & { preload(): void } {
  let loading: Promise<{ default: ComponentType<Props> }> | undefined
  const fetch = () => (loading ??= persist(load))
  return Object.assign(lazy(fetch) as unknown as ComponentType<Props>, {
    preload: () => void fetch(),
  })
}

async function persist<Props>(load: () => Promise<ComponentType<Props>>) {
  for (;;) {
    try {
      return { default: await load() }
    } catch {
      await new Promise((resolve) => {
        setTimeout(resolve, RETRY)
      })
    }
  }
}
