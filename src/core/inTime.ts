import { HttpFailure } from '../platform/http'
import type { Clock } from './clock'

/** Fails with a time-out unless the work ends before. */
export function inTime<T>(clock: Clock, milliseconds: number, work: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const callOff = clock.after(milliseconds, () => reject(new HttpFailure('timeout')))
    work.finally(callOff).then(resolve, reject)
  })
}
