import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { track } from '../../net/track'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { followsLink } from './followsLink'

/** A campaign of the service, whose links may lead into the app. */
export function WebContentsPage({ url }: { url: string }) {
  const app = useApp()
  useEffect(() => track.screen(app, 'webContents'), [app])
  return <WebPageScreen url={url} mayNavigate={(target) => followsLink(app, target)} />
}
