/*
 * Shows the login linked to the account or, when there is none, an appeal with a row that leads to
 * linking one. The login comes from an atom, so the page switches between the two as soon as that
 * changes. On opening it also tracks the screen and reports the login. The row for deleting the
 * account is there in both cases.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { localeAtom, useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { accountDeletionLocation, accountRegisterLocation } from '../../navigation/routes'
import { track } from '../../net/track'
import { MenuRow } from '../../ui/controls/MenuRow'
import { Icon } from '../../ui/pictures/Icon'
import { AppBar } from '../../ui/screen/AppBar'
import { Lines } from '../../ui/texts/Lines'
import styles from './AccountSettingPage.module.css'
import { linkedLoginAtom, reportLogin } from './reportLogin'

/** By which login the viewer finds their account again, and the way to delete it. */
export function AccountSettingPage() {
  const app = useApp()
  const texts = useTexts().account_setting
  const login = useAtomValue(linkedLoginAtom)

  // The effect depends on `app` alone, so later renders, such as one after a change of login, do
  // not count as another visit.
  useEffect(() => track.screen(app, 'accountSetting'), [app])
  // Whoever sees their login here relies on it: the back end has to know it, too.
  useEffect(() => detach(app, 'Reporting the login', reportLogin(app)), [app])

  // The icon and the line naming the provider appear for 'google.com' alone. A login from another
  // provider shows just its email.
  return (
    <div className={styles.page}>
      <AppBar title={texts.account_management} />
      {login ? (
        <div className={styles.login}>
          {login.providerId === 'google.com' && (
            <>
              <Icon path={imagePath('google')} size={48} />
              <p className={styles.provider}>{texts.linking_with_id({ provider: 'Google' })}</p>
            </>
          )}
          <p className={styles.account}>{login.email}</p>
        </div>
      ) : (
        <LinkAppeal />
      )}
      <MenuRow
        title={texts.account_deletion}
        titleColour="var(--colour-alert)"
        onTap={() => open(app, accountDeletionLocation())}
      />
    </div>
  )
}

/** Why to link a login, for viewers whose account would be lost with this phone. */
function LinkAppeal() {
  const app = useApp()
  const texts = useTexts().account_setting
  // The picture is the one from the page that explains the move, looked up by language here as
  // well.
  const locale = useAtomValue(localeAtom)
  return (
    <>
      <div className={styles.appeal}>
        <p>
          <Lines text={texts.features_when_replacing_your_smartphone} />
        </p>
        <img src={imagePath('account_inherit', locale)} width={858} height={490} alt="" />
        <p className={styles.warning}>
          <Lines text={texts.can_not_take_over} />
        </p>
      </div>
      <MenuRow title={texts.account_linkage} onTap={() => open(app, accountRegisterLocation())} />
    </>
  )
}
