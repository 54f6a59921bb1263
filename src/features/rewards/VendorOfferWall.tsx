/*
 * Waits for the vendor's content, shows it and closes the page when show() is through. If showing
 * fails, the page stays with the reason in its frame. In both cases the next content is loaded.
 */
import { useEffect, useRef, useState } from 'react'

import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { usePage } from '../../navigation/usePage'
import { OfferWallFrame } from './OfferWallFrame'
import { vendorOffers } from './vendorOffers'

/** Opens the vendor's wall as soon as it is ready, and goes with it. */
export function VendorOfferWall() {
  const app = useApp()
  const { close, closing } = usePage()
  const { state, data: content, error } = useLoaded(vendorOffers)
  const [failure, setFailure] = useState<unknown>()
  // The load at the end brings new content and runs the effect again; without this mark a second
  // wall would open on the same visit.
  const isShown = useRef(false)
  useEffect(() => {
    if (!content || isShown.current || closing) return
    isShown.current = true
    detach(app, 'Showing offers', async () => {
      try {
        await content.show()
        close()
      } catch (reason) {
        setFailure(reason)
        // Thrown on so that detach learns of it as well.
        throw reason
      } finally {
        // The next visit finds others.
        void vendorOffers.load(app)
      }
    })
  }, [app, close, closing, content])
  return <OfferWallFrame error={state === 'error' ? error : failure} />
}
