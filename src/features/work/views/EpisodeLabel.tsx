/*
 * Turns one label of an episode into the chip, icon or text for it, chosen by the label's kind.
 * The caller decides about dimming, and only some of the kinds respond to it.
 */
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { classes } from '../../../ui/classes'
import { Icon } from '../../../ui/pictures/Icon'
import { FreeAfterAdLabel, FreeAfterWaitLabel } from '../../../ui/texts/FreeAccessLabel'
import { GradientText } from '../../../ui/texts/GradientText'
import { timeLeft } from '../../../ui/texts/timeLeft'
import type { EpisodeWatchLabel } from '../page/episodeListItem'
import styles from './EpisodeLabel.module.css'

/** One way in which an episode can be watched. It is dim while a promotion makes it needless. */
export function EpisodeLabel({ label, isDim }: { label: EpisodeWatchLabel; isDim: boolean }) {
  const texts = useTexts()
  const { costsCoins } = useSpokenNames()
  // The kind also narrows the type, so isAvailable and remaining can be read just in the cases
  // that have them. Free, premium and purchased chips ignore isDim.
  switch (label.kind) {
    case 'free':
      return <span className={styles.chip}>{texts.tag_icon.free}</span>
    case 'freeForPremiumUser':
      return (
        <span className={classes(styles.chip, styles.premium)}>
          <GradientText text="Premium" />
        </span>
      )
    case 'waitFree':
      return <FreeAfterWaitLabel available={label.isAvailable} dimmed={isDim} />
    case 'adFree':
      return <FreeAfterAdLabel available={label.isAvailable} dimmed={isDim} />
    // The coin is a picture without text, so the spoken name on the span is what tells a screen
    // reader that the episode costs coins.
    case 'coinPurchaseAvailable':
      return (
        <span role="img" aria-label={costsCoins} className={classes(isDim && styles.dim)}>
          <Icon path={imagePath('coin')} size={20} />
        </span>
      )
    case 'alreadyPurchased':
      return <span className={styles.chip}>{texts.tag_icon.purchased}</span>
    // What is shown is the time left, put into words by timeLeft and then set into the translated
    // sentence.
    case 'ticketExpiresIn':
      return (
        <span className={classes(styles.time, isDim && styles.dim)}>
          {texts.using_ticket_label.remaining_time(timeLeft(label.remaining))}
        </span>
      )
  }
}
