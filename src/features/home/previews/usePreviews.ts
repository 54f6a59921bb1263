import { atom, useAtomValue } from 'jotai'
import { createContext, useEffect, useState, type RefObject } from 'react'

import { appEventsAtom } from '../../../core/appEvents'
import { isMotionReduced } from '../../../core/isMotionReduced'
import { appRunStateAtom } from '../../../core/runState'
import { useApp } from '../../../core/useApp'
import { useIsOnScreen } from '../../../navigation/useIsOnScreen'
import { createPreviewCards, startPreviews, type PreviewCards } from './previews'

/** Where the cards of a list announce themselves. */
export const PreviewCardsContext = createContext<PreviewCards>(createPreviewCards())

/** By a call, a panel or the question for a permission. */
const isCoveredByPhoneAtom = atom(
  (get) =>
    get(appRunStateAtom).lifecycle === 'inactive' ||
    !get(appEventsAtom).includes('permissionStepDone'),
)

/** Previews move in this list while it is the shown one and nothing lies above its page. */
export function usePreviews(list: RefObject<HTMLElement | null>, isActive: boolean): PreviewCards {
  const app = useApp()
  const [cards] = useState(createPreviewCards)
  const isUppermost = useIsOnScreen({ restsUnderDialogs: true })
  const isCoveredByPhone = useAtomValue(isCoveredByPhoneAtom)
  const mayMove = isActive && isUppermost && !isCoveredByPhone
  useEffect(() => {
    if (!mayMove || isMotionReduced()) return undefined
    return startPreviews(app, list.current!, cards)
  }, [app, list, cards, mayMove])
  return cards
}
