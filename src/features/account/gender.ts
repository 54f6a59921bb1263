import type { Texts } from '../../i18n/texts'

/** How the back end writes a viewer's gender. */
export const sexOf = { male: 1, female: 2, unknown: 3, noSet: 4 } as const

export type Gender = keyof typeof sexOf

export function genderOf(sex: number): Gender | undefined {
  return (Object.keys(sexOf) as Gender[]).find((gender) => sexOf[gender] === sex)
}

/** Those among which a viewer chooses, each with its name. */
export const genderChoices = ({ signup, gender_others }: Texts): readonly [Gender, string][] => [
  ['male', signup.gender_type.male],
  ['female', signup.gender_type.female],
  ['unknown', gender_others],
]
