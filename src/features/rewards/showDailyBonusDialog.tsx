import { atom } from 'jotai'

import type { App } from '../../core/app'
import { handleRequests } from '../../core/requests'
import { textsOf } from '../../i18n/locale'
import { dailyBonusRequests } from '../../navigation/links'
import { offerWallLocation } from '../../navigation/routes'
import { topPage, type OverlayHandle } from '../../navigation/stack'
import { track } from '../../net/track'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { lazyView } from '../../ui/lazyView'
import { dailyBonus } from './dailyBonus'
import { settleOpenClaim } from './followDailyBonus'

const DailyBonusDialog = lazyView(async () => (await import('./DailyBonusDialog')).DailyBonusDialog)

export const preloadDailyBonusDialog = DailyBonusDialog.preload

const dialogAtom = atom<OverlayHandle<void> | undefined>(undefined)

export const isDailyBonusOpenAtom = atom((get) => get(dialogAtom) !== undefined)

interface Options {
  /** Called once, when there is something to see. */
  onShown?: () => void
  onWatchAdTap?: () => void
}

/** Here the viewer takes the day's draws. Settles when the dialog is closed; there is only one. */
export async function showDailyBonusDialog(app: App, options: Options = {}): Promise<void> {
  const { store } = app
  const shown = store.get(dialogAtom)
  if (shown && shown.id > topPage(app)!.id) return
  // The dialog that is open lies below the offers.
  shown?.close()
  // Another day may have begun. What is known stands meanwhile, a failure doesn't.
  const { error } = store.get(dailyBonus.atom)
  void (error ? dailyBonus.load(app) : dailyBonus.refresh(app))
  settleOpenClaim(app)
  const dialog = showRawDialog(app, {
    label: textsOf(store).daily_bonus.title,
    staysBelow: [offerWallLocation],
    content: ({ close }) => (
      <DailyBonusDialog
        isOpen={() => store.get(isDailyBonusOpenAtom)}
        onClose={close}
        {...options}
      />
    ),
  })
  store.set(dialogAtom, dialog)
  await dialog.result
  store.set(dialogAtom, (latest) => (latest === dialog ? undefined : latest))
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
