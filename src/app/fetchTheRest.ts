import type { App } from '../core/app'
import { whenAtom } from '../core/whenAtom'
import { startPageAtom } from '../navigation/startPage'
import { loadFonts } from '../ui/fonts'
import { whenQuiet } from '../ui/whenQuiet'
import { preloadOtherPages } from './pages'

const PATIENCE_MS = 15_000

/** Fetches what no screen shows yet, once the first one is complete. */
export async function fetchTheRest(app: App): Promise<void> {
  await whenAtom(app, startPageAtom, ({ state }) => state === 'data')
  await whenQuiet(app, PATIENCE_MS)
  preloadOtherPages()
  await loadFonts()
  await app.platform.video.preload()
}
