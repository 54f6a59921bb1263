import { atom } from 'jotai'

import { enumeration, type RecordOf } from '../../models/record'

export const VideoQuality = enumeration('VideoQuality', [
  'auto',
  'high',
  'medium',
  'low',
  'veryLow',
])
export type VideoQuality = RecordOf<typeof VideoQuality>

/** Of the picture's shorter side, in pixels; the connection decides below it, but for `high`. */
export const maximumHeights: Readonly<Record<VideoQuality, number | undefined>> = {
  auto: undefined,
  high: 1080,
  medium: 720,
  low: 360,
  veryLow: 240,
}

/** What the viewer has chosen, for all works until the app is started again. */
export const videoQualityAtom = atom<VideoQuality>('auto')

/** The tools for testers pin it; null leaves the choice to the viewer. */
export const videoQualityOverrideAtom = atom<VideoQuality | null>(null)
