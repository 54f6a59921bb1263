import { atom } from 'jotai'
import type { ReactNode } from 'react'

import type { App } from '../../core/app'
import { isOpen } from '../../navigation/stack'
import { ToastContent } from './ToastContent'

interface Toast {
  readonly id: number
  readonly content: ReactNode
  readonly position: 'top' | 'middle'
  readonly duration: number
}

export const toastsAtom = atom<readonly Toast[]>([])

let lastId = 0

interface ToastOptions {
  /** Address of a vector picture before the message. */
  iconPath?: string
  secondLine?: string
  /** The `id` of the page to which the notice belongs: once that is closed, nothing is shown. */
  pageId?: number
}

/** A short notice at the top of the screen; false when the page to which it belongs is closed. */
export function showToast(
  app: App,
  message: string,
  { iconPath, secondLine, pageId }: ToastOptions = {},
): boolean {
  if (pageId !== undefined && !isOpen(app, pageId)) return false
  showToastView(app, <ToastContent title={message} subtitle={secondLine} iconPath={iconPath} />)
  return true
}

/** A notice with a look of its own; the returned function ends it early. */
export function showToastView(
  app: App,
  content: ReactNode,
  { position = 'top', duration = 2750 }: { position?: Toast['position']; duration?: number } = {},
): () => void {
  lastId += 1
  const toast = { id: lastId, content, position, duration }
  app.store.set(toastsAtom, (toasts) => [...toasts, toast])
  const end = () => app.store.set(toastsAtom, (toasts) => toasts.filter((other) => other !== toast))
  app.clock.after(duration, end)
  return end
}
