/*
 * Draws a promotion as a headline, a countdown to its end and a list of pressable work pictures.
 * It takes the promotion from its props and leaves what a press does to onSelect, so that the
 * pages using it can track and open works in their own way. With hasPrecautions it also takes on
 * the home's styling and offers the rules in a dialog.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { FreePromo, SegmentSeasonFreePromo } from '../../models/freePromos'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { AspectRatioImage } from '../../ui/pictures/AspectRatioImage'
import { Icon } from '../../ui/pictures/Icon'
import { ImagePlaceholder } from '../../ui/pictures/ImagePlaceholder'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { useWorkNames } from '../watching/workNames'
import { FreePromoCountdownRow } from './FreePromoCountdownRow'
import styles from './FreePromoSection.module.css'

interface Props {
  promo: FreePromo
  /** Explains the rules on request; off where they can be read anyway. */
  hasPrecautions?: boolean
  /**
   * Gets the pressed season itself; its result is ignored.
   */
  onSelect: (season: SegmentSeasonFreePromo) => unknown
}

/** Announces a promotion, counts it down and lists its works: two to a row, or large ones. */
export function FreePromoSection({ promo, hasPrecautions = false, onSelect }: Props) {
  const { title, campaign } = useTexts().free_promo_topic.topic_section
  const { name, seasons, topicPattern, userParticipation } = promo
  // The pictures carry no text, so each button needs a label. When the work's name isn't known,
  // the promotion's name and the place in the list stand in: index 1 in "Night" is read as "Night
  // 2".
  const nameOf = useWorkNames()
  // Only the pattern "single" gives large pictures, drawn by AspectRatioImage with a placeholder;
  // any other value gives the small ones.
  const isLarge = topicPattern === 'single'
  return (
    <section className={classes(styles.section, hasPrecautions && styles.onHome)} aria-label={name}>
      <img
        className={styles.background}
        src={imagePath('free_promo_topic_background')}
        alt=""
        loading="lazy"
      />
      <h2>
        <span className={styles.small}>{title}</span>
        <span className={styles.headline}>
          <Icon path={imagePath('free_promo_note')} size={27} />
          {campaign}
        </span>
      </h2>
      <div className={classes(styles.countdown, !hasPrecautions && styles.alone)}>
        <FreePromoCountdownRow end={userParticipation.endCampaignAt} />
        {hasPrecautions && <Precautions />}
      </div>
      <ul className={classes(styles.works, isLarge && styles.large)}>
        {seasons.map((season, index) => (
          <li key={season.id}>
            <Pressable
              className={styles.work}
              aria-label={nameOf(season) ?? `${name} ${index + 1}`}
              onPressed={() => onSelect(season)}
            >
              {isLarge ? (
                <AspectRatioImage
                  className={styles.picture}
                  url={season.thumbnailUrl}
                  placeholder={<ImagePlaceholder />}
                />
              ) : (
                <NetworkImage className={styles.picture} url={season.thumbnailUrl} />
              )}
            </Pressable>
          </li>
        ))}
      </ul>
    </section>
  )
}

/**
 * Opens the rules in a dialog. Both ways of dismissing it, by a tap beside it or by going back,
 * are turned off, so the viewer leaves it through its button.
 */
function Precautions() {
  const app = useApp()
  const { topic_section, Precautions_dialog } = useTexts().free_promo_topic
  const { title, message, button_label } = Precautions_dialog
  return (
    <Pressable
      className={styles.precautions}
      onPressed={() =>
        showAppDialog(app, {
          title,
          message,
          isLeftAligned: true,
          primaryLabel: button_label,
          dismissOnBarrierTap: false,
          allowBackDismiss: false,
        })
      }
    >
      {topic_section.precautions}
    </Pressable>
  )
}
