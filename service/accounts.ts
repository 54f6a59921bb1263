import { randomInt, randomUUID } from 'node:crypto'

import { ownEntry } from './ownEntry'
import type { Identity } from './identity'
import { overInitial, type State } from './state'

/** A viewer's account: plain data that its own viewer sees and changes, and nobody else. */
export interface Account {
  readonly id: string
  readonly identityId: string
  readonly createdAt: string
  readonly invitationCode: string
  /** What the other domains keep for this viewer; see `partOf`. */
  readonly parts: Record<string, object>
}

export interface Accounts {
  all(): readonly Account[]
  of(identity: Identity): Account | undefined
  byId(id: string): Account | undefined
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
const leaveTakesMs = 24 * 60 * 60 * 1000

export function createAccounts(
  state: State,
  freeLogin: (identityId: string) => void = () => {},
): Accounts {
  const part = state.part('accounts', () => ({
    accounts: {} as Record<string, Account>,
    owners: {} as Record<string, string>,
    /** By phone. */
    leaving: {} as Record<string, { from: string; to: string; at: string }>,
  }))

  const accounts: Accounts = {
    all: () => Object.values(part.accounts),
    of: ({ id }) => (Object.hasOwn(part.owners, id) ? part.accounts[part.owners[id]!] : undefined),
    byId: (id) => ownEntry(part.accounts, id),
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
      part.accounts[account.id] = account
      part.owners[identity.id] = account.id
      return account
    },
    remove({ id, identityId }) {
      delete part.accounts[id]
      delete part.owners[identityId]
      freeLogin(identityId)
    },
    leave(account, next, phone, now) {
      if (account === next || !phone) return
      part.leaving[phone] = { from: account.id, to: next.id, at: now.toISOString() }
    },
    arrive(account, phone, now) {
      const leaving = ownEntry(part.leaving, phone)
      if (leaving?.to !== account.id) return
      delete part.leaving[phone]
      const left = accounts.byId(leaving.from)
      if (left && now.getTime() - Date.parse(leaving.at) < leaveTakesMs) accounts.remove(left)
    },
  }
  return accounts
}

/**
 * What a domain keeps for one viewer. Change it in place; it goes when the account goes.
 *
 *     const points = partOf(caller.viewer(), 'restartPoints', () => ({}))
 */
export function partOf<T extends object>(account: Account, name: string, initial: () => T): T {
  const part = overInitial(account.parts[name], initial())
  account.parts[name] = part
  return part
}

const codeLetters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'
const newInvitationCode = () =>
  Array.from({ length: 8 }, () => codeLetters[randomInt(codeLetters.length)]).join('')
