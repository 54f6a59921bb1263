/*
 * Draws one watched season as a single pressable row that serves both as a link and as a checkbox.
 * The row keeps no state: the caller passes the tick and handles the tap. The subscription alone
 * is read from the store, to decide on the labels.
 */
import { useAtomValue } from 'jotai'

import { activeSubscriptionAtom } from '../../core/subscriber'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { ThumbnailTile } from '../../ui/lists/ThumbnailTile'
import { Icon } from '../../ui/pictures/Icon'
import { ProgressBar } from '../../ui/states/ProgressBar'
import styles from './EpisodeHistoryRow.module.css'
import { AdFreeLabel, WaitFreeLabel } from './TicketLabels'
import type { WatchedSeasonEntry } from './watchedSeasons'

interface Props {
  item: WatchedSeasonEntry
  /** Undefined while nothing is chosen. */
  ticked: boolean | undefined
  /**
   * Called in both modes; the caller tells a tick from an opening.
   */
  onTap: () => unknown
}

/** A watched season: how far the viewer is, and what opens its next episode for free. */
export function EpisodeHistoryRow({ item, ticked, onTap }: Props) {
  // A finished season gets a full bar whatever its fraction says, so 0.4 is drawn as 1.
  const { title, seasonThumbnailUrl, fraction, hasFinishedWatching } = item
  // False is a row that can be ticked but isn't, undefined a plain row. So this must compare with
  // undefined: a test for truth would take the checkbox role from unticked rows.
  const isChoice = ticked !== undefined
  // Subscribers have everything open, and nothing is promised while nobody knows.
  const hasLabels = useAtomValue(activeSubscriptionAtom) === null
  return (
    <Pressable
      repeatable
      feedback="row"
      className={classes(styles.row, isChoice && styles.choice, ticked && styles.ticked)}
      role={isChoice ? 'checkbox' : undefined}
      aria-checked={ticked}
      onPressed={onTap}
    >
      <span className={styles.check}>
        <Icon path={imagePath(ticked ? 'check_on' : 'check_off')} />
      </span>
      <ThumbnailTile
        type="list"
        thumbnailUrl={seasonThumbnailUrl}
        over={
          <ProgressBar look="watched" position={hasFinishedWatching ? 1 : fraction} length={1} />
        }
      />
      <span className={styles.info}>
        <span className={styles.title}>{title}</span>
        <EpisodeLine item={item} />
        {hasLabels && (
          <span className={styles.labels}>
            <WaitFreeLabel type={item.displayWaitFreeType} readAt={item.readAt} />
            <AdFreeLabel type={item.displayAdFreeType} />
          </span>
        )}
      </span>
    </Pressable>
  )
}

/**
 * Writes the completed count before the season's total, and adds a check mark and a closing text
 * once all are seen.
 */
function EpisodeLine({ item }: { item: WatchedSeasonEntry }) {
  const { number_of_episodes, all_episodes_watched } = useTexts().viewing_history
  const { completedEpisodeCount, totalEpisodeNumber: episodeCount } = item
  // A count above the total is finished too: 12 of 12 and 13 of 12 both pass, 11 of 12 does not.
  const isFinished = completedEpisodeCount >= episodeCount
  return (
    <span className={styles.episodes}>
      {isFinished && <Icon path={imagePath('check_complete')} size={10} />}
      <span className={classes(!isFinished && styles.current)}>{completedEpisodeCount}</span>
      <span>{number_of_episodes({ episodeCount })}</span>
      {isFinished && <span>{all_episodes_watched}</span>}
    </span>
  )
}
