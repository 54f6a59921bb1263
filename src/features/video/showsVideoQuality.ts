import { atom, useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'

/** The tools for testers switch it; off at each start. */
export const showVideoQualityToggleAtom = atom(false)

/** Whether the player shows which quality it plays. */
export function useVideoQualityBadgeVisible(): boolean {
  const isOn = useAtomValue(showVideoQualityToggleAtom)
  return useApp().environment.debugToolsEnabled && isOn
}
