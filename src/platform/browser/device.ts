import type { Device, PackageInfo } from '../device'
import { randomId } from './randomId'
import { onShake } from './shake'
import type { Section } from './storage'

/** Making a formatter only to ask it would hold up the first request on a slow phone. */
function timeZone(): string {
  const { Temporal } = globalThis as { Temporal?: { Now: { timeZoneId(): string } } }
  return Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone
}

export function browserDevice(kept: Section, info: PackageInfo): Device {
  return {
    async deviceId() {
      const id = kept.get<string>('id') ?? randomId()
      kept.set('id', id)
      return id
    },
    packageInfo: async () => info,
    advertisingId: async () => '',
    timeZone: async () => timeZone(),
    languages: () => navigator.languages,
    onLanguagesChanged(listener) {
      globalThis.addEventListener?.('languagechange', listener)
      return () => globalThis.removeEventListener?.('languagechange', listener)
    },
    // Only the tools for testers listen to it.
    onShake: (listener) => (HAS_DEBUG_TOOLS ? onShake(listener) : () => {}),
    async networkType() {
      const { connection } = navigator as { connection?: { type?: string } }
      const names = { cellular: 'mobile', wifi: 'wifi' } as const
      return names[connection?.type as keyof typeof names] ?? ''
    },
    model: 'Browser',
    // Browsers tell it in brackets.
    osVersion: /\((.*?)\)/.exec(globalThis.navigator?.userAgent ?? '')?.[1] ?? '',
    type: Math.min(globalThis.innerWidth, globalThis.innerHeight) >= 600 ? 'tablet' : 'phone',
  }
}
