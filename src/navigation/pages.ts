import { atom, useAtomValue } from 'jotai'
import type { ComponentType } from 'react'

import type { App } from '../core/app'
import type { Route } from './route'

export interface BoundPage {
  readonly route: Route
  readonly component: ComponentType & { preload?: () => Promise<void> }
}

const pagesAtom = atom<ReadonlyMap<Route, ComponentType>>(new Map())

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

/** Binds more pages, such as those for testers: they come some time after the start, if at all. */
export function addPages(app: App, pages: readonly BoundPage[]): void {
  const added = pages.map(({ route, component }) => [route, component] as const)
  app.store.set(pagesAtom, (known) => new Map([...known, ...added]))
}

/** For a way to pages that may be added later; all others are there from the start. */
export function useHasPage(route: Route): boolean {
  return useAtomValue(pagesAtom).has(route)
}

export function usePageComponent(route: Route | undefined): ComponentType | undefined {
  const pages = useAtomValue(pagesAtom)
  return route && pages.get(route)
}
