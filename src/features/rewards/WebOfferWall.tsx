import { loadable } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { useTexts } from '../../i18n/locale'
import { perPage, usePageState } from '../../navigation/perPage'
import { OfferWallRemoteDataSource } from '../../net/sources/offerWall'
import { runTap } from '../../ui/controls/usePreventMultiTap'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { openLink } from '../links/openLink'
import { OfferWallFrame } from './OfferWallFrame'

/** Of one offer, if the page was opened for it, or of the whole wall. */
const address = perPage((_, { directUrl }: { directUrl?: string }) =>
  loadable(async (app) => directUrl ?? (await OfferWallRemoteDataSource.getOfferWallUrl(app))),
)

/** A web page with offers. Back leaves it at once; what leads to an advertiser leaves the app. */
export function WebOfferWall() {
  const app = useApp()
  const { title } = useTexts().offer_wall
  const { state, data: url, error } = useLoaded(usePageState(address))
  if (url === undefined) return <OfferWallFrame error={state === 'error' ? error : undefined} />

  function mayNavigate(target: string) {
    if (!target.includes('eb=true')) return true
    runTap(app, () => openLink(app, target))
    return false
  }
  return (
    <WebPageScreen url={url} title={title} mayNavigate={mayNavigate} backThroughHistory={false} />
  )
}
