import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { track } from '../../net/track'
import { VendorOfferWall } from './VendorOfferWall'
import { WebOfferWall } from './WebOfferWall'

interface Props {
  isDeviceInJapan: boolean
  /** Where the viewer came from, for reports. */
  entrypoint: string
}

/** Offers of others that pay coins. Which wall there is depends on the country. */
export function OfferWallPage({ isDeviceInJapan, entrypoint }: Props) {
  const app = useApp()
  useEffect(() => track.screen(app, 'offerWall', entrypoint), [app, entrypoint])
  return isDeviceInJapan ? <WebOfferWall /> : <VendorOfferWall />
}
