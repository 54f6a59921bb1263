/*
 * Shows the playing episode at the top of the work's page, with its controls, quality badge and
 * notice laid over the picture. A toggle of the controls goes through this component, which passes
 * it to the page's panel and also raises the area to its full height. The next scroll of the page
 * lowers it again.
 */
import { useEffect, useRef, useState } from 'react'

import { usePage } from '../../../navigation/usePage'
import { classes } from '../../../ui/classes'
import { VideoQualityBadge } from '../../video/VideoQualityBadge'
import { useEpisodeTitle } from '../page/useEpisodeTitle'
import type { WorkPage } from '../page/workPage'
import { UnlockOverlay } from '../unlock/UnlockOverlay'
import { EpisodePicture } from './EpisodePicture'
import styles from './InlinePlayer.module.css'
import { InlinePlayerControls } from './InlinePlayerControls'
import { PlayerNotice } from './PlayerNotice'
import { useCurrentPoster } from './useCurrentPoster'
import { usePlaybackOccasion } from './usePlaybackOccasion'
import { useScrolled } from './useScrolled'

/**
 * The video at the top of the page. An upright one gives way to what is read below it, down to a strip,
 * and takes its height again for the controls.
 */
export function InlinePlayer({ page, onFullScreen }: { page: WorkPage; onFullScreen: () => void }) {
  const { video, panel } = page
  const { scroller } = usePage()
  const poster = useCurrentPoster(page)
  const [isRaised, setIsRaised] = useState(false)
  const area = useRef<HTMLElement>(null)
  useScrolled(area)

  useEffect(() => {
    // The listener exists only while the area is raised. It removes itself after the first scroll,
    // and the cleanup takes it away if the player unmounts before that.
    if (!isRaised) return undefined
    // Effects run after the elements are mounted, and this one relies on the page having its
    // scroller by then.
    const element = scroller.current!
    const lower = () => setIsRaised(false)
    element.addEventListener('scroll', lower, { once: true })
    return () => element.removeEventListener('scroll', lower)
  }, [isRaised, scroller])

  function togglePanel(stays: boolean) {
    panel.toggle(stays)
    // This also happens when the toggle hides the controls. If the area is raised already, setting
    // true again changes nothing, and the listener of the first tap keeps waiting for the scroll.
    setIsRaised(true)
  }

  return (
    <section
      ref={area}
      aria-label={useEpisodeTitle(page)}
      className={classes(
        styles.area,
        poster?.isPortrait && styles.portrait,
        isRaised && styles.raised,
      )}
    >
      <div className={styles.stage}>
        {poster && <img className={styles.glow} src={poster.url} alt="" />}
        <div className={styles.frame}>
          <EpisodePicture page={page} fit="cover" />
        </div>
        <InlinePlayerControls page={page} onToggle={togglePanel} onFullScreen={onFullScreen} />
        <VideoQualityBadge video={video} occasion={usePlaybackOccasion(page)} top={8} right={8} />
        <PlayerNotice page={page} unlocking={<UnlockOverlay page={page} />} />
      </div>
    </section>
  )
}
