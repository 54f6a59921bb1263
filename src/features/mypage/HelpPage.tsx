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
  /** Back brings the title before the last one. The company's own page has no say in its title. */
  const [titles, setTitles] = useState({
    shown: entry.title,
    previous: entry.title,
    isFixed: false,
  })

  function mayNavigate(url: string) {
    const isFixed = url === operatingCompanyUrl
    setTitles(({ shown }) => ({ shown: isFixed ? '運営会社' : shown, previous: shown, isFixed }))
    return true
  }

  function onMessage(text: string, web: WebPage) {
    if (text === 'OFFER_WALL_CONTACT') return openOfferWallContact(app)
    if (text === 'CONTACT_COMPLETE') return close()
    setTitles((before) => {
      const { shown, previous, isFixed } = before
      if (isFixed) return before
      const isNews = text === shown && newsTitles.includes(text)
      return { shown: text, previous: isNews ? text : previous, isFixed }
    })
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
      onWentBack={() =>
        setTitles(({ previous }) => ({ shown: previous, previous, isFixed: false }))
      }
      preparePicture={(picture) => shrinkPicture(app, picture)}
    />
  )
}

/** A news page names itself again with each article that closes. */
const newsTitles = ['運営からのお知らせ', '通知']
