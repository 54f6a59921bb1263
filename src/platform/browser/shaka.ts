import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021.js'
import address from 'shaka-player/dist/shaka-player.compiled-es2021.js?url'

/**
 * Fetches the code, and runs it when nothing else is to be done: that holds up a slow phone for half a
 * second, which the first film would have to wait.
 */
export async function preloadShaka(): Promise<void> {
  const link = document.createElement('link')
  link.rel = 'modulepreload'
  link.href = address
  link.fetchPriority = 'low'
  document.head.append(link)
  await new Promise((resolve) => (link.onload = link.onerror = resolve))
  await new Promise((resolve) => (window.requestIdleCallback ?? setTimeout)(resolve))
  await loadShaka().catch(() => {})
}

export async function loadShaka(): Promise<typeof shaka> {
  await import(/* @vite-ignore */ address)
  return (globalThis as unknown as { shaka: typeof shaka }).shaka
}
