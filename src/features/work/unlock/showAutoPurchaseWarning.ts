/*
 * Pauses the video, asks about the automatic purchase, and lets the video go on after the answer.
 * A refusal is stored before playback resumes.
 */
import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import { showAppDialog } from '../../../ui/layers/showAppDialog'
import { setAutoPurchase } from '../../watching/autoPurchaseSetting'
import type { WorkPage } from '../page/workPage'

/** The video rests while the viewer decides whether the next episodes are still bought without asking. */
export async function showAutoPurchaseWarning(
  app: App,
  { video, playback }: WorkPage,
  seasonId: string,
): Promise<void> {
  video.pause()
  const choice = await askAboutAutoPurchase(app)
  if (choice === 'secondary') await setAutoPurchase(app, seasonId, false)
  // Checked again, since the video may have been started while the dialog was open: toggling would
  // then pause it.
  if (!video.state().isPlaying) playback.togglePlay()
}

export function askAboutAutoPurchase(app: App) {
  const { auto_purchase, yes_button } = textsOf(app.store)
  // The label `cancel` belongs to the purchase and not to the dialog: this second button is the
  // answer that switches it off.
  const { title, subtitle_button, cancel } = auto_purchase.dialog_warning
  return showAppDialog(app, {
    title,
    primaryLabel: yes_button.yes,
    primarySubtitle: subtitle_button,
    secondaryLabel: cancel,
    dismissOnBarrierTap: false,
    width: 327,
  })
}
