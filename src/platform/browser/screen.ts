import type { Screen } from '../screen'

interface LockableOrientation {
  lock?(orientation: string): Promise<void>
}

export function browserScreen(): Screen {
  let awake: Promise<WakeLockSentinel> | undefined
  return {
    async lockOrientation(orientation) {
      // Browsers refuse outside full screen.
      await (screen.orientation as LockableOrientation | undefined)
        ?.lock?.(orientation)
        .catch(() => {})
    },
    async setImmersive(immersive) {
      if (immersive === (document.fullscreenElement !== null)) return
      const change = immersive
        ? document.documentElement.requestFullscreen?.()
        : document.exitFullscreen()
      await change?.catch(() => {})
    },
    async keepAwake(wanted) {
      const held = awake
      awake = wanted ? (held ?? navigator.wakeLock?.request('screen')) : undefined
      if (!wanted) await held?.then((lock) => lock.release())
      await awake?.catch(() => (awake = undefined))
    },
  }
}
