/*
 * Shows rows, grids and a carousel of works, then thumbnails in their various types, pictures of
 * free height and loading skeletons. One set of sample seasons feeds the row, the grid and the
 * carousel. Local state drives two small interactions, the ticks on a pair of tiles and the fading
 * of a picture. Other taps go to empty handlers.
 */
import { useState } from 'react'

import { WorkCarousel } from '../../features/home/sections/WorkCarousel'
import { WorkGridSkeleton } from '../../features/search/WorkGridSkeleton'
import { SeasonInfoSkeleton } from '../../features/work/views/SeasonInfoSkeleton'
import { WhiteButton } from '../../ui/controls/Button'
import { SeasonTileGrid } from '../../ui/lists/SeasonTileGrid'
import { SeasonTileRow } from '../../ui/lists/SeasonTileRow'
import { ThumbnailTile } from '../../ui/lists/ThumbnailTile'
import { FadeOutWrapper } from '../../ui/pictures/FadeOutWrapper'
import { ImageHeaderSection } from '../../ui/screen/ImageHeaderSection'
import { ProgressBar } from '../../ui/states/ProgressBar'
import { DownloadedImage } from '../../ui/unseen/DownloadedImage'
import { FullWidthImage } from '../../ui/unseen/FullWidthImage'
import styles from './pieces.module.css'
import { sampleSeasons, samplePoster } from './samples'
import { Section } from './Section'

export function PicturePieces() {
  const [isVisible, setIsVisible] = useState(true)
  // Holds the indices of the ticked tiles, of which there are two, 0 and 1. Tapping an unticked
  // tile adds it; tapping a ticked one leaves just the other, as 1 - index. From [0], a tap on 1
  // gives [0, 1], and then a tap on 0 gives [1]. At least one therefore stays ticked, and the
  // formula holds only for two tiles.
  const [ticked, setTicked] = useState([0])
  const seasons = sampleSeasons()
  // The carousel takes a name where the season items have seasonName, so the first five are
  // reshaped. Rank and favourite count are dropped.
  const works = seasons.slice(0, 5).map(({ thumbnailUrl, seasonName, destination }) => ({
    name: seasonName,
    thumbnailUrl,
    destination,
  }))
  // Some inputs are awkward on purpose: a thumbnail path meant to have no picture, an image
  // address with spaces around it and one that is only a space. Trimming or correcting them here
  // would lose those cases.
  return (
    <>
      <ImageHeaderSection title="Ranking" onMore={() => {}}>
        <SeasonTileRow items={seasons} onSelect={() => {}} />
      </ImageHeaderSection>
      <ImageHeaderSection title="Trending now" imageUrl={samplePoster(4)}>
        <SeasonTileGrid items={seasons.slice(0, 7)} onSelect={() => {}} />
      </ImageHeaderSection>
      <ImageHeaderSection title="For you">
        <WorkCarousel items={works} onSelect={() => {}} />
      </ImageHeaderSection>
      <Section name="Thumbnails">
        <div className={styles.row}>
          {(['small', 'middle', 'large', 'tile', 'list', 'listSmall', 'mini'] as const).map(
            (type, index) => (
              <ThumbnailTile
                key={type}
                type={type}
                thumbnailUrl={samplePoster(index)}
                title={type}
                titleMaxLines={1}
                onTap={() => {}}
              />
            ),
          )}
          <ThumbnailTile thumbnailUrl="/missing.webp" title="No picture" onTap={() => {}} />
        </div>
      </Section>
      <Section name="Thumbnails with more">
        <div className={styles.row}>
          <ThumbnailTile
            type="list"
            thumbnailUrl={samplePoster(1)}
            label="With a bar"
            over={<ProgressBar look="watched" position={2} length={3} />}
            onTap={() => {}}
          />
          {[0, 1].map((index) => (
            <ThumbnailTile
              key={index}
              thumbnailUrl={samplePoster(index)}
              title="Midnight Bakery"
              titleMaxLines={1}
              ticked={ticked.includes(index)}
              onTap={() => setTicked(ticked.includes(index) ? [1 - index] : [...ticked, index])}
            />
          ))}
        </div>
      </Section>
      <Section name="Pictures of any height" wide>
        <FullWidthImage imageUrl={` ${samplePoster(3)} `} />
        <FullWidthImage imageUrl=" " />
        <FadeOutWrapper isVisible={isVisible}>
          <DownloadedImage url={samplePoster(5)} className={styles.stage} />
        </FadeOutWrapper>
        <WhiteButton
          size="small"
          label={isVisible ? 'Fade out' : 'Show'}
          onPressed={() => setIsVisible(!isVisible)}
        />
      </Section>
      <Section name="Skeletons" wide>
        <SeasonInfoSkeleton />
        <WorkGridSkeleton />
      </Section>
    </>
  )
}
