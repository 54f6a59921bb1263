/*
 * Lays the video, its poster, the controls, the quality badge and the notice over each other at
 * the top of the page. The playback state and the video's own state together decide when the
 * poster gives way. A tap on the picture toggles the shared control panel and raises the area,
 * which stays raised until the page is next scrolled.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'

import { usePage } from '../../navigation/usePage'
import { classes } from '../../ui/classes'
import { FadeOutWrapper } from '../../ui/pictures/FadeOutWrapper'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { useEpisodeTitle } from '../player/useEpisodeTitle'
import { useVideoState } from '../player/useVideoState'
import { VideoQualityBadge } from '../player/VideoQualityBadge'
import { VideoSurface } from '../player/VideoSurface'
import type { WorkPage } from '../player/workPage'
import { UnlockOverlay } from '../unlock/UnlockOverlay'
import styles from './InlinePlayer.module.css'
import { InlinePlayerControls } from './InlinePlayerControls'
import { PlayerNotice } from './PlayerNotice'
import { useCurrentPoster } from './useCurrentPoster'
import { usePlaybackOccasion } from './usePlaybackOccasion'
import { usePictureFlight } from './usePictureFlight'

/**
 * The video at the top of the page. An upright one gives way to what is read below it, down to a strip,
 * and takes its height again for the controls.
 */
export function InlinePlayer({ work, onFullScreen }: { work: WorkPage; onFullScreen: () => void }) {
  const { video, panel, playback } = work
  const { scroller } = usePage()
  const { kind } = useAtomValue(playback.atom)
  const poster = useCurrentPoster(work)
  const flight = usePictureFlight(video)
  const hasFrame = useVideoState(video, (state) => state.hasFrame)
  // Either condition alone is not enough: the poster covers the surface until the episode is
  // loaded and the video also has a frame to show. Without the second, an empty surface could
  // appear between the two.
  const isShown = kind === 'loaded' && hasFrame
  const [isRaised, setIsRaised] = useState(false)

  // Listens only while the area is raised, so ordinary scrolling sets no state here.
  useEffect(() => {
    if (!isRaised) return undefined
    // The page's scroller must be mounted by the time this effect runs; the assertion relies on
    // it.
    const element = scroller.current!
    const lower = () => setIsRaised(false)
    element.addEventListener('scroll', lower, { once: true })
    // Needed when the component goes before any scroll. After a scroll `once` has already removed
    // the listener, and removing it again does nothing.
    return () => element.removeEventListener('scroll', lower)
  }, [isRaised, scroller])

  // The area is raised by a tap that hides the controls, too. Only a scroll lowers it, so hiding
  // them doesn't make the picture jump.
  function togglePanel() {
    panel.toggle()
    setIsRaised(true)
  }

  return (
    <section
      aria-label={useEpisodeTitle(work)}
      className={classes(
        styles.area,
        poster?.isPortrait ? styles.portrait : styles.landscape,
        isRaised && styles.raised,
      )}
    >
      <div className={styles.stage}>
        {poster && <img key={poster.url} className={styles.glow} src={poster.url} alt="" />}
        <div className={styles.frame}>
          <div ref={flight} className={styles.video}>
            <VideoSurface video={video} className={styles.surface} />
          </div>
          <FadeOutWrapper isVisible={!isShown}>
            <div className={styles.poster}>
              {poster && (
                <NetworkImage
                  eager
                  fadeIn={0}
                  placeholder={null}
                  url={poster.url}
                  width="100%"
                  height="100%"
                />
              )}
            </div>
          </FadeOutWrapper>
        </div>
        <InlinePlayerControls work={work} onToggle={togglePanel} onFullScreen={onFullScreen} />
        <VideoQualityBadge video={video} occasion={usePlaybackOccasion(work)} top={8} right={8} />
        <PlayerNotice work={work} unlocking={<UnlockOverlay page={work} />} />
      </div>
    </section>
  )
}
