import type { Device, PackageInfo } from '../device'
import { randomId } from './randomId'
import type { Section } from './storage'

export function browserDevice(kept: Section, info: PackageInfo): Device {
  return {
    async deviceId() {
      const id = kept.get<string>('id') ?? randomId()
      kept.set('id', id)
      return id
    },
    packageInfo: async () => info,
    advertisingId: async () => '',
    timeZone: async () => Intl.DateTimeFormat().resolvedOptions().timeZone,
    languages: () => navigator.languages,
    onLanguagesChanged(listener) {
      globalThis.addEventListener?.('languagechange', listener)
      return () => globalThis.removeEventListener?.('languagechange', listener)
    },
    model: 'Browser',
    osVersion: globalThis.navigator?.userAgent ?? '',
  }
}
