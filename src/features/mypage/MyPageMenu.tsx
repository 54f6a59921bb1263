/*
 * Lists the rows of my page that lead elsewhere. Most rows open a location directly, while the
 * terms and FAQ rows go through the `help` functions, which build a web address first and then
 * open it with `faqLocation`, titled with the same text as the row.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { accountSettingLocation, licenseLocation, userIdLocation } from '../../navigation/routes'
import { MenuRow } from '../../ui/controls/MenuRow'
import { openCommercialTransactions, openFaq } from './help'
import styles from './MyPageMenu.module.css'

export function MyPageMenu() {
  const app = useApp()
  const { mypage, licence } = useTexts()
  return (
    <nav className={styles.menu}>
      <MenuRow title={mypage.user_id} onTap={() => open(app, userIdLocation())} />
      <MenuRow title={mypage.terms_of_use} onTap={() => openCommercialTransactions(app)} />
      <MenuRow title={mypage.faq} onTap={() => openFaq(app)} />
      <MenuRow title={mypage.account_manage} onTap={() => open(app, accountSettingLocation())} />
      <MenuRow title={licence.title} onTap={() => open(app, licenseLocation())} />
    </nav>
  )
}
