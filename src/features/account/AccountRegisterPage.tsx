/*
 * Offers the sign-in providers and passes the chosen one to linkLogin together with the id of this
 * page. It keeps no state and shows no outcome itself: what follows a choice, failures included,
 * is up to linkLogin.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { Icon } from '../../ui/pictures/Icon'
import { AppBar } from '../../ui/screen/AppBar'
import { Notes } from '../../ui/texts/Notes'
import styles from './AccountRegisterPage.module.css'
import { linkLogin } from './linkLogin'
import { SignInProviderList } from './SignInProviderList'

/** Links a login to the viewer's account. */
export function AccountRegisterPage() {
  const app = useApp()
  const page = usePage()
  const texts = useTexts().account_register
  return (
    <>
      <AppBar title={texts.account_linkage} />
      <div className={styles.content}>
        <Icon path={imagePath('device_image')} size={120} />
        <SignInProviderList onTap={(provider) => linkLogin(app, provider, page.id)} />
        <Notes text={texts.not_initialized} className={styles.notes} />
      </div>
    </>
  )
}
