/*
 * Clears the app's badge, where the browser has the calls for it.
 */
import type { Badges } from '../badges'

export function browserBadges(): Badges {
  return {
    isSupported: async () => 'clearAppBadge' in navigator,
    remove: () => navigator.clearAppBadge(),
  }
}
