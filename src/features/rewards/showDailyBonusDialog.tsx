import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { handleRequests } from '../../core/requests'
import { textsOf } from '../../i18n/locale'
import { dailyBonusRequests } from '../../navigation/links'
import { track } from '../../net/track'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { lazyView } from '../../ui/lazyView'
import { dailyBonus } from './dailyBonus'
import { settleOpenClaim } from './followDailyBonus'

const DailyBonusDialog = lazyView(async () => (await import('./DailyBonusDialog')).DailyBonusDialog)

export const preloadDailyBonusDialog = DailyBonusDialog.preload

/** Busy while the dialog is open. */
export const dailyBonusDialog = busy()

interface Options {
  /** Called once, when there is something to see. */
  onShown?: () => void
  onWatchAdTap?: () => void
}

/** Here the viewer takes the day's draws. Settles when the dialog is closed; there is only one. */
export async function showDailyBonusDialog(app: App, options: Options = {}): Promise<void> {
  await dailyBonusDialog.run(app, async () => {
    // Another day may have begun. What is known stands meanwhile.
    void dailyBonus.refresh(app)
    settleOpenClaim(app)
    const dialog = showRawDialog(app, {
      label: textsOf(app.store).daily_bonus.title,
      content: ({ close }) => (
        <DailyBonusDialog
          isOpen={() => app.store.get(dailyBonusDialog.atom)}
          onClose={close}
          {...options}
        />
      ),
    })
    await dialog.result
  })
}

/** Opens the dialog for links and reminders, over whatever page is shown. Returns the way to stop. */
export function watchDailyBonusRequests(app: App): () => void {
  return handleRequests(app, dailyBonusRequests, ({ fromLiveActivity }) => {
    void showDailyBonusDialog(app, fromLiveActivity ? reports(app) : {})
  })
}

const reports = (app: App): Options => ({
  onShown: () => track.event(app, 'dailyBonusLiveActivityPopupActivation'),
  onWatchAdTap: () => track.event(app, 'dailyBonusLiveActivityPopupInteraction'),
})
