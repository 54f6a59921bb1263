import { perApp, type App } from '../../core/app'
import { detach } from '../../core/detach'
import { kept } from '../../core/kept'
import { loadable } from '../../core/loadable'
import { purchasing } from '../../core/purchasing'
import { whenAtom } from '../../core/whenAtom'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import type { HomePopupEntity } from '../../models/popups'
import { parseDeepLink } from '../../navigation/deepLinkDestination'
import { openWork } from '../../navigation/links'
import { open } from '../../navigation/open'
import { newsLocation, workListLocation } from '../../navigation/routes'
import { stackAtom } from '../../navigation/stack'
import { PopupRemoteDataSource } from '../../net/sources/popup'
import { track } from '../../net/track'
import { PicturePopup } from '../../ui/layers/PicturePopup'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { openLink } from '../links/openLink'
import { workNameOf } from '../watching/workNames'
import { freePromos } from './freePromos'
import styles from './showNextHomePopup.module.css'

export const shownPopupIds = kept('savedModalIds', 'texts')

/** Those that this phone has still to show, in their order. */
const pendingPopups = loadable(
  async (app) => {
    const popups = await PopupRemoteDataSource.getHomePopups(app)
    const shownIds = (await shownPopupIds.read(app)) ?? []
    return popups.filter(({ id }) => !shownIds.includes(id))
  },
  { ofViewer: true },
)

/**
 * Shows the next pop-up as soon as its picture is there; one without a picture makes way for those after it
 * until another start. Call it whenever nothing lies above the home. The signal tells that something does now.
 */
export async function showNextHomePopup(app: App, signal: AbortSignal): Promise<void> {
  await pendingPopups.ensure(app)
  const { data } = await whenAtom(app, pendingPopups.atom, ({ state }) => state !== 'loading')
  for (const popup of data ?? []) {
    const picture = await loadPicture(popup)
    // The store's sheet would lie above it.
    await whenAtom(app, purchasing.atom, (isPaying) => !isPaying)
    if (signal.aborted || !isHomeUppermost(app)) return
    if (picture) return show(app, popup, picture)
  }
  if (data) announcePopupsDone(app)
}

/** The signal comes late while the next page is still being drawn. */
function isHomeUppermost({ store }: App): boolean {
  const top = store.get(stackAtom).at(-1)
  return top?.kind === 'page' && top.location.route === workListLocation
}

/** From now on the marketing service may show pop-ups of its own. */
const announcePopupsDone = perApp((app) => track.marketing(app, 'readyForReproPopup'))

/** The address of the pop-up's picture, once that can be drawn without a wait. */
async function loadPicture({ imageUrls: [url] }: HomePopupEntity): Promise<string | undefined> {
  if (!url) return undefined
  const picture = new Image()
  picture.src = url
  return picture.decode().then(
    () => url,
    () => undefined,
  )
}

function show(app: App, popup: HomePopupEntity, picture: string) {
  const label =
    nameOfTarget(app, popup) ?? textsOf(app.store).news_detail.announcement_from_management
  showRawDialog(app, {
    label,
    allowBackDismiss: false,
    content: ({ close }) => (
      <div className={styles.popup}>
        <PicturePopup
          picture={picture}
          label={label}
          closeIcon={{ path: imagePath('close2'), size: 40 }}
          onShown={() => detach(app, 'Noting a pop-up', recordPopupShown(app, popup))}
          onTap={() => openPopupTarget(app, popup)}
          onClose={close}
        />
      </div>
    ),
  })
}

/** For screen readers; undefined for news, and for what no screen has named yet. */
function nameOfTarget(app: App, popup: HomePopupEntity): string | undefined {
  const { transitionType, workId, seasonId, url } = popup
  if (transitionType === 'season' && workId) return workNameOf(app, { workId, seasonId })
  const link = transitionType === 'link' && url ? parseDeepLink(url, app.environment) : null
  if (link?.kind === 'workDetail') return workNameOf(app, link)
  if (link?.kind !== 'freePromo') return undefined
  return app.store.get(freePromos.atom).data?.find(({ id }) => id === link.freePromoId)?.name
}

async function recordPopupShown(app: App, popup: HomePopupEntity) {
  const pending = app.store.get(pendingPopups.atom).data ?? []
  // Another viewer has signed in meanwhile.
  if (!pending.includes(popup)) return
  const others = pending.slice(pending.indexOf(popup) + 1)
  pendingPopups.set(app, others)
  if (others[0]) void loadPicture(others[0])
  const { id, url } = popup
  track.event(app, 'viewItem', { itemListId: id, itemUrl: url })
  await shownPopupIds.write(app, [...((await shownPopupIds.read(app)) ?? []), id])
}

/** Opens what it leads to above the pop-up, which is still there when the viewer comes back. */
export function openPopupTarget(
  app: App,
  { id, url, transitionType, workId, seasonId, newsId }: HomePopupEntity,
): unknown {
  track.selectItem(app, 'homePopup', id, url)
  if (transitionType === 'season' && workId) return openWork(app, { workId, seasonId })
  if (transitionType === 'news' && newsId) return open(app, newsLocation({ newsId }))
  return transitionType === 'link' && url ? openLink(app, url) : undefined
}
