export interface WebViewOptions {
  /** The page is drawn into this element and fills it. */
  readonly host: HTMLElement
  /** What screen readers call it. */
  readonly label: string
  /** The name under which the page's scripts find the channel for their messages. */
  readonly channel?: string
  readonly onMessage?: (text: string) => void
  /** Both are called for every page, also for those that links lead to. */
  readonly onPageStarted?: () => void
  readonly onPageFinished?: (page: { url?: string; title: string }) => void
  /** Asked before the page follows a link: false keeps it where it is. */
  readonly mayNavigate?: (url: string) => boolean
}

export interface WebPage {
  /** The headers go with this request only. */
  load(url: string, headers?: readonly (readonly [name: string, value: string])[]): Promise<void>
  loadHtml(html: string): void
  canGoBack(): boolean
  goBack(): void
  /** Runs a script inside the page; pages of other hosts are out of reach. */
  run(script: string): void
  close(): void
}

/** Web pages inside the app. */
export interface WebView {
  open(options: WebViewOptions): WebPage
}
