/*
 * Draws a floating button with the hours and minutes left of the promotion in
 * currentFreePromoAtom, and opens that promotion's event page when pressed. Because it subscribes
 * to the atom, it moves on to another promotion, or vanishes, as soon as the atom changes.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { freePromoEventLocation } from '../../navigation/routes'
import { strayTaps } from '../../navigation/strayTaps'
import { track } from '../../net/track'
import { Pressable } from '../../ui/controls/Pressable'
import { Countdown } from '../../ui/texts/Countdown'
import styles from './FreePromoCountdownEntry.module.css'
import { twoDigits } from './FreePromoCountdownRow'
import { currentFreePromoAtom } from './freePromos'

/** The floating way to the promotion that ends next; nothing while none runs. */
export function FreePromoCountdownEntry({ screen }: { screen: 'workList' | 'search' }) {
  const app = useApp()
  const texts = useTexts().free_promo_topic
  const promo = useAtomValue(currentFreePromoAtom)
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!promo) return null
  const { id: freePromoId, userParticipation } = promo
  return (
    <Pressable
      ref={strayTaps(app).dropUntilSeenIn}
      className={styles.entry}
      onPressed={() => {
        // The `screen` prop serves the tracking alone: it tells taps on the work list from those
        // in the search.
        track.selectContent(app, 'countdownIcon', screen)
        open(app, freePromoEventLocation({ freePromoId }))
      }}
    >
      <span className={styles.banner}>
        {texts.all_episode_free}
        <br />
        {texts.target_works_here}
      </span>
      <img className={styles.watch} src={imagePath('count_down_logo')} alt="" />
      <span className={styles.time}>
        <Countdown end={userParticipation.endCampaignAt}>
          {({ hours, minutes }) =>
            texts.countdown_format({ hours: twoDigits(hours), minutes: twoDigits(minutes) })
          }
        </Countdown>
      </span>
    </Pressable>
  )
}
