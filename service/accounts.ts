import { randomInt, randomUUID } from 'node:crypto'

import type { Data } from './data/data'
import type { Account } from './data/tables'
import { day } from './durations'
import type { Identity } from './identity'

export interface Accounts {
  of(identity: Identity): Account | undefined
  byId(id: string): Account | undefined
  /** The first one that passes. */
  find(test: (account: Account) => boolean): Account | undefined
  /** The account of the identity: the one it has, or a new one. */
  open(identity: Identity, now: Date): Account
  remove(account: Account): void
  /**
   * The viewer of a phone is about to leave their account for another one. It is removed when they have
   * come there: until then it is the only one that they can use.
   */
  leave(account: Account, next: Account, phone: string, now: Date): void
  /** Notes that this account is used on the phone. */
  arrive(account: Account, phone: string, now: Date): void
}

/** Who has not come to the other account by then has stayed with their own. */
const leaveTakesMs = day

export function createAccounts(
  data: Data,
  freeLogin: (identityId: string) => void = () => {},
): Accounts {
  const accounts: Accounts = {
    of: ({ id }) => data.accounts.get(id),
    byId: (id) => accounts.find((account) => account.id === id),
    find: (test) => data.accounts.where(test)[0]?.[1],
    open(identity, now) {
      const known = accounts.of(identity)
      if (known) return known
      const account: Account = {
        id: randomUUID(),
        identityId: identity.id,
        createdAt: now.toISOString(),
        invitationCode: newInvitationCode(),
        parts: {},
      }
      data.accounts.set(identity.id, account)
      return account
    },
    remove({ identityId }) {
      data.accounts.delete(identityId)
      freeLogin(identityId)
    },
    leave(account, next, phone, now) {
      if (account === next || !phone) return
      data.departures.set(phone, { from: account.id, to: next.id, at: now.toISOString() })
    },
    arrive(account, phone, now) {
      const departure = data.departures.get(phone)
      if (departure?.to !== account.id) return
      data.departures.delete(phone)
      const left = accounts.byId(departure.from)
      if (left && now.getTime() - Date.parse(departure.at) < leaveTakesMs) accounts.remove(left)
    },
  }
  return accounts
}

/**
 * What a domain keeps for one viewer. Change it in place; it goes when the account goes. Until something
 * stands in it, it is not stored: who only looks changes nothing.
 *
 *     const points = partOf(caller.viewer(), 'restartPoints', () => ({}))
 */
export function partOf<T extends object>(account: Account, name: string, initial: () => T): T {
  const part = overInitial(account.parts[name], unstoredWhileEmpty(initial()))
  account.parts[name] = part
  return part
}

function unstoredWhileEmpty<T extends object>(part: T): T {
  const toJSON = () => (isEmpty(part) ? undefined : part)
  return Object.defineProperty(part, 'toJSON', { value: toJSON, writable: true })
}

const isEmpty = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && Object.values(value).every(isEmpty)

/** What was stored, with the initial value under it: data from before a new field still work. */
function overInitial<T extends object>(stored: unknown, initial: T): T {
  const isUsable =
    typeof stored === 'object' &&
    stored !== null &&
    Array.isArray(stored) === Array.isArray(initial)
  if (!isUsable) return initial
  for (const [key, value] of Object.entries(initial))
    if ((stored as Record<string, unknown>)[key] == null) Object.assign(stored, { [key]: value })
  return stored as T
}

const codeLetters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'
const newInvitationCode = () =>
  Array.from({ length: 8 }, () => codeLetters[randomInt(codeLetters.length)]).join('')
