import { atom } from 'jotai'

/** What the back end says of this version and of itself; the network clients set it. */
export type SystemStatusInfo =
  | { readonly status: 'active' }
  | { readonly status: 'forceUpdate' }
  | { readonly status: 'maintenance'; readonly title?: string; readonly message?: string }

export const systemStatusAtom = atom<SystemStatusInfo>({ status: 'active' })
