import { perApp, type App } from '../../../core/app'
import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { open } from '../../../navigation/open'
import { useHasPage } from '../../../navigation/pages'
import { subscriptionDetailLocation } from '../../../navigation/routes'
import { track } from '../../../net/track'
import { PrimaryButton } from '../../../ui/controls/Button'
import { showToastView } from '../../../ui/layers/toasts'
import styles from './TransitionNotice.module.css'

const SHOWN_MS = 4_000

const shown = perApp(() => ({ isShown: false }))

/** The viewer has jumped ahead: says that the episode before comes first. One such notice at a time. */
export function showTransitionNotice(app: App, onEnd: () => void): void {
  const notice = shown(app)
  if (notice.isShown) return onEnd()
  notice.isShown = true
  track.event(app, 'episodeTransitionBlockToastShown')
  const content = <TransitionNotice onLeft={() => close()} />
  const close = showToastView(app, content, { duration: SHOWN_MS })
  app.clock.after(SHOWN_MS, () => {
    notice.isShown = false
    onEnd()
  })
}

function TransitionNotice({ onLeft }: { onLeft: () => void }) {
  const app = useApp()
  const texts = useTexts().work_detail_block_toast
  const hasPlans = useHasPage(subscriptionDetailLocation)
  return (
    <div className={styles.notice}>
      <p className={styles.title}>{texts.previous_episode_required}</p>
      {hasPlans && (
        <>
          <p className={styles.plans}>{texts.premium_unrestricted_viewing}</p>
          <PrimaryButton
            size="small"
            label={texts.view_plans}
            onPressed={() => {
              onLeft()
              return open(app, subscriptionDetailLocation({ isAutoPopAfterPurchase: true }))
            }}
          />
        </>
      )}
    </div>
  )
}
