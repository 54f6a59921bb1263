import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { AppBar } from '../../ui/screen/AppBar'
import { errorMessage } from '../../ui/states/ErrorView'
import { LoadingView } from '../../ui/states/LoadingView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import styles from './OfferWallFrame.module.css'

/** What stands on the page until there are offers, or when there will be none. */
export function OfferWallFrame({ error }: { error: unknown }) {
  const page = usePage()
  const texts = useTexts()
  return (
    <div className={styles.page}>
      <AppBar title={texts.offer_wall.title} />
      {error === undefined ? (
        <LoadingView />
      ) : (
        <MessagePanel message={errorMessage(texts, error)} action={{ onTap: () => page.close() }} />
      )}
    </div>
  )
}
