import type { App } from '../../core/app'
import { localeAtom, type Locale } from '../../i18n/locale'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import { snakeCase } from '../../net/eventNames'

const endings: Record<Locale, string> = { ja: '', en: '_en', ko: '_kr', zh: '_tw' }

/**
 * The address at which the picture of an appeal is ready to be drawn. It is fetched each time, as the
 * service may have put another one in its place. Fails when there is none.
 */
export async function loadAppealPicture(app: App, type: PremiumAppealDialogType): Promise<string> {
  const name = snakeCase(type)
  const ending = endings[app.store.get(localeAtom)]
  const picture = new Image()
  picture.src = `${app.environment.imageStorageOrigin}/images/popup_${name}/${name}${ending}.png?at=${app.clock.now().getTime()}`
  await picture.decode()
  return picture.src
}
