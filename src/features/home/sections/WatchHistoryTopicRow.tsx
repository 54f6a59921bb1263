import { useAtomValue } from 'jotai'

import { isPremiumAtom } from '../../../core/subscriber'
import { useTexts } from '../../../i18n/locale'
import { Pressable } from '../../../ui/controls/Pressable'
import { thumbnailCardSize } from '../../../ui/lists/thumbnailCardSize'
import { TileRow } from '../../../ui/lists/TileRow'
import { Countdown } from '../../../ui/texts/Countdown'
import { FreeAfterAdLabel, FreeAfterWaitLabel } from '../../../ui/texts/FreeAccessLabel'
import { SeasonWaitFreeBadgeLabel } from '../../../ui/texts/SeasonWaitFreeBadgeLabel'
import { useScreenWidth } from '../../../ui/useScreenSize'
import type { EpisodeHistoryTopicItem, TopicDestination } from '../topicSection'
import { ContinueWatchingThumbnail } from './ContinueWatchingThumbnail'
import styles from './WatchHistoryTopicRow.module.css'

/**
 * The seasons that the viewer was watching, each with what opens its next episode for free. Subscribers
 * have all of them open.
 */
export function WatchHistoryTopicRow({
  items,
  onSelect,
}: {
  items: readonly EpisodeHistoryTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}) {
  const isPremium = useAtomValue(isPremiumAtom)
  const { width, height } = thumbnailCardSize('tile', useScreenWidth())
  return (
    <TileRow
      items={items}
      width={`${width}px`}
      renderTile={(item) => (
        <Pressable
          className={styles.card}
          onPressed={() => onSelect({ kind: 'episode', ...item.destination })}
        >
          <ContinueWatchingThumbnail
            thumbnailUrl={item.seasonThumbnailUrl}
            width="100%"
            height={height}
            title={item.title}
            progress={item.fraction}
            isFull={item.hasFinishedWatching}
          />
          <span className={styles.season}>{item.destination.seasonName}</span>
          {!isPremium && <TicketLine item={item} />}
        </Pressable>
      )}
    />
  )
}

/** The way to the next episode that costs nothing. Until a waiting ticket is back, its time runs down. */
function TicketLine({
  item: { displayType, adFreeType, ticketReturnsAt },
}: {
  item: EpisodeHistoryTopicItem
}) {
  if (!ticketReturnsAt)
    return (
      <Ticket wait={displayType.kind === 'canWaitFree' ? 0 : undefined} adFreeType={adFreeType} />
    )
  return (
    <Countdown end={ticketReturnsAt}>
      {(_, secondsLeft) => <Ticket wait={secondsLeft} adFreeType={adFreeType} />}
    </Countdown>
  )
}

/** What can be used now goes before what can be used later, and waiting before advertisements. */
function Ticket({
  wait,
  adFreeType,
}: {
  /** In seconds; undefined where nobody gets such a ticket. */
  wait: number | undefined
  adFreeType: EpisodeHistoryTopicItem['adFreeType']
}) {
  const texts = useTexts()
  if (wait === 0 || (wait !== undefined && adFreeType.kind !== 'adFree'))
    return (
      <span className={styles.ticket}>
        <FreeAfterWaitLabel size="small" available={wait === 0} />
        <SeasonWaitFreeBadgeLabel
          status={wait === 0 ? { kind: 'available' } : { kind: 'charging', remainingSeconds: wait }}
        />
      </span>
    )
  if (adFreeType.kind === 'none') return null
  const isAvailable = adFreeType.kind === 'adFree'
  const current = isAvailable ? adFreeType.availableCount : 0
  return (
    <span className={styles.ticket}>
      <FreeAfterAdLabel size="small" available={isAvailable} />
      <span>
        <span className={isAvailable ? styles.usable : undefined}>{texts.free_after_ad}</span>
        {texts.free_after_ad_limit({ current, max: adFreeType.maxCount })}
      </span>
    </span>
  )
}
