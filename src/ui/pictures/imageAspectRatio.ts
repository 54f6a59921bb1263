import { atom, useAtomValue } from 'jotai'
import { useMemo } from 'react'

import type { App } from '../../core/app'

/** Width by height of the pictures that were seen, by address. */
const imageAspectRatioCache = atom<ReadonlyMap<string, number>>(new Map())

export function rememberAspectRatio(app: App, url: string, image: HTMLImageElement): void {
  const ratio = image.naturalWidth / image.naturalHeight
  if (!(ratio > 0) || app.store.get(imageAspectRatioCache).get(url) === ratio) return
  app.store.set(imageAspectRatioCache, (known) => new Map(known).set(url, ratio))
}

/** Undefined until the picture has been loaded once. */
export function useAspectRatio(url: string): number | undefined {
  return useAtomValue(useMemo(() => atom((get) => get(imageAspectRatioCache).get(url)), [url]))
}
