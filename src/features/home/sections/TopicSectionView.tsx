/*
 * Picks the view for a section by the kind of its items and connects the taps in it to navigation.
 * Videos and promotions bring their whole look and return early; the other kinds are drawn inside
 * a common frame with title and background. Taps on items and on ranking badges go through the
 * guard of the parent, together with the id of the section. Because of memo, a section is drawn
 * anew when its props or the atom it reads change, so the parent should keep guard the same
 * between renders.
 */
import { useAtomValue } from 'jotai'
import { memo, type ReactNode } from 'react'

import { useApp } from '../../../core/useApp'
import { rankingLocation } from '../../../navigation/routes'
import { go } from '../../../navigation/stack'
import { SeasonTileGrid } from '../../../ui/lists/SeasonTileGrid'
import { SeasonTileRow } from '../../../ui/lists/SeasonTileRow'
import { ImageHeaderSection } from '../../../ui/screen/ImageHeaderSection'
import { FreePromoSection } from '../../promotions/FreePromoSection'
import { hasRankingTabAtom } from '../../ranking/homeTabs'
import type { TopicDestination, TopicSection } from '../topicSection'
import { openBestRanking, openTopicDestination } from '../topicTaps'
import { BannerCarousel } from './BannerCarousel'
import { LinkedImages } from './LinkedImages'
import { PanelCarousel } from './PanelCarousel'
import type { RankedTiles } from './RankedTile'
import { SlideRow } from './SlideRow'
import { TileGrid } from './TileGrid'
import { VideoTopicCard } from './VideoTopicCard'
import { WatchHistoryTopicRow } from './WatchHistoryTopicRow'

interface Props {
  section: TopicSection
  /** Runs one tap at a time, whichever section it falls on. */
  guard: (action: () => unknown) => unknown
}

/** A section of the home in the look of its kind. */
export const TopicSectionView = memo(function TopicSectionView({ section, guard }: Props) {
  const app = useApp()
  // Decides whether ranking badges can be tapped and whether a ranking section offers a way to
  // more.
  const hasRankings = useAtomValue(hasRankingTabAtom)
  const { id, title, backgroundImageUrl, items, isShowRanking } = section

  const onSelect = (destination: TopicDestination) =>
    guard(() => openTopicDestination(app, destination, id))
  // Handed as one bundle to the views built from RankedTile. Without a ranking tab the handler is
  // undefined, so the badge is given no tap.
  const ranked: RankedTiles = {
    onSelect,
    isShowRanking,
    onBestRanking: hasRankings
      ? (ranking, destination) => guard(() => openBestRanking(app, ranking, destination, id))
      : undefined,
  }
  // The list must hold at least one video, and the first is the one shown.
  if (items.kind === 'video') return <VideoTopicCard item={items.value[0]!} onSelect={onSelect} />
  // Both promotion kinds are drawn from the promo itself, not from the mapped items, so the
  // destination is put together again here from the chosen season.
  if (items.kind === 'freePromo' || items.kind === 'freePromoBanner')
    return (
      <FreePromoSection
        hasPrecautions
        promo={items.freePromo}
        onSelect={({ workId, seasonId }) => onSelect({ kind: 'freePromo', workId, seasonId })}
      />
    )

  // Trending searches use the same row as rankings but are not counted here, so they get no way to
  // more.
  const isRanking = items.kind === 'ranking' || items.kind === 'rankingTile'
  const openRankings = () => go(app, rankingLocation())

  // The kinds returned above are already ruled out, and as items is a constant the compiler knows
  // this inside the function too. That is why the switch needs no case for them.
  const content = (): ReactNode => {
    switch (items.kind) {
      case 'banner':
        return <BannerCarousel items={items.value} onSelect={onSelect} />
      case 'panel':
        return <PanelCarousel items={items.value} onSelect={onSelect} />
      case 'slide':
        return <SlideRow items={items.value} isLarge={items.slideType === 'large'} {...ranked} />
      case 'tile':
        return <TileGrid items={items.value} columns={3} {...ranked} />
      case 'tileTwoColumn':
        return <TileGrid items={items.value} columns={2} {...ranked} />
      case 'image':
        return <LinkedImages items={items.value} onSelect={onSelect} />
      case 'episodeHistory':
        return <WatchHistoryTopicRow items={items.value} onSelect={onSelect} />
      case 'ranking':
      case 'topTrendingSearch':
        return <SeasonTileRow items={items.value} onSelect={onSelect} />
      case 'rankingTile':
        return <SeasonTileGrid items={items.value} onSelect={onSelect} />
    }
  }

  return (
    <ImageHeaderSection
      title={title}
      imageUrl={backgroundImageUrl}
      onMore={isRanking && hasRankings ? openRankings : undefined}
    >
      {content()}
    </ImageHeaderSection>
  )
})
