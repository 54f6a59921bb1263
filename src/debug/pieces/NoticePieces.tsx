/*
 * Offers one button for each kind of overlay, such as toasts, dialogs, sheets, a side panel and a
 * web page, and below them draws the message, error and loading views in place. The buttons come
 * from a table of names and openers, so a new sample needs only a new entry. Nothing opens until
 * its button is pressed, and the openers receive the app because the layers are reached through
 * it.
 */
import { AppError, type AppErrorKind } from '../../core/appError'
import { sleep } from '../../core/clock'
import { useApp } from '../../core/useApp'
import { LicenceTexts } from '../../features/mypage/LicenceTexts'
import { CoinRewardToast } from '../../features/rewards/CoinRewardToast'
import { imagePath } from '../../i18n/images'
import { openOverlay } from '../../navigation/stack'
import { PrimaryButton } from '../../ui/controls/Button'
import { MenuRow } from '../../ui/controls/MenuRow'
import { dimWhile } from '../../ui/layers/dimming'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showBottomSheet } from '../../ui/layers/showBottomSheet'
import { showSidePanel } from '../../ui/layers/showSidePanel'
import { showToast, showToastView } from '../../ui/layers/toasts'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { ErrorView } from '../../ui/states/ErrorView'
import { LoadingView } from '../../ui/states/LoadingView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { PurchaseSheet } from './PurchaseSheet'
import { sampleDocument, sampleLicences } from './samples'
import { Section } from './Section'

const message = 'Free episodes come back every 23 hours. Do you want a reminder when one is ready?'

export function NoticePieces() {
  const app = useApp()
  // Makes the error within the render, with a made-up cause, so ErrorView can be shown without a
  // failing request. Another kind needs only another argument.
  const error = (kind: AppErrorKind) => new AppError(kind, { cause: 'A sample' })
  // Each entry pairs a name with its opener. The name is both the button's label and its React
  // key, so it must be unique. The closing "as const" keeps the entries as tuples; without it,
  // destructuring would give a union of string and function for both parts. The dialog that must
  // be answered turns off two separate ways out, the tap on the barrier and the back action, so
  // both flags are needed.
  const open = [
    ['Toast', () => showToast(app, 'Added to favourites')],
    [
      'Toast with icon and second line',
      () =>
        showToast(app, 'Added to favourites', {
          iconPath: imagePath('favorite_on'),
          secondLine: 'You find it in your library',
        }),
    ],
    ['Dialog', () => showAppDialog(app, { title: 'Sign out?', primaryLabel: 'OK' })],
    [
      'Dialog with two buttons',
      () =>
        showAppDialog(app, {
          title: 'Get notified the moment your charge is ready!',
          subtitle: 'You can change this at any time',
          message,
          primaryLabel: 'Turn on notifications',
          secondaryLabel: 'Not now',
        }),
    ],
    [
      'Dialog that must be answered',
      () =>
        showAppDialog(app, {
          title: 'Buy this episode?',
          message: 'It costs 60 coins.',
          primaryLabel: 'Buy',
          secondaryLabel: 'Cancel',
          dismissOnBarrierTap: false,
          allowBackDismiss: false,
        }),
    ],
    [
      'Coin toast',
      () =>
        showToastView(app, <CoinRewardToast label="Daily bonus" coins={30} />, {
          position: 'middle',
          duration: 3000,
        }),
    ],
    [
      'Bottom sheet that can be dragged',
      () =>
        showBottomSheet(app, {
          label: 'Licence',
          heights: { first: 0.5, lowest: 0.25, highest: 1 },
          closeButton: true,
          onPageColour: true,
          content: () => <LicenceTexts packageName="A package" licences={sampleLicences} />,
        }),
    ],
    [
      'Bottom sheet as high as its content',
      () =>
        showBottomSheet(app, {
          label: 'Sort by',
          // The sheet passed to content is the handle of the one just opened, which lets a row
          // close the sheet it sits in. The choice is not stored: whichever title is tapped, the
          // sheet just closes. No heights are given here, in contrast to the licence sheet.
          content: (sheet) =>
            ['Newest', 'Most watched', 'Most loved'].map((title) => (
              <MenuRow key={title} title={title} onTap={() => sheet.close()} />
            )),
        }),
    ],
    [
      'Bottom sheet that locks',
      () => openOverlay(app, { name: 'sheet', render: () => <PurchaseSheet /> }),
    ],
    [
      'Side panel',
      () =>
        showSidePanel(app, {
          label: 'Quality',
          // Works like the sort sheet, but with the handle of the side panel.
          content: (panel) =>
            ['Auto', 'High', 'Low'].map((title) => (
              <MenuRow key={title} title={title} onTap={() => panel.close()} />
            )),
        }),
    ],
    [
      'Web page',
      () =>
        openOverlay(app, { name: 'web', render: () => <WebPageScreen html={sampleDocument} /> }),
    ],
    ['Dimmed app', () => dimWhile(app, () => sleep(app.clock, 1500))],
  ] as const
  // The first MessagePanel has no props and so shows what the component falls back on, while the
  // second sets its own message and an action.
  return (
    <>
      <Section name="Toasts, dialogs and sheets">
        {open.map(([name, onPressed]) => (
          <PrimaryButton key={name} size="small" label={name} onPressed={onPressed} />
        ))}
      </Section>
      <Section name="Messages">
        <MessagePanel />
        <MessagePanel message="This campaign has ended." action={{ onTap: () => {} }} />
        <ErrorView error={error('NoConnection')} onRetry={() => {}} />
        <LoadingView />
      </Section>
    </>
  )
}
