import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { useBack } from '../../navigation/useBack'
import { usePage } from '../../navigation/usePage'
import type { WebPage } from '../../platform/webView'
import { classes } from '../classes'
import { usePreventMultiTap } from '../controls/usePreventMultiTap'
import { ErrorView } from '../states/ErrorView'
import { LoadingView } from '../states/LoadingView'
import { MessagePanel } from '../states/MessagePanel'
import { useRemoval } from '../useRemoval'
import { AppBar } from './AppBar'
import styles from './WebPageScreen.module.css'

const unreachable = new AppError('NoConnection', { cause: 'A web page did not load' })

type Headers = readonly (readonly [name: string, value: string])[]

interface Props {
  /** An address with its scheme. */
  url?: string
  /** A document in the place of an address. */
  html?: string
  /** A document of the app's own that sends itself on to the page that is shown. */
  sender?: string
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
  sender,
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
  const [state, setState] = useState<'loading' | 'shown' | 'failed' | 'refused'>('loading')
  const [documentTitle, setDocumentTitle] = useState('')

  const message = useEffectEvent((text: string) => onMessage?.(text, web.current!))
  const finish = useEffectEvent((at?: string) => onPageFinished?.(at, web.current!))
  const wentBack = useEffectEvent(() => onWentBack?.())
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
      onPageStarted: () => setState('loading'),
      onPageFailed: () => setState('failed'),
      onPageFinished: (finished) => {
        setState('shown')
        setDocumentTitle(finished.title)
        // Keys don't reach it from the page around it.
        if (document.activeElement === page.scroller.current)
          host.current?.querySelector('iframe')?.focus({ preventScroll: true })
        detach(app, 'After a web page', async () => finish(finished.url))
      },
      onWentBack: () => wentBack(),
      mayNavigate: (target) => ask(target),
      forgetsSteps: !backThroughHistory,
      preparePicture,
    })
    web.current = opened
    const loaded = load(app, opened, { url, html, sender, headers })
    loaded.catch(() => setState('refused'))
    detach(app, 'Loading a web page', loaded)
  })

  // Uncovered, the page finds its web page as it was.
  useEffect(() => {
    if (!web.current) open()
  }, [])
  useRemoval(() => web.current?.close())

  function goBack() {
    if (backThroughHistory && web.current?.canGoBack()) web.current.goBack()
    else guard(() => page.close())
  }
  useBack(goBack)

  return (
    <div className={classes(styles.screen, transparentBar && styles.transparent)}>
      <AppBar title={title ?? documentTitle} onBack={goBack} />
      <div className={styles.body}>
        <div ref={host} className={styles.web} />
        {state !== 'shown' && (
          <div className={styles.cover}>
            {state === 'loading' && <LoadingView />}
            {state === 'failed' && (
              <ErrorView error={unreachable} onRetry={() => web.current?.reload()} />
            )}
            {state === 'refused' && <MessagePanel action={{ onTap: () => page.close() }} />}
          </div>
        )}
      </div>
      {children}
    </div>
  )
}

async function load(app: App, page: WebPage, { url, html, sender, headers }: Props) {
  if (html !== undefined) page.loadHtml(html)
  if (sender !== undefined) page.loadSender(sender)
  if (url === undefined) return
  if (!URL.canParse(url)) throw new Error(`Missing scheme in uri: ${url}`)
  const { origin } = new URL(url)
  await page.load(url, isOwnFrontEnd(app, origin) ? await headers?.() : undefined)
}

const isOwnFrontEnd = ({ environment }: App, origin: string) =>
  origin === new URL(environment.frontEndOrigin).origin
