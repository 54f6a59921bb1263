/*
 * Joins the player and the information about a work to one page and ties playback to the page's
 * place in the stack. The work's state belongs to the page and is handed to the parts below, which
 * read its atoms themselves. Playback is entered when the page comes to the top and left when it
 * is covered, closes or unmounts.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePageState } from '../../navigation/perPage'
import { usePage } from '../../navigation/usePage'
import { track } from '../../net/track'
import { IconButton } from '../../ui/controls/IconButton'
import { errorMessage } from '../../ui/states/ErrorView'
import { LoadedView } from '../../ui/states/LoadedView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { SeasonInfoSkeleton } from '../../ui/states/SeasonInfoSkeleton'
import { workPage, type WorkPage } from '../player/workPage'
import { InlinePlayer } from './InlinePlayer'
import { SeasonInformation } from './SeasonInformation'
import { useAgeNotice } from './useAgeNotice'
import { useKeepAwake } from './useKeepAwake'
import { useWorkPageRequests } from './useWorkPageRequests'
import styles from './WorkDetailPage.module.css'

/** The page of a work: its player, and below it the story, the seasons and every episode. */
export function WorkDetailPage() {
  const app = useApp()
  const page = usePage()
  const work = usePageState(workPage)
  const isOnTop = !page.covered && !page.closing
  const isOpen = useAtomValue(work.playback.openingAtom) !== undefined
  // A failure takes over the whole page only while `openingAtom` is undefined. Otherwise the
  // player stays, and its notice shows the failure with a retry.
  const playback = useAtomValue(work.playback.atom)
  const texts = useTexts()

  // `leave` is returned as the cleanup, so every `enter` is followed by one `leave` before the
  // next. React calls it without a receiver, so it must not depend on `this`.
  useEffect(() => {
    if (!isOnTop) return undefined
    work.playback.enter()
    return work.playback.leave
  }, [work, isOnTop])
  // Doesn't depend on `isOnTop`: coming back from a page above is not reported as another visit.
  useEffect(() => track.screen(app, 'workDetail'), [app])
  useKeepAwake(isOnTop)
  useAgeNotice(work)
  useWorkPageRequests(work)

  return (
    <>
      <header className={styles.bar}>
        <IconButton
          path={imagePath('left')}
          label={texts.empty_panel.default_message.action_title}
          onPressed={() => page.close()}
        />
      </header>
      {!isOpen && playback.kind === 'failed' ? (
        <MessagePanel
          message={errorMessage(texts, playback.error)}
          action={{ onTap: () => page.close() }}
        />
      ) : (
        <>
          <InlinePlayer work={work} />
          <Information work={work} />
        </>
      )}
    </>
  )
}

/**
 * Loads apart from the player, so the skeleton can stand below a video that is already there.
 */
function Information({ work }: { work: WorkPage }) {
  return (
    <LoadedView source={work.season.work} skeleton={<SeasonInfoSkeleton />}>
      {() => <SeasonInformation work={work} />}
    </LoadedView>
  )
}
