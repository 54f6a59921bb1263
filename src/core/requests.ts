import { atom, useAtomValue, type Atom } from 'jotai'
import { useEffect, useEffectEvent } from 'react'

import type { App } from './app'
import { useApp } from './useApp'

interface Request<T> {
  readonly value: T
}

export interface Requests<T> {
  /** The waiting requests, oldest first. */
  readonly atom: Atom<readonly Request<T>[]>
  add(app: App, value: T): void
  /** Removes a request; false when it has been removed already. */
  take(app: App, request: Request<T>): boolean
  /** Drops those that wait. */
  clear(app: App): void
}

/**
 * Requests from actions to the screen, such as for a dialog. Each is handled once; two equal ones in a
 * row are two.
 */
export function requests<T>(): Requests<T> {
  const waiting = atom<readonly Request<T>[]>([])
  return {
    atom: waiting,
    add: (app, value) => app.store.set(waiting, (list) => [...list, { value }]),
    take(app, request) {
      const list = app.store.get(waiting)
      if (!list.includes(request)) return false
      app.store.set(
        waiting,
        list.filter((other) => other !== request),
      )
      return true
    },
    clear: (app) => app.store.set(waiting, []),
  }
}

/** Handles each request once, those that wait already included. The returned function ends that. */
export function handleRequests<T>(
  app: App,
  queue: Requests<T>,
  handle: (value: T) => void,
): () => void {
  const handleAll = () => {
    for (const request of app.store.get(queue.atom))
      if (queue.take(app, request)) handle(request.value)
  }
  handleAll()
  return app.store.sub(queue.atom, handleAll)
}

/** Handles each request once, also one that was there before the component. */
export function useRequests<T>(queue: Requests<T>, handle: (value: T) => void): void {
  const app = useApp()
  const waiting = useAtomValue(queue.atom)
  const onRequest = useEffectEvent(handle)
  useEffect(() => {
    for (const request of waiting) if (queue.take(app, request)) onRequest(request.value)
  }, [app, queue, waiting])
}
