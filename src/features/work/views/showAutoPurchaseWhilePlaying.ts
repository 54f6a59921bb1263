import type { App } from '../../../core/app'
import { isLandscape } from '../../../ui/useScreenSize'
import type { WorkPage } from '../page/workPage'
import { showAutoPurchaseSettings } from '../unlock/showAutoPurchaseSettings'

/** Lets the viewer set the automatic purchase while an episode plays: with its end it may be at work. */
export function showAutoPurchaseWhilePlaying(
  app: App,
  { video }: WorkPage,
  seasonId: string,
): void {
  const settings = showAutoPurchaseSettings(app, seasonId, { isLandscape: isLandscape() })
  const stop = video.listen((event) => {
    if (event === 'ended') settings.close()
  })
  void settings.result.then(stop)
}
