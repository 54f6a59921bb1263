export interface WebViewOptions {
  /** The page is drawn into this element and fills it. */
  readonly host: HTMLElement
  /** What screen readers call it; the page's own title when empty. */
  readonly label: string
  /** The name under which the page's scripts find the channel for their messages. */
  readonly channel?: string
  /** Any page can send anything: its `origin` says which one it was. */
  readonly onMessage?: (text: string, origin: string) => void
  /** Both are called for every page, also for those that links lead to. */
  readonly onPageStarted?: () => void
  readonly onPageFinished?: (page: { url?: string; title: string }) => void
  /** In the place of `onPageFinished`, as far as that can be known. */
  readonly onPageFailed?: () => void
  /** The viewer stepped back from one page to another, by the phone's own means or by `goBack`. */
  readonly onWentBack?: () => void
  /** Asked before the page follows a link: false keeps it where it is. */
  readonly mayNavigate?: (url: string) => boolean
  /** Each link takes the place of the page before: Back does not return to that. */
  readonly forgetsSteps?: boolean
  /** What the page gets in the place of a picture that the viewer chose for it. */
  readonly preparePicture?: (picture: File) => Promise<File>
}

export interface WebPage {
  /** The headers go with this request only. */
  load(url: string, headers?: readonly (readonly [name: string, value: string])[]): Promise<void>
  /** It runs no scripts, and may come from anybody. */
  loadHtml(html: string): void
  /**
   * Shows the page to which a document of the app's own sends itself as soon as it has loaded. Back doesn't
   * return to that document, which would only send itself again.
   */
  loadSender(html: string): void
  canGoBack(): boolean
  goBack(): void
  /** Asks again for a page that failed. */
  reload(): void
  /** Runs a script inside the page; pages of other hosts are out of reach. */
  run(script: string): void
  close(): void
}

/** Web pages inside the app. */
export interface WebView {
  open(options: WebViewOptions): WebPage
}
