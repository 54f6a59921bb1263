/*
 * Shows the three kinds of button in each size and state, one section for each set of props. The
 * table drives it all: a new entry adds a section with three buttons.
 */
import { imagePath } from '../../i18n/images'
import {
  PrimaryButton,
  SecondaryButton,
  WhiteButton,
  type ButtonProps,
} from '../../ui/controls/Button'
import { Section } from './Section'

/**
 * Shared by the last four sections. What follows the spread wins, so 'Subtitle & Icon' turns
 * expanded off again.
 */
const full = { expanded: true, subtitle: 'Subtitle', iconPath: imagePath('coin') }

const sections: readonly (readonly [name: string, button: Partial<ButtonProps>])[] = [
  ['Large', {}],
  ['Medium', { size: 'medium' }],
  ['Small', { size: 'small' }],
  ['Subtitle & Icon', { ...full, expanded: false }],
  ['Expanded', full],
  ['Disabled', { ...full, state: 'disabled' }],
  ['Loading', { ...full, state: 'loading' }],
]

export function ButtonPieces() {
  // The name is both heading and React key, so two entries must not share one.
  return sections.map(([name, button]) => (
    <Section key={name} name={name}>
      {[PrimaryButton, SecondaryButton, WhiteButton].map((Button) => (
        <Button key={Button.name} label="Button" {...button} />
      ))}
    </Section>
  ))
}
