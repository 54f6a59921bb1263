import { atom, useAtomValue } from 'jotai'

import { appRunStateAtom } from '../core/runState'
import { stackAtom } from './stack'
import { usePage } from './usePage'

const isInForegroundAtom = atom((get) => {
  const { lifecycle } = get(appRunStateAtom)
  return lifecycle === null || lifecycle === 'resumed' || lifecycle === 'inactive'
})

const uppermostAtom = atom((get) => get(stackAtom).at(-1)?.id)

/**
 * Whether what plays or ticks in a page has somebody to play for: no other page lies above, the page is
 * not closing, and the app is in front. Dialogs and sheets count only if asked for.
 */
export function useIsOnScreen({ restsUnderDialogs = false } = {}): boolean {
  const { id, covered, closing } = usePage()
  const isInForeground = useAtomValue(isInForegroundAtom)
  const isUppermost = useAtomValue(uppermostAtom) === id
  return !covered && !closing && isInForeground && (isUppermost || !restsUnderDialogs)
}
