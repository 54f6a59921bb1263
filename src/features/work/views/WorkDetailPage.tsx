import { useAtomValue } from 'jotai'
import { Activity, useEffect, useLayoutEffect, useRef, useState, type ComponentProps } from 'react'

import { detach } from '../../../core/detach'
import { useRequests } from '../../../core/requests'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { JustDrawn } from '../../../navigation/JustDrawn'
import { recoverFocus } from '../../../navigation/pageFocus'
import { usePageState } from '../../../navigation/perPage'
import { usePage } from '../../../navigation/usePage'
import { track } from '../../../net/track'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { FailedView } from '../../../ui/states/FailedView'
import { LoadedView } from '../../../ui/states/LoadedView'
import { isDailyBonusOpenAtom } from '../../rewards/showDailyBonusDialog'
import { workPage } from '../page/workPage'
import { unlockingOf } from '../unlock/unlocking'
import { FullScreenPlayerView } from './FullScreenPlayerView'
import { InlinePlayer } from './InlinePlayer'
import { keepInOrder } from './keepInOrder'
import { PlayingTitle } from './PlayingTitle'
import { SeasonInformation } from './SeasonInformation'
import { SeasonInfoSkeleton } from './SeasonInfoSkeleton'
import { useAgeNotice } from './useAgeNotice'
import { useKeepAwake } from './useKeepAwake'
import styles from './WorkDetailPage.module.css'

const FRAME_MS = 20

/**
 * A work plays over the whole screen. On leaving that, its page is there: the player, and below it the
 * story, the seasons and every episode.
 */
export function WorkDetailPage() {
  const app = useApp()
  const place = usePage()
  const page = usePageState(workPage)
  // A reminder can open the daily bonus over any page.
  const isBonusOpen = useAtomValue(isDailyBonusOpenAtom)
  const isOnTop = !place.covered && !place.closing && !isBonusOpen
  const isOpen = useAtomValue(page.playback.startAtom) !== undefined
  const isOldEnough = useAtomValue(page.gate.ageAtom) === 'success'
  const playback = useAtomValue(page.playback.atom)
  const isKnown = useAtomValue(page.details.work.atom).data !== undefined
  const texts = useTexts()
  const [isFullScreen, setIsFullScreen] = useState(true)
  const fillsScreen = isFullScreen && isOldEnough
  const episodes = useRef<HTMLDivElement>(null)
  /** How the page is scrolled when it comes back. */
  const scroll = useRef<(() => void) | undefined>(undefined)

  useEffect(() => {
    if (!isOnTop) return undefined
    page.playback.enter()
    return page.playback.leave
  }, [page, isOnTop])
  // The controls go with the film, such as at the end of the last free episode.
  useEffect(recoverFocus, [playback.kind])
  useEffect(() => track.screen(app, 'workDetail'), [app])
  useEffect(() => {
    if (fillsScreen) track.screen(app, 'episodePlayer')
  }, [app, fillsScreen])
  useEffect(() => void unlockingOf(app, page), [app, page])
  useKeepAwake(isOnTop)
  useAgeNotice(page)
  useRequests(page.earlyChoices, (choice) =>
    detach(app, 'Keeping episodes in order', keepInOrder(app, page, choice)),
  )

  function enterFullScreen() {
    track.event(app, 'tapFullScreenFromWorkDetail')
    detach(app, 'Filling the screen', () => app.platform.screen.setImmersive(true, true))
    const scroller = place.scroller.current!
    const { scrollTop } = scroller
    if (scrollTop > 0) scroll.current = () => scroller.scrollTo(0, scrollTop)
    setIsFullScreen(true)
  }
  function leaveFullScreen() {
    track.screen(app, 'workDetail')
    page.panel.hide()
    // The controls go at once, while a slow phone needs a moment to draw the page.
    app.clock.after(FRAME_MS, () => setIsFullScreen(false))
  }
  function leaveForEpisodes() {
    scroll.current = () => episodes.current?.scrollIntoView()
    leaveFullScreen()
  }
  useLayoutEffect(() => {
    if (isFullScreen) return
    scroll.current?.()
    scroll.current = undefined
  }, [isFullScreen])

  const header = (
    <header className={styles.bar}>
      <IconButton
        path={imagePath('left')}
        label={texts.empty_panel.default_message.action_title}
        onPressed={() => place.close()}
      />
    </header>
  )
  if (!isOpen && playback.kind === 'failed')
    return (
      <div className={classes(styles.page, styles.failed)}>
        {header}
        <FailedView error={playback.error} />
      </div>
    )
  return (
    <>
      {/* Names the page: that among the controls is out of a screen reader's reach while they are hidden. */}
      <h1 hidden>
        <PlayingTitle page={page} />
      </h1>
      <JustDrawn key={String(isFullScreen)} />
      {isFullScreen && (
        <FullScreenPlayerView page={page} onLeave={leaveFullScreen} onEpisodes={leaveForEpisodes} />
      )}
      {/* Drawn ahead. While hidden it hears of nothing new, so it has to wait for the work. */}
      {(isKnown || !isFullScreen) && (
        <Activity mode={isFullScreen ? 'hidden' : 'visible'}>
          <div className={styles.page}>
            {header}
            {/* Kept while hidden, it would come back for a moment as it was: another episode, another shape. */}
            {!isFullScreen && <InlinePlayer page={page} onFullScreen={enterFullScreen} />}
            <Information page={page} episodes={episodes} />
          </div>
        </Activity>
      )}
    </>
  )
}

function Information(props: ComponentProps<typeof SeasonInformation>) {
  return (
    <LoadedView source={props.page.details.work} skeleton={<SeasonInfoSkeleton />}>
      {() => <SeasonInformation {...props} />}
    </LoadedView>
  )
}
