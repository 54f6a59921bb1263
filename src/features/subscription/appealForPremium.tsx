import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { detach } from '../../core/detach'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { subscriptionDetailLocation, type PremiumAppealDialogType } from '../../navigation/routes'
import { push, topPage } from '../../navigation/stack'
import { snakeCase } from '../../net/eventNames'
import { track } from '../../net/track'
import type { VideoPlayer } from '../../platform/video'
import { PicturePopup } from '../../ui/layers/PicturePopup'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { holdVideo } from '../video/holdVideo'
import { isAppealDue, recordAppeal } from './appealHistory'
import { loadAppealPicture } from './appealPicture'

const appealing = busy()

interface Place {
  /** The id of the page that the viewer is on. */
  readonly page: number
  /** What plays there: it rests as soon as there is something to see. */
  readonly video?: VideoPlayer
  /** Asked again once there is something to see. */
  readonly isWanted?: () => boolean
}

/**
 * Invites a viewer without a subscription to one, unless that was done lately. Settles when they are back
 * on their page, and at once when nothing is shown.
 */
export async function appealForPremium(
  app: App,
  type: PremiumAppealDialogType,
  { page, video, isWanted = () => true }: Place,
): Promise<void> {
  const isThere = () => topPage(app)?.id === page
  await appealing.run(app, async () => {
    if (!(await isAppealDue(app, type))) return
    const picture = await loadAppealPicture(app, type).catch(() => null)
    if (!picture || !isThere() || !isWanted()) return

    const release = video && holdVideo(video)
    const isInterested = await show(app, type, picture)
    const wasPlaying = release?.()
    if (isInterested) {
      const isAutoPopAfterPurchase = video !== undefined
      const premiumAppealDialogType = type
      await push(
        app,
        subscriptionDetailLocation({ isAutoPopAfterPurchase, premiumAppealDialogType }),
      )
    }
    // After the other two there is nothing to go on with.
    if (wasPlaying && type === 'cmFreeExhausted' && isThere()) video!.play()
  })
}

async function show(app: App, type: PremiumAppealDialogType, picture: string): Promise<boolean> {
  const premiumAppealDialogType = snakeCase(type)
  const isInterested = await showAppeal(app, picture, () => {
    track.event(app, 'viewPremiumAppealDialog', { premiumAppealDialogType })
    detach(app, 'Noting an appeal', recordAppeal(app, type))
  })
  if (isInterested) track.event(app, 'tapPremiumAppealDialog', { premiumAppealDialogType })
  return isInterested
}

/** True when the viewer wants to see the plans. */
export async function showAppeal(
  app: App,
  picture: string,
  onShown: () => void = () => {},
): Promise<boolean> {
  const texts = textsOf(app.store).subscription
  const dialog = showRawDialog<true>(app, {
    label: texts.title,
    content: ({ close }) => (
      <PicturePopup
        picture={picture}
        label={texts.check_plans}
        closeIcon={{ path: imagePath('close4'), size: 28 }}
        onShown={onShown}
        onTap={() => close(true)}
        onClose={close}
      />
    ),
  })
  return (await dialog.result) === true
}
