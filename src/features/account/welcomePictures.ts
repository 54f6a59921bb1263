/*
 * Builds the address of the welcome background and starts fetching it along with the logo; nothing
 * is awaited, so the caller is not told when they arrive.
 */
import type { App } from '../../core/app'
import { imagePath } from '../../i18n/images'
import { fetchPicture } from '../../ui/pictures/fetchPicture'

export const welcomeBackground = ({ environment }: App): string =>
  `${environment.imageStorageOrigin}/Controller_free_image_topics/onboarding_bg_ani.png`

/** Fetches them before the page is drawn. */
export function preloadWelcomePictures(app: App): void {
  for (const url of [welcomeBackground(app), imagePath('dorv_logo')]) fetchPicture(url)
}
