export interface SharedContent {
  /** With the link in it, for the phone's share sheet. */
  readonly text: string
  /** Copied where there is no share sheet. */
  readonly link: string
  /** Their addresses. One that can't be fetched is left out. */
  readonly pictures?: readonly string[]
}

export interface Share {
  /** 'copied' has shown nothing: the caller tells the viewer. */
  share(content: SharedContent): Promise<'shared' | 'copied' | 'dismissed'>
}
