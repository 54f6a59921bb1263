import { atom, type Atom } from 'jotai'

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
const alwaysAtom = atom(true)

interface Place {
  /** The id of the page that the viewer is on. */
  readonly page: number
  /** What plays there: it rests as soon as there is something to see. */
  readonly video?: VideoPlayer
  /** Nothing is shown while it is false, and what is shown goes. */
  readonly isWantedAtom?: Atom<boolean>
}

/**
 * Invites a viewer without a subscription to one, unless that was done lately. Settles when they are back
 * on their page, and at once when nothing is shown.
 */
export async function appealForPremium(
  app: App,
  type: PremiumAppealDialogType,
  { page, video, isWantedAtom = alwaysAtom }: Place,
): Promise<void> {
  const isThere = () => topPage(app)?.id === page
  const isWanted = () => app.store.get(isWantedAtom)
  await appealing.run(app, async () => {
    if (!(await isAppealDue(app, type))) return
    const picture = await loadAppealPicture(app, type).catch(() => null)
    if (!picture || !isThere() || !isWanted()) return

    const release = video && holdVideo(video)
    const isInterested = await show(app, type, picture, isWantedAtom)
    const wasPlaying = release?.()
    if (isInterested) {
      const isAutoPopAfterPurchase = video !== undefined
      const premiumAppealDialogType = type
      await push(
        app,
        subscriptionDetailLocation({ isAutoPopAfterPurchase, premiumAppealDialogType }),
      )
    }
    // After the other two there is nothing to go on with, unless the episode has opened meanwhile.
    const goesOn = type === 'cmFreeExhausted' || !isWanted()
    if (wasPlaying && goesOn && isThere()) video!.play()
  })
}

async function show(
  app: App,
  type: PremiumAppealDialogType,
  picture: string,
  isWantedAtom: Atom<boolean>,
): Promise<boolean> {
  const premiumAppealDialogType = snakeCase(type)
  const onShown = () => {
    track.event(app, 'viewPremiumAppealDialog', { premiumAppealDialogType })
    detach(app, 'Noting an appeal', recordAppeal(app, type))
  }
  const isInterested = await showAppeal(app, picture, { onShown, isWantedAtom })
  if (isInterested) track.event(app, 'tapPremiumAppealDialog', { premiumAppealDialogType })
  return isInterested
}

interface Showing extends Pick<Place, 'isWantedAtom'> {
  readonly onShown?: () => void
}

/** True when the viewer wants to see the plans. */
export async function showAppeal(
  app: App,
  picture: string,
  { onShown = () => {}, isWantedAtom = alwaysAtom }: Showing = {},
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
  void dialog.result.then(app.store.sub(isWantedAtom, () => dialog.close()))
  return (await dialog.result) === true
}
