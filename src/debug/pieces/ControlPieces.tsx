import { useState } from 'react'

import { imagePath } from '../../i18n/images'
import { CollapsibleText } from '../../ui/texts/CollapsibleText'
import { DailyBonusEntryButton } from '../../features/rewards/DailyBonusEntryButton'
import { MenuRow } from '../../ui/controls/MenuRow'
import { PaymentMethodLink } from '../../features/subscription/PaymentMethodLink'
import { ProgressBar } from '../../ui/states/ProgressBar'
import { RadioOptionRow } from '../../ui/controls/RadioOptionRow'
import { SectionHeaderBar } from '../../ui/screen/SectionHeaderBar'
import { SeekBar } from '../../ui/controls/SeekBar'
import { SelectableOptionCard } from '../../ui/controls/SelectableOptionCard'
import { ShowMoreButton } from '../../ui/controls/ShowMoreButton'
import { SignInProviderButton } from '../../features/account/SignInProviderButton'
import { TabLabel } from '../../ui/controls/TabLabel'
import { TextInputField } from '../../ui/controls/TextInputField'
import { ToastContent } from '../../ui/layers/ToastContent'
import styles from './pieces.module.css'
import { longText } from './samples'
import { Section } from './Section'

const doNothing = () => {}

export function ControlPieces() {
  const [choice, setChoice] = useState(0)
  const [position, setPosition] = useState(0.35)
  return (
    <>
      <Section name="Choices" wide>
        <div className={styles.row} role="tablist">
          {['Favourites', 'History'].map((label, index) => (
            <TabLabel
              key={label}
              label={label}
              isSelected={choice === index}
              onTap={() => setChoice(index)}
            />
          ))}
        </div>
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
        <SeekBar label="Position" value={position} onChange={setPosition} />
        <SeekBar plain label="Position" value={position} onChange={setPosition} />
        <ProgressBar look="video" position={position * 60} length={60} />
        <ProgressBar look="watch" position={position * 60} length={60} />
      </Section>
    </>
  )
}
