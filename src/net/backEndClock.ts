import { atom } from 'jotai'

import type { App } from '../core/app'
import type { HttpResponse } from '../platform/http'

/** By how many milliseconds the phone's clock is ahead of the back end's: some are wrong by days. */
const leadAtom = atom(0)

/** Answers take a moment on their way: by so much the back end's clock may differ from what is known of it. */
export const UNSURE_MS = 10_000

/** Call it with each answer of the back end: it tells the time. */
export function readBackEndClock({ store, clock }: App, { headers }: HttpResponse): void {
  const [, date = ''] = headers.find(([name]) => name === 'date') ?? []
  const lead = clock.now().getTime() - Date.parse(date)
  if (Math.abs(lead - store.get(leadAtom)) > UNSURE_MS) store.set(leadAtom, lead)
}

/** What the phone's clock shows at a moment that the back end has named. */
export const toPhoneTime = ({ store }: App, moment: Date): Date =>
  new Date(moment.getTime() + store.get(leadAtom))

/** What the back end's clock shows at a moment of the phone's. */
export const toBackEndTime = ({ store }: App, moment: Date): Date =>
  new Date(moment.getTime() - store.get(leadAtom))

/** The present by the back end's clock, for what is compared with times of its own. */
export const backEndNow = (app: App): Date => toBackEndTime(app, app.clock.now())
