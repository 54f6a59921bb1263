import { atom, useAtomValue } from 'jotai'

import { purchasing } from '../core/purchasing'
import { appRunStateAtom } from '../core/runState'
import { stackAtom } from './stack'
import { usePage } from './usePage'

const isInForegroundAtom = atom((get) => {
  const { lifecycle } = get(appRunStateAtom)
  return lifecycle === null || lifecycle === 'resumed' || lifecycle === 'inactive'
})

const uppermostAtom = atom((get) => get(stackAtom).at(-1)?.id)

/**
 * Whether the viewer can see the page: no other page lies above, it is not closing, and the app is in the
 * foreground. What plays or ticks in a page stops otherwise. Dialogs and sheets above the page, that of the
 * store included, count only with `restsUnderDialogs`.
 */
export function useIsOnScreen({ restsUnderDialogs = false } = {}): boolean {
  const { id, covered, closing } = usePage()
  const isInForeground = useAtomValue(isInForegroundAtom)
  const isUppermost = useAtomValue(uppermostAtom) === id
  const isPaying = useAtomValue(purchasing.atom)
  const isClear = isUppermost && !isPaying
  return !covered && !closing && isInForeground && (isClear || !restsUnderDialogs)
}
