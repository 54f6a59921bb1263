import type { App } from '../../core/app'
import { showToast } from '../../ui/layers/toasts'

/** Says so on the page where it was asked for, if that is still open. */
export async function copy(
  app: App,
  text: string,
  { notice, pageId }: { notice: string; pageId: number },
): Promise<void> {
  await app.platform.clipboard.write(text)
  showToast(app, notice, { pageId })
}
