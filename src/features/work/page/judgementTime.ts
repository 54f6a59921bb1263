import { atom } from 'jotai'

import type { App } from '../../../core/app'

/** The tools for testers fix it; gone at each start. */
export const fixedJudgementTimeAtom = atom<Date | null>(null)

/** By which the viewing log decides what it leaves out. */
export function judgementTime({ store, clock, environment }: App): Date {
  const fixed = environment.debugToolsEnabled ? store.get(fixedJudgementTimeAtom) : null
  return fixed ?? clock.now()
}
