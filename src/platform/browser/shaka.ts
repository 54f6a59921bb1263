import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021.js'
import address from 'shaka-player/dist/shaka-player.compiled-es2021.js?url'

/** Fetches the code without running it, which would hold up a slow phone for a moment. */
export async function preloadShaka(): Promise<void> {
  const link = document.createElement('link')
  link.rel = 'modulepreload'
  link.href = address
  document.head.append(link)
  await new Promise((resolve) => (link.onload = link.onerror = resolve))
}

export async function loadShaka(): Promise<typeof shaka> {
  await import(/* @vite-ignore */ address)
  return (globalThis as unknown as { shaka: typeof shaka }).shaka
}
