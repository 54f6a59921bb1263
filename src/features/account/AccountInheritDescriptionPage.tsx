/*
 * Explains with a picture and three numbered steps how an account moves to another phone. The
 * button below opens the page on which the viewer picks the login. The page keeps no state of its
 * own and depends on the language alone.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { localeAtom, useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { accountInheritSelectLocation } from '../../navigation/routes'
import { PrimaryButton } from '../../ui/controls/Button'
import { AppBar } from '../../ui/screen/AppBar'
import styles from './AccountInheritDescriptionPage.module.css'
import { NumberedStepRow } from './NumberedStepRow'

/** How an account comes from one phone to the next. */
export function AccountInheritDescriptionPage() {
  const app = useApp()
  const texts = useTexts().account_inherit_description
  // The picture is looked up by language, so the page subscribes to the locale and draws the
  // matching one after a change.
  const locale = useAtomValue(localeAtom)
  // The width and height of the picture tell the browser its ratio before it has loaded.
  return (
    <>
      <AppBar title={texts.account_linkage} />
      <div className={styles.content}>
        <img
          className={styles.picture}
          src={imagePath('account_inherit', locale)}
          width={858}
          height={490}
          alt=""
        />
        <div className={styles.steps}>
          <NumberedStepRow number="1" step={texts.register_dorv} />
          <NumberedStepRow number="2" step={texts.install_dorv} />
          <NumberedStepRow number="3" step={texts.take_over} />
        </div>
        <PrimaryButton
          label={texts.next}
          onPressed={() => open(app, accountInheritSelectLocation())}
        />
      </div>
    </>
  )
}
