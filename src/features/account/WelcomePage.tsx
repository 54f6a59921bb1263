/*
 * Holds the viewer at a consent box that unlocks both the start button and the way to transfer an
 * account. In Japan the start signs up right here; elsewhere it opens the signup page, which asks
 * for more. While `isSigningUpAtom` is true, the layout is inert under a barrier with a loading
 * view, but stays mounted, so the tick and the background are kept.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useRef, useState } from 'react'

import { countryIsJapanAtom } from '../../core/country'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { accountInheritDescriptionLocation, signupLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { usePage } from '../../navigation/usePage'
import { track } from '../../net/track'
import { PrimaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { LoadingView } from '../../ui/states/LoadingView'
import { EntranceLayout } from './EntranceLayout'
import { isSigningUpAtom, signUp } from './signUp'
import { TermsConsent } from './TermsConsent'
import styles from './WelcomePage.module.css'
import { welcomeBackground } from './welcomePictures'

/** The front door: two taps lead a viewer in Japan to the home. */
export function WelcomePage() {
  const app = useApp()
  const texts = useTexts()
  const { id } = usePage()
  const isJapan = useAtomValue(countryIsJapanAtom)
  const isSigningUp = useAtomValue(isSigningUpAtom)
  const consent = useRef<HTMLDivElement>(null)
  // Held only here: the page writes it nowhere, so a newly mounted one starts unticked.
  const [hasAgreed, setHasAgreed] = useState(false)

  useEffect(() => track.screen(app, 'welcome'), [app])

  // Both ways return their promise to the button. In Japan no gender is asked, so 'noSet' goes in
  // its place and no birthday is passed; the attribution event belongs to the other way alone.
  function start() {
    if (isJapan) return signUp(app, { gender: 'noSet' }, id)
    track.attribution(app, 'welcomeBkt')
    return push(app, signupLocation())
  }

  // Shakes the consent row sideways. The five positions are spread evenly over 320 ms, one each 80
  // ms, and the last is 0, so the row ends where it began.
  function askForConsent() {
    consent.current?.animate({ translate: ['0', '-8px', '6px', '-4px', '0'] }, 320)
  }

  // The div around the start button listens for clicks only while consent is missing, and answers
  // with the shake. Once the box is ticked its handler is undefined, so a tap starts the signup
  // and shakes nothing.
  return (
    <div className={styles.screen}>
      <NetworkImage
        eager
        url={welcomeBackground(app)}
        className={styles.background}
        placeholder={null}
        fadeIn={600}
      />
      <EntranceLayout
        inert={isSigningUp}
        header={
          <div className={styles.header}>
            <img className={styles.logo} src={imagePath('dorv_logo')} alt="DORV" />
            <h1 className={styles.title}>{texts.welcome_header_title}</h1>
          </div>
        }
      >
        <div className={styles.panel}>
          <TermsConsent ref={consent} hasAgreed={hasAgreed} onChange={setHasAgreed} />
          <div className={styles.start} onClick={hasAgreed ? undefined : askForConsent}>
            <p className={styles.tip}>{texts.welcome.start_buttom_tips}</p>
            <PrimaryButton
              expanded
              label={texts.welcome.start}
              state={hasAgreed ? 'enabled' : 'disabled'}
              onPressed={start}
            />
          </div>
          <Pressable
            feedback="icon"
            className={styles.transfer}
            disabled={!hasAgreed}
            onPressed={() => push(app, accountInheritDescriptionLocation())}
          >
            <span className={styles.transferText}>{texts.login_flow_line}</span>
            <Icon tinted path={imagePath('right')} size={12} />
          </Pressable>
        </div>
      </EntranceLayout>
      {isSigningUp && (
        <div className={styles.barrier}>
          <LoadingView />
        </div>
      )}
    </div>
  )
}
