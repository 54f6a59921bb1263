export interface Clipboard {
  /** Fails where the phone doesn't allow it. */
  write(text: string): Promise<void>
}
