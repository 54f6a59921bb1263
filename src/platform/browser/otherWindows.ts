/**
 * A browser opens links in windows of their own, and all of them have one viewer. Calls `onChange` when
 * another window may have changed what is stored.
 */
export function followOtherWindows(onChange: () => void): void {
  globalThis.addEventListener?.('storage', onChange)
  // A window that rested hears of nothing.
  globalThis.document?.addEventListener('visibilitychange', onChange)
}
