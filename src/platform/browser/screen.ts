import type { Screen, ScreenOrientation } from '../screen'

interface LockableOrientation {
  lock?(orientation: string): Promise<void>
}

export function browserScreen(): Screen {
  let orientation: ScreenOrientation = 'portrait'
  let isImmersive = false
  let isChanging = false
  let isAwake = false
  let wakeLock: Promise<WakeLockSentinel | undefined> | undefined

  /** Browsers refuse outside full screen. */
  async function turn() {
    const { orientation: phone } = screen as { orientation?: LockableOrientation }
    await phone?.lock?.(orientation).catch(() => {})
  }

  /** A change takes its time, and the next one may be wanted before its end. */
  async function follow() {
    if (isChanging) return
    isChanging = true
    try {
      // An iPhone has none, and no word of it.
      while (document.fullscreenEnabled && isImmersive !== (document.fullscreenElement !== null)) {
        if (isImmersive) await document.documentElement.requestFullscreen()
        else await document.exitFullscreen()
      }
      if (isImmersive) await turn()
    } catch {
      // Browsers allow it only in answer to a touch, and some never.
      addEventListener('click', follow, { once: true, capture: true })
    }
    isChanging = false
  }

  /** A browser ends it whenever another app is shown. */
  function stayAwake() {
    if (isAwake && document.visibilityState === 'visible')
      wakeLock = navigator.wakeLock?.request('screen').catch(() => undefined)
  }

  return {
    lockOrientation(wanted) {
      orientation = wanted
      return turn()
    },
    setImmersive(wanted, asked = false) {
      const isPhone = matchMedia('(pointer: coarse)').matches
      isImmersive = wanted && (isPhone || asked || isImmersive)
      return follow()
    },
    onImmersiveEnd(listener) {
      const changed = () => {
        if (document.fullscreenElement || !isImmersive || isChanging) return
        isImmersive = false
        listener()
      }
      document.addEventListener('fullscreenchange', changed)
      return () => document.removeEventListener('fullscreenchange', changed)
    },
    async keepAwake(wanted) {
      if (isAwake === wanted) return
      isAwake = wanted
      if (wanted) {
        stayAwake()
        document.addEventListener('visibilitychange', stayAwake)
      } else {
        document.removeEventListener('visibilitychange', stayAwake)
        await (await wakeLock)?.release()
      }
    },
    vibrate: () => void navigator.vibrate?.(20),
  }
}
