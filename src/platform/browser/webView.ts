import type { WebPage, WebView, WebViewOptions } from '../webView'
import { ignoreHeldKeys } from './heldKeys'
import { randomId } from './randomId'

const TIME_LIMIT_MS = 15_000

/** Pages may do what pages do, but not replace the app: a link of ours may lead to any other. */
const rights =
  'allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts'

/** Where the sandbox forbids them, WebKit runs no listener of ours in the frame either. */
const withoutScripts = `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`

/** Older browsers have no `navigation`: there only links are refused, and only they can be stepped back. */
type FrameWindow = typeof globalThis &
  Window & { navigation?: Navigation; [channel: string]: unknown }

/**
 * Frames. A frame sends no headers: the page's own host gets them ahead of the page, in a request of
 * their own, and remembers them for the next one.
 */
export function browserWebView(fetch: typeof globalThis.fetch): WebView {
  return { open: (options) => openFrame(fetch, options) }
}

function openFrame(fetch: typeof globalThis.fetch, options: WebViewOptions): WebPage {
  const { channel, onMessage, onPageStarted, onPageFinished, mayNavigate, preparePicture } = options
  /** The address to which the frame was sent last. */
  let wanted = ''
  /** The pages before this one, where the browser doesn't tell. */
  const left: string[] = []
  const frame = document.createElement('iframe')
  frame.title = options.label
  frame.setAttribute('sandbox', rights)
  Object.assign(frame.style, { width: '100%', height: '100%', border: '0', colorScheme: 'normal' })

  /** Undefined while the frame shows a page of another host. */
  function reach(): FrameWindow | undefined {
    try {
      const inside = frame.contentWindow as FrameWindow | null
      return inside?.document ? inside : undefined
    } catch {
      return undefined
    }
  }

  function onLoad() {
    const inside = reach()
    if (inside?.location.href === 'about:blank') return
    // In the place of a page of our own, the browser shows its own page about the failure.
    if (!inside && wanted.startsWith(`${location.origin}/`)) return options.onPageFailed?.()
    if (inside) prepare(inside)
    const title = inside?.document.title ?? ''
    frame.title = options.label || title
    onPageFinished?.({ url: inside?.location.href, title })
  }

  function prepare(inside: FrameWindow) {
    if (channel)
      inside[channel] ??= { postMessage: (text: string) => onMessage?.(text, inside.origin) }
    if (preparePicture) exchangePictures(inside, preparePicture)
    inside.addEventListener('pagehide', () => onPageStarted?.())
    ignoreHeldKeys(inside)
    inside.addEventListener('click', onClick, true)
    inside.addEventListener('click', followLink)
    // A touch of the page is one of the app: from then on Back closes what lies above it.
    inside.addEventListener('click', () => window.dispatchEvent(new Event('click')))
    // What scrolls inside moves the frame's content, as that of any list of the app.
    inside.addEventListener('scroll', () => frame.dispatchEvent(new Event('scroll')), true)
    inside.navigation?.addEventListener('navigate', (event) => {
      const { destination, navigationType, formData } = event
      wanted = destination.url
      if (navigationType === 'traverse') return options.onWentBack?.()
      if (mayNavigate?.(destination.url) === false) event.preventDefault()
      else if (options.forgetsSteps && navigationType === 'push' && !formData) {
        event.preventDefault()
        inside.location.replace(destination.url)
      }
    })
  }

  function onClick(event: MouseEvent) {
    // A phone's web view has no second window.
    linkOf(event)?.removeAttribute('target')
  }

  /**
   * In the place of the browser, where nobody could count its steps inside a frame. Of links that lead to
   * an app, Firefox sends no `navigate`.
   */
  function followLink(event: MouseEvent) {
    const link = linkOf(event)
    const inside = reach()
    if (!link || !inside || event.defaultPrevented) return
    const isPage = link.href.startsWith('http')
    if (isPage && inside.navigation) return
    if (mayNavigate?.(link.href) === false) return event.preventDefault()
    if (!isPage) return
    event.preventDefault()
    if (!options.forgetsSteps) left.push(inside.location.href)
    wanted = link.href
    inside.location.replace(wanted)
  }

  function onWindowMessage({ source, data, origin }: MessageEvent) {
    if (source !== frame.contentWindow || !channel || data?.channel !== channel) return
    onMessage?.(String(data.text), origin)
  }

  frame.addEventListener('load', onLoad)
  window.addEventListener('message', onWindowMessage)

  /** A frame only enters the document with its page: an empty one would be a step to go back to. */
  function show() {
    onPageStarted?.()
    options.host.append(frame)
  }

  return {
    async load(url, headers = []) {
      const { origin, protocol } = new URL(url)
      if (protocol !== 'https:' && protocol !== 'http:') throw new Error(`No web address: ${url}`)
      if (headers.length > 0) {
        // Without them the page is shown as to a stranger.
        await fetch(`${origin}/identity/web-page`, {
          method: 'POST',
          headers: Object.fromEntries(headers),
          credentials: 'include',
          signal: AbortSignal.timeout(TIME_LIMIT_MS),
        }).catch(() => undefined)
      }
      wanted = url
      frame.src = url
      show()
    },
    loadHtml(html) {
      frame.setAttribute('sandbox', 'allow-same-origin allow-scripts')
      frame.srcdoc = withoutScripts + html
      show()
    },
    loadSender(html) {
      // What follows the empty page of a new frame takes its place. Inside the frame the document would
      // become a step when the viewer taps while it loads.
      frame.name = `page-${randomId()}`
      const sender = document.createElement('iframe')
      sender.hidden = true
      sender.srcdoc = `<base target="${frame.name}">${html}`
      show()
      options.host.append(sender)
      frame.addEventListener('load', () => sender.remove(), { once: true })
    },
    canGoBack: () => reach()?.navigation?.canGoBack ?? left.length > 0,
    goBack() {
      const before = left.pop()
      if (!before) return reach()?.history.back()
      wanted = before
      frame.contentWindow?.location.replace(before)
      options.onWentBack?.()
    },
    // The failed page must not stay behind as a step.
    reload: () => frame.contentWindow?.location.replace(wanted),
    run(script) {
      const inside = reach()
      if (!inside) return
      const element = inside.document.createElement('script')
      element.text = script
      inside.document.head.append(element)
      element.remove()
    },
    close() {
      window.removeEventListener('message', onWindowMessage)
      frame.remove()
    },
  }
}

const linkOf = ({ target }: MouseEvent) =>
  (target as Element).closest?.<HTMLAnchorElement>('a[href]')

/** The page hears of a chosen picture when it has been prepared. */
function exchangePictures(
  inside: FrameWindow,
  prepare: NonNullable<WebViewOptions['preparePicture']>,
) {
  let isPrepared = false

  async function exchange(field: HTMLInputElement) {
    const pictures = new DataTransfer()
    for (const file of field.files!) pictures.items.add(await prepare(file))
    field.files = pictures.files
    isPrepared = true
    for (const name of ['input', 'change'])
      field.dispatchEvent(new inside.Event(name, { bubbles: true }))
    isPrepared = false
  }

  function onChosen(event: Event) {
    const field = event.target as HTMLInputElement
    if (isPrepared || field.type !== 'file' || !field.files?.length) return
    event.stopImmediatePropagation()
    if (event.type === 'change') void exchange(field)
  }
  inside.addEventListener('input', onChosen, true)
  inside.addEventListener('change', onChosen, true)
}
