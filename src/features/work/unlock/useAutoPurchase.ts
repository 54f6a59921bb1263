/*
 * Links a component to the stored choice of automatic purchase for a season. The shared set of
 * seasons decides what is shown, while reading and changing the setting run detached beside it.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { detach } from '../../../core/detach'
import { useApp } from '../../../core/useApp'
import {
  autoPurchaseSeasonsAtom,
  isAutoPurchaseOn,
  setAutoPurchase,
} from '../../watching/autoPurchaseSetting'

/** Whether the season's next episodes are bought without asking, and the way to change that. */
export function useAutoPurchase(
  seasonId: string,
): [isOn: boolean, change: (isOn: boolean) => void] {
  const app = useApp()
  const seasons = useAtomValue(autoPurchaseSeasonsAtom)
  // The result of this read isn't used here: isOn comes from the seasons atom alone. Another
  // seasonId starts another read.
  useEffect(
    () => detach(app, 'Reading the automatic purchase', isAutoPurchaseOn(app, seasonId)),
    [app, seasonId],
  )
  const change = (isOn: boolean) =>
    detach(app, 'Changing the automatic purchase', setAutoPurchase(app, seasonId, isOn))
  return [seasons.has(seasonId), change]
}
