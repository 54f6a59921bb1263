import type { App } from '../../core/app'
import {
  countryCodeAtom,
  isKoreaForcedAtom,
  lastCountryCode,
  storedCountryCode,
} from '../../core/country'
import { loadable } from '../../core/loadable'
import {
  bool,
  instant,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from '../../models/record'
import { UserRemoteDataSource } from '../../net/sources/user'

const PendingPush = record('PendingPush', { id: int, title: optional(text) })

const DebugPageState = record('DebugPageState', {
  /** Undefined while the phone's country is not known. */
  koreaCountryEnabled: optional(bool),
  /** As they were read last. */
  pendingPushNotifications: optional(list(PendingPush)),
  /** The moment from which reminders are planned, in place of now. */
  pushDebugNow: optional(instant),
})
type DebugPageState = RecordOf<typeof DebugPageState>

export const debugPageState = loadable(async (app): Promise<DebugPageState> => {
  const country = await storedCountryCode(app)
  const isForced = app.store.get(isKoreaForcedAtom)
  return { koreaCountryEnabled: isForced || (country === undefined ? undefined : country === 'KR') }
})

/** Does nothing while the state is not there. */
export function changeDebugPage(app: App, change: Partial<DebugPageState>): void {
  const { data } = app.store.get(debugPageState.atom)
  if (data) debugPageState.set(app, { ...data, ...change })
}

/** Off, the phone is again where its network says. */
export async function setKoreaCountryEnabled(app: App, enabled: boolean): Promise<void> {
  const { store } = app
  const country = enabled ? 'KR' : await UserRemoteDataSource.getCountryViaIp(app)
  if (!enabled) store.set(countryCodeAtom, country)
  await lastCountryCode.write(app, country)
  store.set(isKoreaForcedAtom, enabled)
  changeDebugPage(app, { koreaCountryEnabled: enabled })
}
