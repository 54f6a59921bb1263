export type ScreenOrientation = 'portrait' | 'landscape'

export interface Screen {
  /** Where the phone can't hold an orientation, the call does nothing. */
  lockOrientation(orientation: ScreenOrientation): Promise<void>
  /** Hides the system's bars. A computer gives up its whole screen only if the viewer has `asked`. */
  setImmersive(immersive: boolean, asked?: boolean): Promise<void>
  /** Called when the viewer has brought the bars back by the means of the phone or browser. */
  onImmersiveEnd(listener: () => void): () => void
  keepAwake(awake: boolean): Promise<void>
  /** A short knock in the hand. */
  vibrate(): void
}
