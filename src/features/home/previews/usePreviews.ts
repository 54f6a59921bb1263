import { useAtomValue } from 'jotai'
import { createContext, useEffect, useState, type RefObject } from 'react'

import { isMotionReduced } from '../../../core/isMotionReduced'
import { appRunStateAtom } from '../../../core/runState'
import { useApp } from '../../../core/useApp'
import { useIsOnScreen } from '../../../navigation/useIsOnScreen'
import { createPreviewCards, startPreviews, type PreviewCards } from './previews'

/** Where the cards of a list announce themselves. */
export const PreviewCardsContext = createContext<PreviewCards>(createPreviewCards())

/** Previews move in this list while it is the shown one and nothing lies above its page. */
export function usePreviews(list: RefObject<HTMLElement | null>, isActive: boolean): PreviewCards {
  const app = useApp()
  const [cards] = useState(createPreviewCards)
  const isUppermost = useIsOnScreen({ restsUnderDialogs: true })
  // A call or a panel of the phone lies above the app.
  const isInactive = useAtomValue(appRunStateAtom).lifecycle === 'inactive'
  const mayMove = isActive && isUppermost && !isInactive
  useEffect(() => {
    if (mayMove && !isMotionReduced()) return startPreviews(app, list.current!, cards)
  }, [app, list, cards, mayMove])
  return cards
}
