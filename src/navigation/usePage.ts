import { createContext, useContext, type RefObject } from 'react'

import type { Location } from './route'

export interface Page<Result = unknown> {
  readonly id: number
  readonly name: string
  /** Undefined for a dialog or sheet. */
  readonly location?: Location
  /** Another page lies above, or is just sliding over it. */
  readonly covered: boolean
  /** It is closed and plays its way out; `open` of a dialog is `!closing`. */
  readonly closing: boolean
  /** Settles when it leaves the stack. */
  readonly closed: Promise<unknown>
  /** What scrolls the page. */
  readonly scroller: RefObject<HTMLDivElement | null>
  close(result?: Result): void
}

export const PageContext = createContext<Page | null>(null)

/** The page, dialog or sheet in which the component stands. */
export function usePage<Result = unknown>(): Page<Result> {
  const page = useContext(PageContext)
  if (!page) throw new Error('usePage needs a PageStack above it')
  return page
}
