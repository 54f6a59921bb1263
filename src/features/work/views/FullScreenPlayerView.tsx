/*
 * Composes the full-screen player from the picture, the touch surface, the quality badge, the
 * notice and the control panel, and decides which of them may appear. The playback kind and the
 * presence of a picture drive these choices. The panel brings its own button for leaving, but it
 * stays hidden when playback failed or is unavailable, so a separate one appears then. The back
 * button closes the whole page, while leaving only returns to the page of the work.
 */
import { useAtomValue } from 'jotai'

import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { usePage } from '../../../navigation/usePage'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { useIsLandscape } from '../../../ui/useScreenSize'
import { VideoQualityBadge } from '../../video/VideoQualityBadge'
import { useEpisodeTitle } from '../page/useEpisodeTitle'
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
  page: WorkPage
  /** Back to the page of the work. */
  onLeave: () => void
  /** To the list of episodes on that page. */
  onEpisodes: () => void
}

/** The video over the whole screen, in the place of the work's page. */
export function FullScreenPlayerView({ page, onLeave, onEpisodes }: Props) {
  const { video, panel, playback } = page
  const place = usePage()
  const texts = useTexts()
  const names = useSpokenNames()
  const isLandscape = useIsLandscape()
  const { kind } = useAtomValue(playback.atom)
  const poster = useCurrentPoster(page)
  // A preparing episode already takes touches, although its controls wait for the picture. A
  // locked, failed or unavailable one gets no touch surface.
  const mayPlay = kind === 'loaded' || kind === 'preparing'
  const isShown = useIsEpisodeShown(page)
  // The panel's own flag may be true while the poster still shows, so the picture is required as
  // well. The hook has to stay on the left of the operator: on the right it would be skipped while
  // nothing is shown, and React needs the same hooks in each render. The back button goes away
  // only when there is a picture and no panel, so it remains over a poster.
  const hasPanel = useAtomValue(panel.isVisibleAtom) && isShown
  // The comparison with false matters: as long as no poster is known the value is undefined, and
  // the screen is asked for portrait. Only a poster known not to be upright asks for landscape.
  useWholeScreen(page, poster?.isPortrait === false ? 'landscape' : 'portrait', onLeave)

  return (
    <section
      aria-label={useEpisodeTitle(page)}
      className={classes(styles.player, hasPanel && styles.withPanel)}
    >
      <EpisodePicture page={page} fit="contain" />
      {mayPlay && <PictureSurface page={page} />}
      <VideoQualityBadge
        video={video}
        occasion={usePlaybackOccasion(page)}
        top={poster?.isPortrait ? 64 : 56}
        right={16}
      />
      <PlayerNotice
        page={page}
        unlocking={<UnlockPanel page={page} isLandscape={isLandscape} onClose={onLeave} />}
      />
      <PlayerControlPanel {...{ page, onLeave, onEpisodes }} isVisible={hasPanel} />
      <IconButton
        className={classes(styles.back, isShown && !hasPanel && styles.hidden)}
        path={imagePath('left')}
        label={texts.empty_panel.default_message.action_title}
        inert={isShown && !hasPanel}
        onPressed={() => place.close()}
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
