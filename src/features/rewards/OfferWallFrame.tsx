import { useTexts } from '../../i18n/locale'
import { AppBar } from '../../ui/screen/AppBar'
import { FailedView } from '../../ui/states/FailedView'
import { LoadingView } from '../../ui/states/LoadingView'
import styles from './OfferWallFrame.module.css'

/** What stands on the page until there are offers, or when there will be none. */
export function OfferWallFrame({ error }: { error: unknown }) {
  const texts = useTexts()
  return (
    <div className={styles.page}>
      <AppBar title={texts.offer_wall.title} />
      {error === undefined ? <LoadingView /> : <FailedView error={error} />}
    </div>
  )
}
