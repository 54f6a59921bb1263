/*
 * Shows one announcement as an HTML document in a web page screen, once its detail has loaded.
 * Until then a plain page with the same title shows the loading view, or an error with a retry.
 * Links in the document are handed to the app's own link handling instead of being followed in
 * place.
 */
import { useAtomValue } from 'jotai'

import { loadable } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { localeAtom, useTexts } from '../../i18n/locale'
import { perPage, usePageState } from '../../navigation/perPage'
import { NewsRemoteDataSource } from '../../net/sources/news'
import { runTap } from '../../ui/controls/usePreventMultiTap'
import { BarPage } from '../../ui/screen/BarPage'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { ErrorView } from '../../ui/states/ErrorView'
import { LoadingView } from '../../ui/states/LoadingView'
import { openLink } from '../links/openLink'
import { newsDocument } from './newsDocument'

const newsItem = perPage((_, { newsId }: { newsId: string }) =>
  loadable((app) => NewsRemoteDataSource.getNewsDetail(app, { newsId })),
)

/** One announcement of the list. */
export function AnnounceDetailPage() {
  const app = useApp()
  const title = useTexts().news_detail.announcement_from_management
  const locale = useAtomValue(localeAtom)
  const source = usePageState(newsItem)
  const { state, data, error } = useLoaded(source)

  // The document is passed as HTML and not by an address, so about: addresses such as about:blank
  // count as the page itself. For others the answer is false, and openLink decides where they
  // lead.
  function mayNavigate(url: string): boolean {
    const isWithinPage = url.startsWith('about:')
    if (!isWithinPage) runTap(app, () => openLink(app, url))
    return isWithinPage
  }

  // Data is looked at before the state, so the error view appears only when there is no
  // announcement to show.
  if (data)
    return (
      <WebPageScreen title={title} html={newsDocument(data, locale)} mayNavigate={mayNavigate} />
    )
  return (
    <BarPage title={title}>
      {state === 'error' ? (
        <ErrorView error={error} onRetry={() => source.retry(app)} />
      ) : (
        <LoadingView />
      )}
    </BarPage>
  )
}
