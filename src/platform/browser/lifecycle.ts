/*
 * Turns the visibility of the page into states of the app: visible is resumed, anything else
 * paused, and leaving the page detached. The function that `onChange` returns removes both
 * listeners.
 */
import type { AppLifecycle, Lifecycle } from '../lifecycle'

export function browserLifecycle(): Lifecycle {
  const current = (): AppLifecycle =>
    document.visibilityState === 'visible' ? 'resumed' : 'paused'
  return {
    current,
    onChange(listener) {
      const changed = () => listener(current())
      const left = () => listener('detached')
      document.addEventListener('visibilitychange', changed)
      addEventListener('pagehide', left)
      return () => {
        document.removeEventListener('visibilitychange', changed)
        removeEventListener('pagehide', left)
      }
    },
    restart: () => location.reload(),
  }
}
