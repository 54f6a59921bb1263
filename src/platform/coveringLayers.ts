const layers = new Set<() => void>()
const waiting = new Set<() => void>()

/** For what a vendor draws over the app, such as the store's sheet: Back is meant for it, not for the app. */
export function takeBack(onBack: () => void): () => void {
  layers.add(onBack)
  return () => {
    layers.delete(onBack)
    if (layers.size > 0) return
    waiting.forEach((goOn) => goOn())
    waiting.clear()
  }
}

/** Settles when none of these layers is left; undefined while there is none. */
export function whenUncovered(): Promise<void> | undefined {
  if (layers.size === 0) return undefined
  return new Promise((resolve) => waiting.add(resolve))
}

/** To the uppermost of these layers; false when there is none that takes it. */
export function offerBack(): boolean {
  const onBack = Array.from(layers).at(-1)
  onBack?.()
  return onBack !== undefined
}
