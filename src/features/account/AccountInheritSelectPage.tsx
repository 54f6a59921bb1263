/*
 * Lets the viewer pick a sign-in provider and hands it to takeOver. Whether this phone already has
 * an account decides the rest. If it has one, the page warns of the loss, shows the coins and asks
 * in a dialog first; if not, it shows the terms and goes straight on.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { gapBefore } from '../../i18n/sentence'
import { open } from '../../navigation/open'
import { privacyPolicyLocation, serviceTermsLocation } from '../../navigation/routes'
import { usePage } from '../../navigation/usePage'
import type { SignInProvider } from '../../platform/authentication'
import { TextLink } from '../../ui/controls/TextLink'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { Icon } from '../../ui/pictures/Icon'
import { AppBar } from '../../ui/screen/AppBar'
import { Lines } from '../../ui/texts/Lines'
import { coinBalance } from '../coins/coinBalance'
import styles from './AccountInheritSelectPage.module.css'
import { SignInProviderList } from './SignInProviderList'
import { hasAccountAtom, takeOver } from './takeOver'

/** Brings an account to this phone by the login that was linked to it. */
export function AccountInheritSelectPage() {
  const app = useApp()
  const page = usePage()
  const texts = useTexts()
  const { note, will_be_initialized, ...own } = texts.account_inherit_select
  // Read once from the store and not subscribed to, so the layout and the question stay as they
  // were on opening even if the atom changes during the takeover. The dialog, the markup and
  // takeOver all work from this one value.
  const [hasAccount] = useState(() => app.store.get(hasAccountAtom))

  async function choose(provider: SignInProvider) {
    // The phone's own account is given up.
    const choice =
      hasAccount &&
      (await showAppDialog(app, {
        title: note,
        message: will_be_initialized,
        primaryLabel: texts.custom_dialog.execution,
        secondaryLabel: texts.custom_dialog.cancel,
      }))
    // Without an account the dialog is skipped and `choice` is false, so the first test lets the
    // call through. With one, a dialog that is cancelled or closed stops here and the phone's
    // account stays.
    if (!hasAccount || choice === 'primary')
      await takeOver(app, provider, { hasAccount, pageId: page.id })
  }

  return (
    <>
      <AppBar title={own.account_linkage} />
      <div className={styles.content}>
        <Icon path={imagePath('device_image')} size={120} />
        {hasAccount ? (
          <>
            <p className={styles.loss}>
              <Lines text={own.data_will_be_deleted} />
            </p>
            <OwnedCoins />
          </>
        ) : (
          <p className={styles.lead}>
            <Lines text={own.please_take_over_the_data} />
          </p>
        )}
        <div className={styles.providers}>
          <SignInProviderList onTap={choose} />
        </div>
        {!hasAccount && <TermsNote />}
      </div>
    </>
  )
}

/**
 * A component of its own, mounted only for a phone with an account, so the balance is not
 * requested for the others.
 */
function OwnedCoins() {
  // There is no data until the balance has loaded, so formatCoinCount has to cope with undefined.
  const coins = useLoaded(coinBalance).data
  return (
    <div className={styles.coins}>
      {useTexts().account_inherit_select.owned_coins}
      <span className={styles.amount}>
        <Icon path={imagePath('coin')} size={48} />
        {formatCoinCount(coins?.totalCoin)}
      </span>
    </div>
  )
}

function TermsNote() {
  const app = useApp()
  const texts = useTexts().account_inherit_select
  const { to_register_your_account, terms_of_service, as_well_as, privacy_policy } = texts
  // The sentence is made of five pieces, two of them links. gapBefore takes the piece that follows
  // and its result is put in front of that piece, which keeps the gap outside the text of the
  // links.
  const end = texts.it_will_be_deemed
  return (
    <p className={styles.terms}>
      {to_register_your_account + gapBefore(terms_of_service)}
      <TextLink
        className={styles.link}
        text={terms_of_service}
        onTap={() => open(app, serviceTermsLocation())}
      />
      {gapBefore(as_well_as) + as_well_as + gapBefore(privacy_policy)}
      <TextLink
        className={styles.link}
        text={privacy_policy}
        onTap={() => open(app, privacyPolicyLocation())}
      />
      {gapBefore(end) + end}
    </p>
  )
}
