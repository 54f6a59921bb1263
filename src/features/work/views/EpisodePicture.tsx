/*
 * Lays the video surface and, after it in the markup, the current poster, which fades away once
 * the episode itself can be seen. The test for that moment is a hook of its own, so the
 * full-screen views switch their controls on the same condition as the poster.
 */
import { useAtomValue } from 'jotai'

import { FadeOutWrapper } from '../../../ui/pictures/FadeOutWrapper'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { useVideoState } from '../../video/useVideoState'
import { VideoSurface } from '../../video/VideoSurface'
import type { WorkPage } from '../page/workPage'
import styles from './EpisodePicture.module.css'
import { useCurrentPoster } from './useCurrentPoster'
import { usePictureFlight } from './usePictureFlight'

/** Whether the episode shows itself by now, and not its poster. */
export function useIsEpisodeShown({ video, playback }: WorkPage): boolean {
  const { kind } = useAtomValue(playback.atom)
  const hasFrame = useVideoState(video, (state) => state.hasFrame)
  // Neither half is enough alone: a loaded episode without a frame still shows its poster, and so
  // does a video that has a frame while the playback is in another state, such as preparing.
  return kind === 'loaded' && hasFrame
}

/** The episode that plays, and its poster until there is a picture; they fill the parent. */
export function EpisodePicture({ page, fit }: { page: WorkPage; fit: 'cover' | 'contain' }) {
  const poster = useCurrentPoster(page)
  // The returned ref goes on the video's layer alone, so the poster's layer takes no part in the
  // flight.
  const flight = usePictureFlight(page.video)
  const isShown = useIsEpisodeShown(page)
  return (
    <>
      <div ref={flight} className={styles.layer} style={{ '--video-fit': fit }}>
        <VideoSurface video={page.video} className={styles.surface} />
      </div>
      <FadeOutWrapper isVisible={!isShown}>
        <div className={styles.layer}>
          {poster && (
            <NetworkImage
              eager
              fadeIn={0}
              fit={fit}
              placeholder={null}
              url={poster.url}
              width="100%"
              height="100%"
            />
          )}
        </div>
      </FadeOutWrapper>
    </>
  )
}
