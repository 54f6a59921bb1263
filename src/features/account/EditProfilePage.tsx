/*
 * A form on top of an editor that belongs to the page and holds the profile, its faults and the
 * saving state in atoms. The fields read the atoms they need and report edits through `change`, so
 * they don't depend on one another. Saving goes through the editor as well: success closes the
 * page with true, while a failure shows a toast and leaves the form open.
 */
import { useAtomValue } from 'jotai'
import { useId } from 'react'

import { AppError } from '../../core/appError'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { calendarDateText } from '../../models/calendarDate'
import { usePageState } from '../../navigation/perPage'
import { avatarListLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { usePage } from '../../navigation/usePage'
import { classes } from '../../ui/classes'
import { PrimaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { TextInputField } from '../../ui/controls/TextInputField'
import { showBottomSheet } from '../../ui/layers/showBottomSheet'
import { showToast } from '../../ui/layers/toasts'
import { Icon } from '../../ui/pictures/Icon'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { BarPage } from '../../ui/screen/BarPage'
import { FailedView } from '../../ui/states/FailedView'
import { BirthdayPicker } from './BirthdayPicker'
import { profileEditor, type ProfileEditor } from './editProfile'
import styles from './EditProfilePage.module.css'
import { genderChoices } from './gender'
import { GenderOption } from './GenderOption'

/** How others see the viewer, and what the service wants to know of them. */
export function EditProfilePage() {
  // Without an editor there is nothing to edit, and the failure view takes the place of the form.
  const editor = usePageState(profileEditor)
  return (
    <BarPage title={useTexts().edit_profile.title}>
      {editor ? <Form {...editor} /> : <FailedView />}
    </BarPage>
  )
}

function Form(editor: ProfileEditor) {
  const app = useApp()
  const page = usePage<true>()
  const { edit_profile: texts, mypage } = useTexts()
  // The form subscribes to these three atoms and not to the profile, so typing a name does not by
  // itself draw every field again.
  const canSave = useAtomValue(editor.canSaveAtom)
  const isSaving = useAtomValue(editor.isSavingAtom)
  const asksBirthday = useAtomValue(editor.asksBirthdayAtom)

  async function save() {
    try {
      // When save gives false without throwing, the page stays open and no toast appears. The true
      // passed to close tells the opener that something was saved.
      if (await editor.save()) page.close(true)
    } catch (error) {
      const iconPath = imagePath('failed')
      showToast(app, mypage.edit_profile_failed, { iconPath, pageId: page.id })
      // An AppError ends with the toast. Other errors are thrown on after it, so that they don't
      // vanish here.
      if (!(error instanceof AppError)) throw error
    }
  }

  // While saving, the whole form is inert, so the profile can't be edited under a running request.
  // The loading state of the button goes before canSave.
  return (
    <div className={styles.form} inert={isSaving}>
      <AvatarField {...editor} />
      <NameField {...editor} />
      <GenderField {...editor} />
      {asksBirthday && <BirthdayField {...editor} />}
      <div className={styles.save}>
        <PrimaryButton
          label={texts.save}
          state={isSaving ? 'loading' : canSave ? 'enabled' : 'disabled'}
          onPressed={save}
        />
      </div>
    </div>
  )
}

/**
 * The id is for fields whose group takes its name from this heading, as the gender does.
 */
function Label({ id, text, isRequired }: { id?: string; text: string; isRequired?: boolean }) {
  const { required } = useTexts().edit_profile
  return (
    <h2 id={id} className={styles.label}>
      {text}
      {isRequired && <span className={styles.required}>{required}</span>}
    </h2>
  )
}

function AvatarField({ profileAtom, change }: ProfileEditor) {
  const app = useApp()
  const texts = useTexts().edit_profile
  const { avatar } = useAtomValue(profileAtom)

  async function choose() {
    // Waits until the list page has closed. Leaving it without a choice gives no avatar, and the
    // profile stays as it is.
    const chosen = await push(app, avatarListLocation({ current: avatar }))
    if (chosen) change({ avatar: chosen })
  }

  return (
    <section>
      <Label text={texts.avatar} />
      <Pressable className={styles.avatar} aria-label={texts.avatar_change} onPressed={choose}>
        <NetworkImage eager url={avatar.imageUrl} className={styles.picture} />
        <Icon path={imagePath('edit')} size={32} className={styles.edit} />
      </Pressable>
    </section>
  )
}

function NameField({ profileAtom, nameFaultAtom, change, checkName }: ProfileEditor) {
  const { edit_profile: texts, signup } = useTexts()
  const { name } = useAtomValue(profileAtom)
  const fault = useAtomValue(nameFaultAtom)
  // One text for each kind of fault the editor reports; a new kind needs its entry here, or the
  // field would have no message for it.
  const faults = {
    // The service says it so in every language.
    empty: 'ニックネームが未入力です。',
    forbidden: signup.nickname_error.ng_word,
    taken: signup.nickname_error.taken,
    unchecked: signup.nickname_error.unknown,
  }
  // `change` receives the text as it is typed, but the name is checked when editing ends and not
  // at each letter.
  return (
    <section>
      <Label isRequired text={texts.nickname} />
      <TextInputField
        label={texts.nickname}
        initialText={name}
        errorText={fault && faults[fault]}
        onChanged={(text) => change({ name: text })}
        onCleared={() => change({ name: '' })}
        onEditingDone={checkName}
      />
    </section>
  )
}

function GenderField({ profileAtom, change }: ProfileEditor) {
  const texts = useTexts()
  const { gender } = useAtomValue(profileAtom)
  // Ties the radio group to its visible heading, so the two are announced together.
  const labelId = useId()
  return (
    <section>
      <Label isRequired id={labelId} text={texts.edit_profile.gender} />
      <div className={styles.genders} role="radiogroup" aria-labelledby={labelId}>
        {genderChoices(texts).map(([value, label]) => (
          <GenderOption
            key={value}
            label={label}
            selected={value === gender}
            onTap={() => change({ gender: value })}
          />
        ))}
      </div>
    </section>
  )
}

function BirthdayField({ profileAtom, isTooYoungAtom, change }: ProfileEditor) {
  const app = useApp()
  const texts = useTexts()
  // Undefined until a birthday is known. The field then shows the placeholder, and the picker
  // starts at its own default, 1 January 2000.
  const { birthday } = useAtomValue(profileAtom)
  // A birthday that is too recent is still kept and shown, with the fault below it, so the viewer
  // sees what to correct.
  const isTooYoung = useAtomValue(isTooYoungAtom)
  const { birth_of_date: title, select_birthday_placeholder: placeholder } = texts.edit_profile

  function choose() {
    showBottomSheet(app, {
      label: title,
      closeButton: true,
      content: ({ close }) => (
        <BirthdayPicker
          initial={birthday}
          onChosen={(chosen) => {
            // Called from the picker's button alone. Turning the wheels changes nothing in the
            // profile, so closing the sheet by its close button keeps the earlier birthday.
            change({ birthday: chosen })
            close()
          }}
        />
      ),
    })
  }

  // The date is shown with slashes in place of hyphens: 2000-12-31 becomes 2000/12/31.
  return (
    <section>
      <Label isRequired text={title} />
      <Pressable
        feedback="row"
        className={classes(styles.field, isTooYoung && styles.wrong)}
        onPressed={choose}
      >
        {birthday ? calendarDateText(birthday).replaceAll('-', '/') : placeholder}
      </Pressable>
      {isTooYoung && (
        <p className={styles.fault} role="alert">
          {texts.age_limit_validation}
        </p>
      )}
    </section>
  )
}
