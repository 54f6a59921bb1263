/*
 * Shows the season's name with a share and a favourite button, and above them a countdown while a
 * promotion has an end. The favourite state and count are read from the season that is passed in,
 * so a toggle shows when the parent hands down a changed season. Sharing runs through the busy
 * guard of shareSeason, whose atom disables the button meanwhile.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../../core/useApp'
import { formatCoinCount } from '../../../i18n/formatCoinCount'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import { FreePromoCountdownRow } from '../../promotions/FreePromoCountdownRow'
import { toggleFavourite } from '../page/favourites'
import type { WorkPage } from '../page/workPage'
import type { WorkDetailSeason } from '../page/workSeasons'
import styles from './SeasonSummary.module.css'
import { shareSeason, sharing } from './shareSeason'

/**
 * The highest favourite count that is written out: 250,000,000 is formatted as 99,999,999.
 */
const MOST_SHOWN = 99_999_999

/** The season's name, and what the viewer can do with it. */
export function SeasonSummary({ page, season }: { page: WorkPage; season: WorkDetailSeason }) {
  const app = useApp()
  const texts = useTexts()
  const { seasonName, isFavorite, seasonFavoriteCount } = season
  // The guard belongs to the module, not to this component, so a share that is under way disables
  // the button wherever a summary is drawn.
  const isSharing = useAtomValue(sharing.atom)
  const promoEnd = useAtomValue(page.details.promotion.endAtom)
  return (
    <div className={styles.summary}>
      {promoEnd && (
        <div className={styles.promotion}>
          <Icon path={imagePath('free_promo_note')} size={16} />
          <FreePromoCountdownRow isSmall end={promoEnd} />
        </div>
      )}
      <h1 className={styles.name}>{seasonName}</h1>
      <div className={styles.actions}>
        <Pill
          icon={imagePath('share')}
          disabled={isSharing}
          onPressed={() => shareSeason(app, season, page.route.workId)}
        >
          {texts.work_detail_summary.share}
        </Pill>
        <Pill
          icon={imagePath(isFavorite ? 'favorite_on' : 'favorite_off')}
          label={texts.work_detail_summary.favorite}
          isOn={isFavorite}
          onPressed={() => toggleFavourite(app, season, page.route.workId)}
        >
          {formatCoinCount(Math.min(seasonFavoriteCount, MOST_SHOWN))}
        </Pill>
      </div>
    </div>
  )
}

/**
 * With a label, the spoken name is the label followed by the visible text, since a bare count
 * would not say what it counts. Without one, the visible text is the name.
 */
function Pill({
  icon,
  label,
  isOn,
  disabled,
  onPressed,
  children,
}: {
  icon: string
  label?: string
  /** For one that can be switched. */
  isOn?: boolean
  disabled?: boolean
  onPressed: () => unknown
  /**
   * Has to be a plain string, because it is also built into the spoken name.
   */
  children: string
}) {
  // An undefined isOn leaves aria-pressed unset, so the share button is not announced as a switch,
  // while false marks one that is off.
  return (
    <Pressable
      className={styles.pill}
      aria-label={label && `${label} ${children}`}
      aria-pressed={isOn}
      disabled={disabled}
      onPressed={onPressed}
    >
      <Icon path={icon} size={16} />
      {children}
    </Pressable>
  )
}
