import { useState } from 'react'

import { useApp } from '../../core/useApp'
import type { WebPageEntry } from '../../navigation/routes'
import { usePage } from '../../navigation/usePage'
import type { WebPage } from '../../platform/webView'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { viewerHeaders } from '../links/viewerHeaders'
import { fillRequestForm, isRequestForm, openOfferWallContact, tellDeviceInfo } from './help'
import { shrinkPicture } from './shrinkPicture'

/** Help and legal pages. They name the title bar, and ask the app for a few things. */
export function HelpPage({ entry }: { entry: WebPageEntry }) {
  const app = useApp()
  const { close } = usePage()
  const { frontEndOrigin, operatingCompanyUrl } = app.environment
  /** Back brings the title before the last one. */
  const [titles, setTitles] = useState({ shown: entry.title, previous: entry.title })

  function mayNavigate(url: string) {
    const isCompany = url === operatingCompanyUrl
    setTitles(({ shown }) => ({ shown: isCompany ? '運営会社' : shown, previous: shown }))
    return true
  }

  function onMessage(text: string, web: WebPage) {
    if (text === 'OFFER_WALL_CONTACT') return openOfferWallContact(app)
    if (text === 'CONTACT_COMPLETE') return close()
    setTitles(({ shown, previous }) => ({
      shown: text,
      previous: text === shown && newsTitles.includes(text) ? text : previous,
    }))
    return text === 'お問い合わせ' ? tellDeviceInfo(app, web) : undefined
  }

  return (
    <WebPageScreen
      url={new URL(entry.url, frontEndOrigin).href}
      title={titles.shown}
      headers={() => viewerHeaders(app)}
      channel="flutterApp"
      mayNavigate={mayNavigate}
      onMessage={onMessage}
      onPageFinished={(url, web) => isRequestForm(app, url) && fillRequestForm(app, web)}
      onWentBack={() => setTitles(({ previous }) => ({ shown: previous, previous }))}
      preparePicture={(picture) => shrinkPicture(app, picture)}
    />
  )
}

/** A news page names itself again with each article that closes. */
const newsTitles = ['運営からのお知らせ', '通知']
