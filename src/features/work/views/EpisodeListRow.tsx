/*
 * Draws one episode of the list as a pressable row, with its picture, number, name, progress and
 * labels. The row is memoized with its own comparison of props in place of React's shallow one.
 * Progress that changes during playback is read in a small component of its own, so its updates
 * don't render the whole row again. During a promotion the labels are struck out and a picture for
 * free access stands beside them.
 */
import { useAtomValue } from 'jotai'
import { memo } from 'react'

import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { equal } from '../../../models/equal'
import { classes } from '../../../ui/classes'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { ProgressBar } from '../../../ui/states/ProgressBar'
import type { EpisodeListItem } from '../page/episodeListItem'
import { nowPlayingAtom } from '../page/nowPlaying'
import { EpisodeLabel } from './EpisodeLabel'
import styles from './EpisodeListRow.module.css'

interface Props {
  item: EpisodeListItem
  isCurrent: boolean
  /** A promotion has the season free for this viewer. */
  isFreePromo: boolean
  /** Gets the item's id. */
  onTap: (episodeId: string) => unknown
}

/** An episode: its picture, how far it was watched, and how it can be watched. */
export const EpisodeListRow = memo(function EpisodeListRow({
  item,
  isCurrent,
  isFreePromo,
  onTap,
}: Props) {
  const texts = useTexts()
  const { watched } = useSpokenNames()
  const { id, number, name, thumbnailUrl, isPortraitVideo, progress, labels } = item
  const { hasFinishedWatching } = item
  // An episode that was merely begun is dimmed too: a progress of 0.1 is enough. The current one
  // is dimmed even at 0.
  const isDimmed = isCurrent || hasFinishedWatching || progress > 0
  // This asks for exactly one label. An episode that is purchased and has a second label doesn't
  // count.
  const isBoughtOnly = labels.length === 1 && labels[0]!.kind === 'alreadyPurchased'
  // A promotion changes nothing for an episode that is simply owned, so its label stays as it is.
  // Where the labels are struck, they are also hidden from screen readers, which hear the name of
  // the promotion's picture instead.
  const isStruck = isFreePromo && !isBoughtOnly
  return (
    <Pressable
      feedback="row"
      className={classes(styles.row, isDimmed && styles.dimmed, isCurrent && styles.current)}
      aria-current={isCurrent || undefined}
      onPressed={() => onTap(id)}
    >
      <span className={classes(styles.picture, isPortraitVideo && styles.portrait)}>
        <NetworkImage url={thumbnailUrl} width="100%" height="100%" />
        {isCurrent && (
          <span className={styles.playing}>
            <Icon path={imagePath('playing')} size={20} />
          </span>
        )}
      </span>
      <span className={styles.texts}>
        <span className={styles.line}>
          <span className={styles.number}>
            {texts.work_detail_summary.episode_number({ episodeNumber: number })}
          </span>
          {hasFinishedWatching && (
            <span role="img" aria-label={watched}>
              <Icon path={imagePath('check')} size={10} />
            </span>
          )}
          <span className={styles.progress}>
            {isCurrent ? (
              <LiveProgress episodeId={id} />
            ) : (
              progress > 0 &&
              !hasFinishedWatching && <ProgressBar look="watch" position={progress} length={1} />
            )}
          </span>
        </span>
        {name && <span className={styles.name}>{name}</span>}
      </span>
      <span className={classes(styles.labels, isStruck && styles.struck)} aria-hidden={isStruck}>
        {labels.map((label) => (
          <EpisodeLabel key={label.kind} label={label} isDim={isFreePromo} />
        ))}
      </span>
      {isStruck && (
        <span role="img" aria-label={texts.tag_icon.free}>
          <Icon path={imagePath('free_promo_label')} size={28} />
        </span>
      )}
    </Pressable>
  )
}, equal)

/**
 * Measures in seconds against the length of the video, whereas the stored progress in the row is a
 * fraction of 1. At 30 seconds of a video of 120, the bar is a quarter full.
 */
function LiveProgress({ episodeId }: { episodeId: string }) {
  const { episodeDetail, progressInSeconds } = useAtomValue(nowPlayingAtom)
  // What is playing may have no details yet or belong to another episode than the row's. No bar is
  // drawn then, so a row doesn't show the progress of a different episode.
  if (episodeDetail?.id !== episodeId) return null
  return (
    <ProgressBar look="watch" position={progressInSeconds} length={episodeDetail.videoLength} />
  )
}
