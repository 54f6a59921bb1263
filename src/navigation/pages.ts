import { atom, useAtomValue } from 'jotai'
import type { ComponentType } from 'react'

import type { App } from '../core/app'
import type { Route } from './route'

export interface BoundPage {
  readonly route: Route
  readonly component: ComponentType & { preload?: () => Promise<void> }
}

/** Null until pages are bound; all routes count as having one until then. */
const pagesAtom = atom<ReadonlyMap<Route, ComponentType> | null>(null)

/** Binds a component to its route; it gets the route's arguments as its properties. */
export function page<Args extends object, Result>(
  route: Route<Args, Result>,
  component: ComponentType<Args>,
): BoundPage {
  return { route: route, component: component as ComponentType }
}

export function bindPages(app: App, pages: readonly BoundPage[]): void {
  app.store.set(pagesAtom, new Map(pages.map(({ route, component }) => [route, component])))
}

/** Binds more pages, such as those that only some builds have. */
export function addPages(app: App, pages: readonly BoundPage[]): void {
  const added = pages.map(({ route, component }) => [route, component] as const)
  app.store.set(pagesAtom, (known) => new Map([...(known ?? []), ...added]))
}

/** Whether the route leads anywhere; do not show what would lead to one that doesn't. */
export function hasPage<Args, Result>(app: App, route: Route<Args, Result>): boolean {
  return app.store.get(pagesAtom)?.has(route) ?? true
}

export function useHasPage<Args, Result>(route: Route<Args, Result>): boolean {
  return useAtomValue(pagesAtom)?.has(route) ?? true
}

export function usePageComponent(route: Route | undefined): ComponentType | undefined {
  const pages = useAtomValue(pagesAtom)
  return route && pages?.get(route)
}
