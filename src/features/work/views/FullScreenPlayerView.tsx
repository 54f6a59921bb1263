import { useAtomValue } from 'jotai'

import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { usePage } from '../../../navigation/usePage'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { useIsLandscape } from '../../../ui/useScreenSize'
import { useEpisodeTitle } from '../page/useEpisodeTitle'
import { VideoQualityBadge } from '../../video/VideoQualityBadge'
import type { WorkPage } from '../page/workPage'
import { UnlockPanel } from '../unlock/UnlockPanel'
import { EpisodePicture, useIsEpisodeShown } from './EpisodePicture'
import styles from './FullScreenPlayerView.module.css'
import { PictureSurface } from './PictureSurface'
import { PlayerControlPanel } from './PlayerControlPanel'
import { PlayerNotice } from './PlayerNotice'
import { useCurrentPoster } from './useCurrentPoster'
import { usePlaybackOccasion } from './usePlaybackOccasion'
import { useWholeScreen } from './useWholeScreen'

interface Props {
  work: WorkPage
  /** Back to the page of the work. */
  onLeave: () => void
  /** To the list of episodes on that page. */
  onEpisodes: () => void
}

/** The video over the whole screen, in the place of the work's page. */
export function FullScreenPlayerView({ work, onLeave, onEpisodes }: Props) {
  const { video, panel, playback } = work
  const page = usePage()
  const texts = useTexts()
  const names = useSpokenNames()
  const isLandscape = useIsLandscape()
  const { kind } = useAtomValue(playback.atom)
  const poster = useCurrentPoster(work)
  const mayPlay = kind === 'loaded' || kind === 'preparing'
  const isShown = useIsEpisodeShown(work)
  const hasPanel = useAtomValue(panel.isVisibleAtom) && isShown
  useWholeScreen(work, poster?.isPortrait === false ? 'landscape' : 'portrait', onLeave)

  return (
    <section
      aria-label={useEpisodeTitle(work)}
      className={classes(styles.player, hasPanel && styles.withPanel)}
    >
      <EpisodePicture work={work} fit="contain" />
      {mayPlay && <PictureSurface work={work} />}
      <VideoQualityBadge
        video={video}
        occasion={usePlaybackOccasion(work)}
        top={poster?.isPortrait ? 64 : 56}
        right={16}
      />
      <PlayerNotice
        work={work}
        unlocking={<UnlockPanel page={work} isLandscape={isLandscape} onClose={onLeave} />}
      />
      <PlayerControlPanel {...{ work, onLeave, onEpisodes }} isVisible={hasPanel} />
      <IconButton
        className={classes(styles.back, isShown && !hasPanel && styles.hidden)}
        path={imagePath('left')}
        label={texts.empty_panel.default_message.action_title}
        inert={isShown && !hasPanel}
        onPressed={() => page.close()}
      />
      {(kind === 'failed' || kind === 'unavailable') && (
        <IconButton
          className={styles.leave}
          path={imagePath('minimize')}
          label={names.leaveFullScreen}
          onPressed={onLeave}
        />
      )}
    </section>
  )
}
