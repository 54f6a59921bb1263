import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { followsLink } from '../links/followsLink'

/** An announcement as a page of the service's front end, to which banners and pop-ups lead. */
export function NewsPage({ newsId }: { newsId: string }) {
  const app = useApp()
  return (
    <WebPageScreen
      url={`${app.environment.frontEndOrigin}/news/${encodeURIComponent(newsId)}`}
      title={useTexts().news_detail.announcement_from_management}
      backThroughHistory={false}
      mayNavigate={(url) => followsLink(app, url)}
      onPageFinished={(_, page) => page.run(fitToScreen)}
    />
  )
}

/** Articles are written for all browsers, and some come without what a narrow screen needs. */
const fitToScreen = `{
  let viewport = document.querySelector('meta[name="viewport"]')
  if (!viewport) {
    viewport = document.createElement('meta')
    viewport.name = 'viewport'
    document.head.append(viewport)
  }
  viewport.content = 'width=device-width,initial-scale=1.0'
  if (!document.getElementById('viewport-style')) {
    const style = document.createElement('style')
    style.id = 'viewport-style'
    style.textContent = 'html,body{-webkit-text-size-adjust:100%!important;text-size-adjust:100%!important}'
    document.head.append(style)
  }
}`
