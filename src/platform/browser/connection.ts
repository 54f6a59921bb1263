import type { Connection } from '../connection'

export function browserConnection(): Connection {
  return {
    onRestored(listener) {
      addEventListener('online', listener)
      return () => removeEventListener('online', listener)
    },
  }
}
