/*
 * Draws one button for each season of a work and reports the index of the pressed one. It holds no
 * selection itself: current comes from the parent, and a press shows only once the parent passes a
 * new index.
 */
import { useTexts } from '../../../i18n/locale'
import { classes } from '../../../ui/classes'
import { Pressable } from '../../../ui/controls/Pressable'
import { showFocused } from '../../../ui/lists/showFocused'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import type { WorkDetailSeason } from '../page/workSeasons'
import styles from './SeasonStrip.module.css'
import { SelectedSeasonThumbnail } from './SelectedSeasonThumbnail'

interface Props {
  seasons: readonly WorkDetailSeason[]
  /** The index of the shown one. */
  current: number
  /**
   * Gets the position in seasons, not an id, so the list must have the same order as the one the
   * receiver indexes.
   */
  onSelect: (index: number) => void
}

/** The seasons of a work side by side; nothing for a single one. */
export function SeasonStrip({ seasons, current, onSelect }: Props) {
  const texts = useTexts().work_detail_control_panel
  // Covers an empty list too. The hook above has to run before this return.
  if (seasons.length < 2) return null
  // Names come from the position: index 2 reads as season 3. Focus events bubble in React, so the
  // one handler on the list hears of each button in it.
  return (
    <ul className={styles.strip} tabIndex={-1} onFocus={showFocused}>
      {seasons.map(({ mainSeasonId, thumbnailUrl }, index) => (
        <li key={mainSeasonId}>
          <Pressable
            repeatable
            aria-current={index === current || undefined}
            onPressed={() => onSelect(index)}
          >
            {index === current ? (
              <SelectedSeasonThumbnail thumbnailUrl={thumbnailUrl} />
            ) : (
              <NetworkImage url={thumbnailUrl} className={styles.thumbnail} />
            )}
            <span className={classes(styles.name, index === current && styles.current)}>
              {texts.season_number({ seasonNumber: index + 1 })}
            </span>
          </Pressable>
        </li>
      ))}
    </ul>
  )
}
