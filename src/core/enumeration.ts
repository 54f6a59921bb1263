/** The member of that name; throws when there is none. Names are case-sensitive. */
export function memberByName<T extends string>(
  enumeration: string,
  members: readonly T[],
  name: string,
): T {
  const member = members.find((candidate) => candidate === name)
  if (member === undefined) throw new Error(`${enumeration} has no member "${name}"`)
  return member
}
