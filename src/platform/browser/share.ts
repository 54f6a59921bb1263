/*
 * Opens the browser's share sheet with a text and the pictures that load in time, and copies the
 * link where there is no sheet or it fails.
 */
import type { Share } from '../share'
import { copyText } from './clipboard'

/** A browser opens the share sheet only within five seconds of the tap. */
const PICTURE_TIMEOUT_MS = 2_500

export function browserShare(fetch: typeof globalThis.fetch): Share {
  async function readPicture(url: string, index: number): Promise<File[]> {
    try {
      const response = await fetch(url, { signal: AbortSignal.timeout(PICTURE_TIMEOUT_MS) })
      const picture = await response.blob()
      if (!response.ok || !picture.type.startsWith('image/')) return []
      const ending = picture.type.slice('image/'.length)
      // The type gives the ending: the first picture, if it is `image/png`, becomes `0.png`.
      return [new File([picture], `${index}.${ending}`, { type: picture.type })]
    } catch {
      return []
    }
  }

  return {
    async share({ text, link, pictures = [] }) {
      if (!('share' in navigator)) return copy(link)
      // Loaded side by side, so that slow pictures share one time limit instead of adding theirs
      // up. A failed one is an empty list, which `flat` drops.
      const files = (await Promise.all(pictures.map(readPicture))).flat()
      const withFiles = { text, files }
      try {
        await navigator.share(navigator.canShare?.(withFiles) ? withFiles : { text })
        return 'shared'
      } catch (reason) {
        // A sheet closed without sharing ends here, and the clipboard stays as it was.
        if ((reason as Error).name === 'AbortError') return 'dismissed'
        return copy(link)
      }
    },
  }
}

async function copy(link: string): Promise<'copied'> {
  await copyText(link)
  return 'copied'
}
