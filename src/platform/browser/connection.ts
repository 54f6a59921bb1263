/*
 * Tells whether the browser is online, and calls listeners when it comes back online.
 */
import type { Connection } from '../connection'

export function browserConnection(): Connection {
  return {
    isOnline: () => navigator.onLine,
    onRestored(listener) {
      addEventListener('online', listener)
      return () => removeEventListener('online', listener)
    },
  }
}
