import type { App } from '../../core/app'

const WIDTH = 500

/** A photo as the help centre takes it: narrow, upright and a JPEG. What is no picture stays as it is. */
export async function shrinkPicture(app: App, picture: File): Promise<File> {
  try {
    const image = await createImageBitmap(picture)
    const canvas = new OffscreenCanvas(WIDTH, Math.round((image.height * WIDTH) / image.width))
    const context = canvas.getContext('2d')!
    context.imageSmoothingEnabled = false
    context.drawImage(image, 0, 0, canvas.width, canvas.height)
    const content = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 })
    const name = `image_${app.clock.now().getTime()}.jpg`
    return new File([content], name, { type: content.type })
  } catch (error) {
    app.logger.warning('A picture could not be made smaller', error)
    return picture
  }
}
