import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { track } from '../../../net/track'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import { openLink } from '../../links/openLink'
import type { WorkDetailSeason } from '../page/workSeasons'
import styles from './ProviderBanner.module.css'

/** Floats over the end of the page and leads to whoever made the work. */
export function ProviderBanner({ season }: { season: WorkDetailSeason }) {
  const app = useApp()
  const { providerDescription, providerUrl, mainSeasonId } = season
  if (!providerDescription) return null

  async function open() {
    track.selectContent(app, 'workDetailOpenProviderUrl', mainSeasonId)
    // A link to a work of the app takes the place of this one.
    await openLink(app, providerUrl!)
  }

  return (
    <div className={styles.place}>
      <Pressable className={styles.banner} disabled={!providerUrl} onPressed={open}>
        <span className={styles.text}>{providerDescription}</span>
        {providerUrl && <Icon tinted path={imagePath('right')} size={18} />}
      </Pressable>
    </div>
  )
}
