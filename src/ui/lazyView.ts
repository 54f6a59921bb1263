import { createElement, lazy, useState, type ComponentType } from 'react'

import { perApp } from '../core/app'
import { fetchCode } from '../core/fetchCode'
import { useApp } from '../core/useApp'

/**
 * A component in a chunk of its own. When it is to be drawn and its chunk can't be fetched, it tries
 * again every second; what it stands in shows something meanwhile. Once fetched, it is drawn at once.
 */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> & { preload: () => Promise<void> } {
  let loaded: ComponentType<Props> | undefined
  let loading: Promise<{ default: ComponentType<Props> }> | undefined
  const fetch = () =>
    (loading ??= load().then(
      (component) => {
        loaded = component
        return { default: component }
      },
      (error: unknown) => {
        loading = undefined
        throw error
      },
    ))
  const waiting = perApp(
    (app) => lazy(() => fetchCode(app, fetch)) as unknown as ComponentType<Props>,
  )

  function View(props: Props) {
    const app = useApp()
    const [Content] = useState(() => loaded ?? waiting(app))
    return createElement(Content, props)
  }
  return Object.assign(View, {
    async preload() {
      await fetch().catch(() => {})
    },
  })
}
