export type ScreenOrientation = 'portrait' | 'landscape'

export interface Screen {
  /** Where the phone can't hold an orientation, the call does nothing. */
  lockOrientation(orientation: ScreenOrientation): Promise<void>
  setImmersive(immersive: boolean): Promise<void>
  keepAwake(awake: boolean): Promise<void>
}
