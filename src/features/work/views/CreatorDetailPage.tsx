/*
 * Shows a creator's web page inside the app and acts on the messages that the page sends. A
 * message can open a work, ask for sharing, or carry the creator's data, whose name is kept for a
 * later share.
 */
import { useRef, useState } from 'react'

import { useApp } from '../../../core/useApp'
import { textsOf } from '../../../i18n/locale'
import { nullable, readRecord, record, text } from '../../../models/record'
import { usableId } from '../../../navigation/deepLinkDestination'
import { openWork } from '../../../navigation/links'
import { WebPageScreen } from '../../../ui/screen/WebPageScreen'
import { shareContent } from './shareContent'

/** What the page says of the creator that it shows. */
const CreatorInfo = record('CreatorInfo', {
  id: nullable(text),
  iconImageUrl: nullable(text),
  name: nullable(text),
})

/** Somebody who plays in the works or makes them, on a page of the service's front end. */
export function CreatorDetailPage({ creatorId }: { creatorId: string }) {
  const app = useApp()
  // A ref is enough for the name, as nothing on the screen shows it: share reads it at the moment
  // it is needed.
  const creatorName = useRef('')
  // Encoding keeps the id within one part of the path: "a/b" becomes "a%2Fb".
  const url = `${app.environment.frontEndOrigin}/creator/${encodeURIComponent(creatorId)}`
  const [shownUrl, setShownUrl] = useState<string>()

  // The order matters. Paths and plain words are handled first, because whatever is left goes to
  // JSON.parse, which throws on text that isn't JSON. "/works/12" yields the id "12", whereas
  // "/works/12/x" doesn't match the pattern and falls through.
  function onMessage(message: string) {
    const workId = usableId(/^\/works\/([^/?#]+)$/.exec(message)?.[1])
    if (workId) return openWork(app, { workId })
    if (message === 'SNS') return undefined
    if (message.includes('shareCreator')) return share()
    creatorName.current = readRecord(CreatorInfo, JSON.parse(message)).name ?? ''
    return undefined
  }

  function share() {
    const link = app.environment.shareLink
    const creator = { creatorName: creatorName.current, creatorCaption: '', link }
    return shareContent(app, { text: textsOf(app.store).share_helper.creator(creator), link })
  }

  return (
    <WebPageScreen
      url={url}
      title=""
      channel="flutterApp"
      transparentBar={shownUrl === url}
      onPageFinished={setShownUrl}
      onMessage={onMessage}
    />
  )
}
