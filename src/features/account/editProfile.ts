import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { busy } from '../../core/busy'
import { storedCountryCode } from '../../core/country'
import { currentUserAtom } from '../../core/currentUser'
import { detach } from '../../core/detach'
import type { CalendarDate } from '../../models/calendarDate'
import { equal } from '../../models/equal'
import type { Avatar, UserModel } from '../../models/user'
import { perPage } from '../../navigation/perPage'
import { identifyUser } from '../../net/signedInUser'
import { UserRemoteDataSource } from '../../net/sources/user'
import { UsernameValidationRemoteDataSource } from '../../net/sources/usernameValidation'
import { birthdayText, isOldEnough, readBirthday } from './birthday'
import { genderOf, sexOf, type Gender } from './gender'

export interface Profile {
  readonly avatar: Avatar
  readonly name: string
  readonly gender: Gender
  readonly birthday?: CalendarDate
}

export type NameFault = 'empty' | 'forbidden' | 'taken' | 'unchecked'

export interface ProfileEditor {
  readonly profileAtom: Atom<Profile>
  readonly nameFaultAtom: Atom<NameFault | undefined>
  /** The viewer has chosen a birthday with which they may not use the service. */
  readonly isTooYoungAtom: Atom<boolean>
  /** In Korea the birthday is proven otherwise. */
  readonly asksBirthdayAtom: Atom<boolean>
  readonly canSaveAtom: Atom<boolean>
  readonly isSavingAtom: Atom<boolean>
  change(change: Partial<Profile>): void
  /** Asks the back end about the name that was typed. */
  checkName(): Promise<void>
  /** True when the back end has the profile; false when the viewer has to change something first. */
  save(): Promise<boolean>
}

/** What the viewer does to their profile on one page; null when theirs can't be read. */
export const profileEditor = perPage((app): ProfileEditor | null => {
  const user = app.store.get(currentUserAtom)
  const profile = user && readProfile(user)
  return profile ? createEditor(app, profile) : null
})

function readProfile({ avatarId, avatarUrl, name, sex, birthday }: UserModel): Profile | undefined {
  const gender = genderOf(sex)
  const date = birthday === undefined ? undefined : readBirthday(birthday)
  if (!gender || (birthday !== undefined && !date)) return undefined
  return { avatar: { id: avatarId, imageUrl: avatarUrl }, name, gender, birthday: date }
}

function createEditor(app: App, saved: Profile): ProfileEditor {
  const { store, clock } = app
  const profileAtom = atom(saved)
  const nameFaultAtom = atom<NameFault | undefined>(undefined)
  const asksBirthdayAtom = atom(true)
  detach(app, 'Reading the country', async () =>
    store.set(asksBirthdayAtom, (await storedCountryCode(app)) !== 'KR'),
  )
  const isOld = ({ birthday }: Profile) =>
    birthday !== undefined && isOldEnough(birthday, clock.now())
  const saving = busy()
  /** The latest check of a name. */
  let check = { name: saved.name, isDone: Promise.resolve() }

  async function ask(name: string) {
    const fault = await faultOf(app, name)
    if (store.get(profileAtom).name === name) store.set(nameFaultAtom, fault)
  }

  const editor: ProfileEditor = {
    profileAtom,
    nameFaultAtom,
    asksBirthdayAtom,
    isTooYoungAtom: atom((get) => {
      const profile = get(profileAtom)
      return profile.birthday !== saved.birthday && !isOld(profile)
    }),
    canSaveAtom: atom((get) => {
      const profile = get(profileAtom)
      const isAllowed = !get(asksBirthdayAtom) || isOld(profile)
      const isWhole = profile.name !== '' && profile.gender !== 'noSet' && isAllowed
      const fault = get(nameFaultAtom)
      // Saving asks again about a name that could not be checked.
      const isNameFine = !fault || fault === 'unchecked'
      return isWhole && isNameFine && !equal(content(profile), content(saved))
    }),
    isSavingAtom: saving.atom,
    change(change) {
      // What was wrong with the former name says nothing about this one.
      if (change.name) store.set(nameFaultAtom, undefined)
      store.set(profileAtom, (profile) => ({ ...profile, ...change }))
    },
    checkName() {
      const { name } = store.get(profileAtom)
      const isEmpty = name.trim() === ''
      if (isEmpty) store.set(nameFaultAtom, 'empty')
      check = { name, isDone: isEmpty || name === saved.name ? Promise.resolve() : ask(name) }
      return check.isDone
    },
    async save() {
      const isSaved = await saving.run(app, async () => {
        const isAsked = check.name === store.get(profileAtom).name && !store.get(nameFaultAtom)
        await (isAsked ? check.isDone : editor.checkName())
        if (store.get(nameFaultAtom) || !store.get(editor.canSaveAtom)) return false
        const { avatar, name, gender, birthday } = store.get(profileAtom)
        const body = {
          avatarId: avatar.id,
          birthday: birthday && birthdayText(birthday),
          name,
          sex: sexOf[gender],
        }
        identifyUser(app, await UserRemoteDataSource.updateUser(app, { body }))
        return true
      })
      return isSaved ?? false
    },
  }
  return editor
}

/** The same avatar may come from two addresses. */
const content = ({ avatar, ...profile }: Profile) => ({ ...profile, avatarId: avatar.id })

async function faultOf(app: App, userName: string): Promise<NameFault | undefined> {
  try {
    return await UsernameValidationRemoteDataSource.checkUsernameValidity(app, { userName })
  } catch (error) {
    if (error instanceof AppError) return 'unchecked'
    throw error
  }
}
