import { perApp, type App } from '../../core/app'
import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { whenAtom } from '../../core/whenAtom'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import type { HomePopupEntity } from '../../models/popups'
import { openWork } from '../../navigation/links'
import { open } from '../../navigation/open'
import { newsLocation } from '../../navigation/routes'
import { PopupRemoteDataSource } from '../../net/sources/popup'
import { track } from '../../net/track'
import { PicturePopup } from '../../ui/layers/PicturePopup'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { openLink } from '../links/openLink'
import styles from './showNextHomePopup.module.css'

const shownIdsKey = 'savedModalIds'

/** Those that this phone has still to show, in their order. */
const pendingPopups = loadable(
  async (app) => {
    const popups = await PopupRemoteDataSource.getHomePopups(app)
    const shownIds = (await app.preferences()).texts(shownIdsKey) ?? []
    return popups.filter(({ id }) => !shownIds.includes(id))
  },
  { ofViewer: true },
)

/**
 * Shows the next pop-up as soon as its picture is there; one without a picture has to wait for another
 * start. Call it whenever nothing lies above the home. The signal tells that something does now.
 */
export async function showNextHomePopup(app: App, signal: AbortSignal): Promise<void> {
  const { store } = app
  await pendingPopups.ensure(app)
  const { data } = await whenAtom(app, pendingPopups.atom, ({ state }) => state !== 'loading')
  for (const [index, popup] of (data ?? []).entries()) {
    const picture = await loadPicture(popup)
    if (signal.aborted) return
    pendingPopups.set(app, data!.slice(index + 1))
    if (!picture) continue
    show(app, popup, picture)
    const next = store.get(pendingPopups.atom).data?.[0]
    if (next) void loadPicture(next)
    return
  }
  if (data) announcePopupsDone(app)
}

/** From now on the marketing service may show its own. */
const announcePopupsDone = perApp((app) => track.marketing(app, 'readyForReproPopup'))

/** Its address, once it can be drawn at once. */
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
  detach(app, 'Noting a pop-up', recordPopupShown(app, popup))
  const label = textsOf(app.store).news_detail.announcement_from_management
  showRawDialog(app, {
    label,
    allowBackDismiss: false,
    content: ({ close }) => (
      <div className={styles.popup}>
        <PicturePopup
          picture={picture}
          label={label}
          closeIcon={{ path: imagePath('close2'), size: 40 }}
          onTap={() => openPopupTarget(app, popup)}
          onClose={close}
        />
      </div>
    ),
  })
}

async function recordPopupShown(app: App, { id, url }: HomePopupEntity) {
  track.event(app, 'viewItem', { itemListId: id, itemUrl: url })
  const preferences = await app.preferences()
  await preferences.set(shownIdsKey, [...(preferences.texts(shownIdsKey) ?? []), id])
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
