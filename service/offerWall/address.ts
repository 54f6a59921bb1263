import type { Accounts } from '../accounts'
import type { Data } from '../data/data'
import type { Account } from '../data/tables'
import { isSigned, sign } from '../keys'

/** Where the viewer's wall stands. Others may learn the id of an account, but not this. */
export const wallOf = (data: Data, { id }: Account): string =>
  `/offers/${id}.${sign(data, 'offerWall', id)}`

/** Whose wall it is, by the last part of its address. */
export function ownerOfWall(data: Data, accounts: Accounts, wall: string): Account | undefined {
  const [id = '', signature = ''] = wall.split('.')
  return isSigned(data, 'offerWall', id, signature) ? accounts.byId(id) : undefined
}
