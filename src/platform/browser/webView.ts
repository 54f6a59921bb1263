import type { WebPage, WebView, WebViewOptions } from '../webView'

/** A page of another host may do what pages do, but not replace the app. */
const rights =
  'allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts'

/** Older browsers have no `navigation`: there Back leaves the page at once, and no link is refused. */
type FrameWindow = Window & { navigation?: Navigation; [channel: string]: unknown }

/**
 * Frames. A frame sends no headers: the page's own host gets them ahead of the page, in a request of
 * their own, and remembers them for the next one.
 */
export function browserWebView(fetch: typeof globalThis.fetch): WebView {
  return { open: (options) => openFrame(fetch, options) }
}

function openFrame(fetch: typeof globalThis.fetch, options: WebViewOptions): WebPage {
  const { channel, onMessage, onPageStarted, onPageFinished, mayNavigate } = options
  const frame = document.createElement('iframe')
  frame.title = options.label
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
    if (inside) prepare(inside)
    onPageFinished?.({ url: inside?.location.href, title: inside?.document.title ?? '' })
  }

  function prepare(inside: FrameWindow) {
    if (channel) inside[channel] ??= { postMessage: (text: string) => onMessage?.(text) }
    inside.addEventListener('pagehide', () => onPageStarted?.())
    inside.navigation?.addEventListener('navigate', (event) => {
      const { destination, navigationType } = event
      if (navigationType !== 'traverse' && mayNavigate?.(destination.url) === false)
        event.preventDefault()
    })
  }

  function onWindowMessage({ source, data }: MessageEvent) {
    if (source !== frame.contentWindow || !channel || data?.channel !== channel) return
    onMessage?.(String(data.text))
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
        const request = { method: 'POST', headers: Object.fromEntries(headers) }
        // Without them the page is shown as to a stranger.
        await fetch(`${origin}/identity/web-page`, { ...request, credentials: 'include' }).catch(
          () => undefined,
        )
      }
      if (origin !== location.origin) frame.setAttribute('sandbox', rights)
      frame.src = url
      show()
    },
    loadHtml(html) {
      frame.srcdoc = html
      show()
    },
    canGoBack: () => reach()?.navigation?.canGoBack ?? false,
    goBack: () => reach()?.history.back(),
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
