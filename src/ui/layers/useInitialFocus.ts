import { useRef } from 'react'

import { lastPlaceAround } from '../../navigation/pageFocus'

/**
 * For the box of a dialog or sheet, which takes the focus itself: a button would show its ring when the dialog
 * opens by itself. Once another page has covered it, what had the focus there gets it back.
 */
export function useInitialFocus() {
  const ref = useRef<HTMLDivElement>(null)
  return { ref, initialFocus: () => lastPlaceAround(ref.current!) ?? ref.current }
}
