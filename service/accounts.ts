import { randomInt, randomUUID } from 'node:crypto'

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
  of(identity: Identity): Account | undefined
  /** The account of the identity: the one it has, or a new one. */
  open(identity: Identity, now: Date): Account
}

export function createAccounts(state: State): Accounts {
  const part = state.part('accounts', () => ({
    accounts: {} as Record<string, Account>,
    owners: {} as Record<string, string>,
  }))

  const accounts: Accounts = {
    of: ({ id }) => (Object.hasOwn(part.owners, id) ? part.accounts[part.owners[id]!] : undefined),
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
