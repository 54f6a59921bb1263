import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { useBack } from '../../navigation/useBack'
import { usePage } from '../../navigation/usePage'
import type { WebPage } from '../../platform/webView'
import { AppBar } from './AppBar'
import { classes } from '../classes'
import { LoadingView } from '../states/LoadingView'
import { usePreventMultiTap } from '../controls/usePreventMultiTap'
import { useRemoval } from '../useRemoval'
import styles from './WebPageScreen.module.css'

type Headers = readonly (readonly [name: string, value: string])[]

interface Props {
  /** An address with its scheme. */
  url?: string
  /** A document in the place of an address. */
  html?: string
  /** For a document of the app's own: one from elsewhere would act in the app's name. */
  runsScripts?: boolean
  /** The web page's own title when absent. */
  title?: string
  /** Headers of the first request. They are sent to the service's own front end only. */
  headers?: () => Promise<Headers>
  /** The name under which the page's scripts find the channel for their messages. */
  channel?: string
  /** Called for messages of the service's own front end only. */
  onMessage?: (text: string, page: WebPage) => unknown
  onPageFinished?: (url: string | undefined, page: WebPage) => unknown
  /** Asked before the page follows a link: false keeps it where it is. */
  mayNavigate?: (url: string) => boolean
  /** What the page gets in the place of a picture that the viewer chose for it. */
  preparePicture?: (picture: File) => Promise<File>
  /** Off, Back leaves at once, wherever links have led. */
  backThroughHistory?: boolean
  onWentBack?: () => void
  /** The bar lies over the page and lets it show through. */
  transparentBar?: boolean
  /** Below the web page. */
  children?: ReactNode
}

/** A web page inside the app, under a title bar. */
export function WebPageScreen({
  url,
  html,
  runsScripts = false,
  title,
  headers,
  channel,
  onMessage,
  onPageFinished,
  mayNavigate = () => true,
  preparePicture,
  backThroughHistory = true,
  onWentBack,
  transparentBar,
  children,
}: Props) {
  const app = useApp()
  const page = usePage()
  const guard = usePreventMultiTap()
  const host = useRef<HTMLDivElement>(null)
  const web = useRef<WebPage>(null)
  const [loading, setLoading] = useState(true)
  const [documentTitle, setDocumentTitle] = useState('')

  const message = useEffectEvent((text: string) => onMessage?.(text, web.current!))
  const finish = useEffectEvent((at?: string) => onPageFinished?.(at, web.current!))
  const ask = useEffectEvent((target: string) => mayNavigate(target))
  const open = useEffectEvent(() => {
    const opened = app.platform.webView.open({
      host: host.current!,
      label: title ?? '',
      channel,
      onMessage(text, origin) {
        if (isOwnFrontEnd(app, origin))
          detach(app, 'A message of a web page', async () => message(text))
      },
      onPageStarted: () => setLoading(true),
      onPageFinished: (finished) => {
        setLoading(false)
        setDocumentTitle(finished.title)
        detach(app, 'After a web page', async () => finish(finished.url))
      },
      mayNavigate: (target) => ask(target),
      preparePicture,
    })
    web.current = opened
    detach(app, 'Loading a web page', load(app, opened, { url, html, runsScripts, headers }))
  })

  // Uncovered, the page finds its web page as it was.
  useEffect(() => {
    if (!web.current) open()
  }, [])
  useRemoval(() => web.current?.close())

  function goBack() {
    if (backThroughHistory && web.current?.canGoBack()) {
      web.current.goBack()
      onWentBack?.()
    } else guard(() => page.close())
  }
  useBack(goBack)

  return (
    <div className={classes(styles.screen, transparentBar && styles.transparent)}>
      <AppBar title={title ?? documentTitle} onBack={goBack} />
      <div className={styles.body}>
        <div ref={host} className={styles.web} />
        {loading && (
          <div className={styles.loading}>
            <LoadingView />
          </div>
        )}
      </div>
      {children}
    </div>
  )
}

async function load(app: App, page: WebPage, { url, html, runsScripts = false, headers }: Props) {
  if (html !== undefined) page.loadHtml(html, { runsScripts })
  if (url === undefined) return
  if (!URL.canParse(url)) throw new Error(`Missing scheme in uri: ${url}`)
  const { origin } = new URL(url)
  await page.load(url, isOwnFrontEnd(app, origin) ? await headers?.() : undefined)
}

const isOwnFrontEnd = ({ environment }: App, origin: string) =>
  origin === new URL(environment.frontEndOrigin).origin
