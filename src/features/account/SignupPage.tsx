/*
 * Keeps the chosen gender and the typed birthday, and judges the birthday on each render of the
 * form with `checkBirthday`. That one verdict decides both the fault shown at the fields and, with
 * the gender, whether the button works. A tap hands both values and the page's id to `signUp`, and
 * `isSigningUpAtom` swaps the form for a loading view.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { track } from '../../net/track'
import { PrimaryButton } from '../../ui/controls/Button'
import { RadioOptionRow } from '../../ui/controls/RadioOptionRow'
import { LoadingView } from '../../ui/states/LoadingView'
import { checkBirthday, isWhole, type TypedBirthday } from './birthday'
import { BirthdayFields } from './BirthdayFields'
import { EntranceLayout } from './EntranceLayout'
import { genderChoices, type Gender } from './gender'
import { isSigningUpAtom, signUp } from './signUp'
import styles from './SignupPage.module.css'

/** Asks a viewer outside Japan for gender and birthday, and gives them their account. */
export function SignupPage() {
  const app = useApp()
  const texts = useTexts()
  const { id } = usePage()
  const isSigningUp = useAtomValue(isSigningUpAtom)
  const [gender, setGender] = useState<Gender>()
  const [birthday, setBirthday] = useState<TypedBirthday>({})
  // Read once, on the first render, so the age limit doesn't move while the viewer types, even
  // past midnight.
  const [today] = useState(() => app.clock.now())

  useEffect(() => track.screen(app, 'signup'), [app])

  // Stands below the hooks, which React needs in the same order on every render. The typed values
  // live in this component, so they are still there if the form comes back.
  if (isSigningUp) return <LoadingView />

  const state = checkBirthday(birthday, today)
  // With a gender chosen, 31 April 1990 is 'invalid' and shows a fault, while April 1990 without a
  // day is 'incomplete' and shows none; both keep the button disabled.
  const isReady = gender !== undefined && state === 'valid'

  async function submit() {
    // Repeats part of `isReady` for the types: `isWhole` narrows the typed parts to a full date.
    if (gender && isWhole(birthday)) await signUp(app, { gender, birthday }, id)
  }

  return (
    <EntranceLayout header={<img width={80} height={41} src={imagePath('dorv_logo')} alt="DORV" />}>
      <div className={styles.form}>
        <h1 className={styles.title}>{texts.signup.title}</h1>
        <section className={styles.block}>
          <h2 className={styles.label}>{texts.signup.gender}</h2>
          <div className={styles.genders} role="radiogroup" aria-label={texts.signup.gender}>
            {genderChoices(texts).map(([value, label]) => (
              <RadioOptionRow
                key={value}
                label={label}
                selected={value === gender}
                onTap={() => setGender(value)}
              />
            ))}
          </div>
        </section>
        <section className={styles.block}>
          <h2 className={styles.label}>{texts.signup.birthday}</h2>
          <BirthdayFields
            birthday={birthday}
            fault={state === 'invalid' || state === 'tooYoung' ? state : undefined}
            onChange={setBirthday}
          />
        </section>
        <PrimaryButton
          expanded
          label={texts.welcome.start}
          state={isReady ? 'enabled' : 'disabled'}
          onPressed={submit}
        />
      </div>
    </EntranceLayout>
  )
}
