/** The number on the app's icon. */
export interface Badges {
  isSupported(): Promise<boolean>
  remove(): Promise<void>
}
