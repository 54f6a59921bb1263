import { useEffect, useState } from 'react'

import { usePage } from '../../navigation/usePage'

/**
 * Where the dialog or sheet of a page is drawn; null at first. Open it only then: one that is mounted
 * open does not play its way in. The page's own ref won't do, since it is empty when its content is
 * mounted, and again whenever another page has covered it.
 */
export function usePortalContainer(): HTMLElement | null {
  const { scroller } = usePage()
  const [container, setContainer] = useState<HTMLElement | null>(null)
  // oxlint-disable-next-line react/set-state-in-effect -- before this moment there is no element
  useEffect(() => setContainer(scroller.current), [scroller])
  return container
}
