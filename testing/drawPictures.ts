import { onTestFinished, vi } from 'vitest'

/** Node has no pictures: until the test ends, each is drawn once `decode` is done, at once if left out. */
export function drawPictures(
  decode: (this: { readonly src: string }) => Promise<void> = async () => {},
): void {
  vi.stubGlobal(
    'Image',
    class {
      src = ''
      decode = decode
    },
  )
  onTestFinished(() => void vi.unstubAllGlobals())
}
