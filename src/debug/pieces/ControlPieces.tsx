/*
 * Lays out the app's smaller controls with sample texts, so that they can be seen and tried on one
 * page. Four pieces of local state tie them together: controls that read the same state move
 * together, which shows them in both conditions without further setup. Where a control has no
 * state to change, its handler does nothing or shows a toast. Nothing here is stored, so the
 * samples start afresh when the component is mounted again.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { SignInProviderButton } from '../../features/account/SignInProviderButton'
import { DailyBonusEntryButton } from '../../features/rewards/DailyBonusEntryButton'
import { PaymentMethodLink } from '../../features/subscription/PaymentMethodLink'
import { imagePath } from '../../i18n/images'
import { IconButton } from '../../ui/controls/IconButton'
import { MenuRow } from '../../ui/controls/MenuRow'
import { Pager } from '../../ui/controls/Pager'
import { RadioOptionRow } from '../../ui/controls/RadioOptionRow'
import { SeekBar } from '../../ui/controls/SeekBar'
import { ShowMoreButton } from '../../ui/controls/ShowMoreButton'
import { TabLabel } from '../../ui/controls/TabLabel'
import { TabList } from '../../ui/controls/TabList'
import { TextInputField } from '../../ui/controls/TextInputField'
import { TextLink } from '../../ui/controls/TextLink'
import { ToggleSwitch } from '../../ui/controls/ToggleSwitch'
import { ToastContent } from '../../ui/layers/ToastContent'
import { showToast } from '../../ui/layers/toasts'
import { SectionHeaderBar } from '../../ui/screen/SectionHeaderBar'
import { ProgressBar } from '../../ui/states/ProgressBar'
import { CollapsibleText } from '../../ui/texts/CollapsibleText'
import { SelectableOptionCard } from '../../ui/unseen/SelectableOptionCard'
import styles from './pieces.module.css'
import { longText } from './samples'
import { Section } from './Section'

/**
 * For controls that are here for their looks and their response to a touch; a tap on them changes
 * nothing on the page.
 */
const doNothing = () => {}

export function ControlPieces() {
  // Needed for the toasts, which make a tap on the link and the end of a drag visible.
  const app = useApp()
  // One index for the tabs, the cards, the languages and the pager. Tapping English sets 1, which
  // also selects History, the second reason and the pager's second page. Each of these lists has
  // two entries; a third in one of them would give an index that the others do not have.
  const [choice, setChoice] = useState(0)
  // A share from 0 to 1, drawn by both seek bars and all the progress bars. At 0.35 the bars of
  // length 60 stand at 21, and the bonus bar, which counts whole steps, at Math.round(1.75), so 2
  // of 5. The button for five seconds adds 0.05 to the latest value, so quick repeats add up, and
  // Math.min stops it at 1: from 0.98 it goes to 1, not 1.03.
  const [position, setPosition] = useState(0.35)
  // Shared by the normal and the small switch, so flipping one flips the other and both sizes can
  // be compared in the same state.
  const [isOn, setIsOn] = useState(true)
  // Reaches the pager alone. The tabs and the other choices still call setChoice while it is on,
  // so the pager can be given another page from outside even when locked.
  const [isLocked, setIsLocked] = useState(false)
  // Several controls appear twice or more to show their variants: the bonus button with 3 left and
  // with none, the text field with and without an error, the collapsible text with a long and a
  // short sample. The first seek bar reports where it was let go, as a rounded percentage: 0.354
  // gives 35 %. The plain one moves the same position but shows no toast.
  return (
    <>
      <Section name="Choices" wide>
        <TabList className={styles.row} active={choice} onSelect={setChoice}>
          {['Favourites', 'History'].map((label, index) => (
            <TabLabel
              key={label}
              label={label}
              isSelected={choice === index}
              onTap={() => setChoice(index)}
            />
          ))}
        </TabList>
        <div role="radiogroup" aria-label="Reasons">
          {['I watch too little', 'It costs too much'].map((title, index) => (
            <SelectableOptionCard
              key={title}
              title={title}
              subtitle="You can come back at any time"
              selected={choice === index}
              onTap={() => setChoice(index)}
            />
          ))}
        </div>
        <div className={styles.light} role="radiogroup" aria-label="Languages">
          {['日本語', 'English'].map((label, index) => (
            <RadioOptionRow
              key={label}
              label={label}
              selected={choice === index}
              onTap={() => setChoice(index)}
            />
          ))}
        </div>
      </Section>
      <Section name="Pager" wide>
        <div className={styles.row} style={{ padding: '0 16px' }}>
          <ToggleSwitch label="Locked" value={isLocked} onChange={setIsLocked} />
          Locked
        </div>
        <div className={styles.stage}>
          <Pager
            pages={['favourites', 'history']}
            active={choice}
            locked={isLocked}
            onSelect={setChoice}
            renderPage={(index) => (
              <p className={styles.card}>{['Favourites', 'History'][index]}</p>
            )}
          />
        </div>
      </Section>
      <Section name="Switches, icons and links">
        <div className={styles.row}>
          <ToggleSwitch label="Auto-purchase" value={isOn} onChange={setIsOn} />
          <ToggleSwitch size="small" label="Auto-purchase" value={isOn} onChange={setIsOn} />
          <IconButton path={imagePath('close')} label="Close" onPressed={doNothing} />
          <IconButton path={imagePath('warning')} label="Details" size={16} onPressed={doNothing} />
          <IconButton
            repeatable
            path={imagePath('forward_five_seconds')}
            label="5 s on"
            size={40}
            onPressed={() => setPosition((now) => Math.min(now + 0.05, 1))}
          />
        </div>
        <p>
          By buying coins you accept the{' '}
          <TextLink
            text="rules on commercial transactions and on coins that expire"
            onTap={() => showToast(app, 'A link')}
          />{' '}
          of this service.
        </p>
      </Section>
      <Section name="Rows" wide>
        <SectionHeaderBar title="Season 1" count={48} />
        <div>
          <MenuRow title="News" onTap={doNothing} />
          <MenuRow title="Delete account" titleColour="var(--colour-alert)" onTap={doNothing} />
        </div>
      </Section>
      <Section name="Buttons with a task">
        <SignInProviderButton provider="apple" onTap={doNothing} />
        <SignInProviderButton provider="google" onTap={doNothing} />
        <DailyBonusEntryButton remainingCount={3} onTap={doNothing} />
        <DailyBonusEntryButton remainingCount={0} onTap={doNothing} />
        <ShowMoreButton onTap={doNothing} />
        <PaymentMethodLink onTap={doNothing} />
      </Section>
      <Section name="Text">
        <TextInputField label="Nickname" initialText="Hanako" />
        <TextInputField label="Nickname" initialText="死神" errorText="Choose another name" />
        <CollapsibleText text={longText} />
        <CollapsibleText text="A short text has no label." />
        <ToastContent title="A chip" subtitle="With a second line" iconPath={imagePath('coin')} />
      </Section>
      <Section name="Progress">
        <SeekBar
          label="Position"
          value={position}
          onChange={setPosition}
          onChangeEnd={(end) => showToast(app, `Dropped at ${Math.round(end * 100)} %`)}
        />
        <SeekBar plain label="Position" value={position} onChange={setPosition} />
        <ProgressBar look="video" position={position * 60} length={60} />
        <ProgressBar look="watch" position={position * 60} length={60} />
        <ProgressBar look="watched" position={position * 60} length={60} />
        <ProgressBar look="wait" height={6} position={position * 60} length={60} />
        <ProgressBar look="bonus" position={Math.round(position * 5)} length={5} />
      </Section>
    </>
  )
}
