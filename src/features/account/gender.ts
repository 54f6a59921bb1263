/** How the back end writes a viewer's gender. */
export const sexOf = { male: 1, female: 2, unknown: 3, noSet: 4 } as const

export type Gender = keyof typeof sexOf

export function genderOf(sex: number): Gender | undefined {
  return (Object.keys(sexOf) as Gender[]).find((gender) => sexOf[gender] === sex)
}
