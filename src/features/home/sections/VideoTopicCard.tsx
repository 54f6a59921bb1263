/*
 * Draws a season as one large button, with a moving preview over the picture while this card is
 * the current one. The card registers its element and video address in a shared context, and an
 * atom names the card whose preview is on. The video itself belongs to a player taken from the
 * app, so the card does not create one but shows its surface. Position and length are read from
 * that same video for the bar.
 */
import { useAtomValue } from 'jotai'
import { useContext, useEffect, useRef, useState } from 'react'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { classes } from '../../../ui/classes'
import { Pressable } from '../../../ui/controls/Pressable'
import { AspectRatioImage } from '../../../ui/pictures/AspectRatioImage'
import { Icon } from '../../../ui/pictures/Icon'
import { ImagePlaceholder } from '../../../ui/pictures/ImagePlaceholder'
import { ProgressBar } from '../../../ui/states/ProgressBar'
import { useVideoState } from '../../video/useVideoState'
import { VideoQualityBadge } from '../../video/VideoQualityBadge'
import { VideoSurface } from '../../video/VideoSurface'
import { currentPreviewAtom, previewPlayer } from '../previews/previews'
import { PreviewCardsContext } from '../previews/usePreviews'
import type { TopicDestination, VideoTopicItem } from '../topicSection'
import styles from './VideoTopicCard.module.css'

interface Props {
  item: VideoTopicItem
  onSelect: (destination: TopicDestination) => unknown
}

/** A large picture of a season, which begins to move when the viewer stays with it. */
export function VideoTopicCard({ item, onSelect }: Props) {
  const texts = useTexts().video_topic_section
  const { videoTopicId: id, videoUrl, thumbnailUrl, seasonName, workName } = item
  const card = useRef<HTMLButtonElement>(null)
  const cards = useContext(PreviewCardsContext)
  // The element is there by the time an effect runs. Whatever add returns becomes the cleanup of
  // the effect, so a changed id or address ends the old registration before the new one is made.
  useEffect(() => cards.add(id, { element: card.current!, videoUrl }), [cards, id, videoUrl])
  const preview = useAtomValue(currentPreviewAtom)
  // Other cards see the same atom, so the id decides which of them shows the preview.
  const isCurrent = preview?.id === id
  // Set when the picture fails to load, so that the styles can treat the empty place differently.
  const [isMissing, setIsMissing] = useState(false)

  // The preview lies between picture and band in the document. A work with the same name as its
  // season is named once.
  return (
    <Pressable ref={card} className={styles.card} onPressed={() => onSelect(item.destination)}>
      <AspectRatioImage
        className={classes(styles.picture, isMissing && styles.missing)}
        url={thumbnailUrl}
        placeholder={<ImagePlaceholder />}
        onError={() => setIsMissing(true)}
      />
      {isCurrent && <Preview isMoving={preview.isMoving} />}
      <span className={styles.band}>
        <span className={styles.season}>{seasonName}</span>
        {workName !== seasonName && <span className={styles.work}>{workName}</span>}
        <span className={styles.chips}>
          <span className={classes(styles.chip, styles.free)}>
            {texts.number_of_free_episode({ episodeCount: item.seasonEpisodeFreeCount })}
          </span>
          <span className={styles.chip}>
            {texts.number_of_episode({ episodeCount: item.seasonEpisodeCount })}
          </span>
        </span>
      </span>
    </Pressable>
  )
}

/**
 * Mounted just while its card is current. The surface is there before isMoving turns true, and the
 * class for that changes how it looks.
 */
function Preview({ isMoving }: { isMoving: boolean }) {
  const { video } = previewPlayer(useApp())
  // Read here and not in the card, so that the running position redraws this part and leaves the
  // picture and the texts alone.
  const position = useVideoState(video, (state) => state.position)
  const duration = useVideoState(video, (state) => state.duration)
  return (
    <span className={classes(styles.preview, isMoving && styles.moving)}>
      <VideoSurface video={video} className={styles.video} />
      <Icon className={styles.sound} path={imagePath('sound')} size={36} />
      <VideoQualityBadge video={video} top={56} right={8} />
      <span className={styles.progress}>
        <ProgressBar look="video" position={position} length={duration} />
      </span>
    </span>
  )
}
