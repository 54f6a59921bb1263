import { purchasing } from '../../../core/purchasing'
import { isAwayAtom } from '../../../core/runState'
import { track } from '../../../net/track'
import { holdVideo } from '../../video/holdVideo'
import type { PageContext } from './pageContext'
import type { Playback } from './playback'

const PATIENCE_MS = 1_000

/** In the background the video rests, unless it plays on in a small window over the other apps. */
export function restInBackground({ app, life, video }: PageContext, { rest }: Playback): void {
  const { store, clock } = app
  let stopWaiting = () => {}
  let inWindowSince: Date | undefined

  const unfollow = store.sub(isAwayAtom, () => {
    stopWaiting()
    if (!store.get(isAwayAtom)) return void video.leavePictureInPicture()
    stopWaiting = clock.after(PATIENCE_MS, () => {
      if (store.get(isAwayAtom) && !video.state().isInPictureInPicture) rest()
    })
  })
  life.atEnd(unfollow, () => stopWaiting())

  video.listen(() => {
    const { isInPictureInPicture } = video.state()
    if (isInPictureInPicture) inWindowSince ??= clock.now()
    else if (inWindowSince) {
      const duration = String(clock.now().getTime() - inWindowSince.getTime())
      inWindowSince = undefined
      track.event(app, 'pipUsage', { duration })
    }
  })
}

/** An episode may open below the store's sheet: its video waits until the purchase is over. */
export function restWhilePaying({ app, life, video }: PageContext, { togglePlay }: Playback): void {
  const { store } = app
  let release = () => false
  const unfollow = store.sub(purchasing.atom, () => {
    if (store.get(purchasing.atom)) release = holdVideo(video)
    // Whoever pays in another app hears nothing before they are back.
    else if (release()) togglePlay()
  })
  life.atEnd(unfollow, () => release())
}
