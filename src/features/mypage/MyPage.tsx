/*
 * Shows the viewer's profile, premium card, coins, daily bonus, tiles and menu, with the app's
 * version at the foot. Everything depends on the current user: without one, the page loads the
 * account and shows that loading instead. Mounting reports the visit and starts a subscription
 * check, and the cleanup reports the end of the visit.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { currentUserAtom } from '../../core/currentUser'
import { loadable } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { UserModel } from '../../models/user'
import { open } from '../../navigation/open'
import { useHasPage } from '../../navigation/pages'
import { debugLocation, editProfileLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { usePage } from '../../navigation/usePage'
import { refreshUser } from '../../net/signedInUser'
import { track } from '../../net/track'
import { SecondaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { showToast } from '../../ui/layers/toasts'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { LoadedView } from '../../ui/states/LoadedView'
import { DailyBonusCard } from '../rewards/DailyBonusCard'
import { recentSubscription } from '../subscription/syncSubscription'
import { CoinSection } from './CoinSection'
import styles from './MyPage.module.css'
import { MyPageMenu } from './MyPageMenu'
import { MyPageTiles } from './MyPageTiles'
import { PremiumCard } from './PremiumCard'

/** For a viewer whose account the start could not read. */
const account = loadable(refreshUser, { ofViewer: true })

/** The viewer's own corner: what they have, what is new, and all that can be set. */
export function MyPage() {
  const app = useApp()
  const user = useAtomValue(currentUserAtom)

  // Each time it comes into view.
  useEffect(() => {
    track.screen(app, 'myPage')
    track.marketing(app, 'showMyPage')
    // Not awaited: the page is drawn without waiting for the subscription.
    void recentSubscription(app)
    // Pairs each show event with a hide event when the effect is cleaned up.
    return () => track.marketing(app, 'hideMyPage')
  }, [app])

  // The loaded result itself draws nothing; the page appears once currentUserAtom holds a user.
  // This return has to stay below the hooks, since React needs the same hooks in each render.
  if (!user) return <LoadedView source={account}>{() => null}</LoadedView>
  return (
    <div className={styles.page}>
      <Profile {...user} />
      <PremiumCard />
      <CoinSection />
      <DailyBonusCard />
      <MyPageTiles hasNews={user.hasNewsBadge} />
      <MyPageMenu />
      <Version />
    </div>
  )
}

function Profile({ avatarUrl, name }: UserModel) {
  const app = useApp()
  const page = usePage()
  const texts = useTexts().mypage

  async function edit() {
    // The push settles with the result of the edit page, so the code below runs after the editing.
    // A falsy result shows no toast.
    const isSaved = await push(app, editProfileLocation())
    const iconPath = imagePath('success')
    // The page id ties the toast to this page, not to the edit page that was just on top.
    if (isSaved) showToast(app, texts.edit_profile_complete, { iconPath, pageId: page.id })
  }

  return (
    <section className={styles.profile}>
      <header>
        <NetworkImage eager url={avatarUrl} className={styles.avatar} />
        <h1>{name}</h1>
      </header>
      <SecondaryButton expanded size="medium" label={texts.edit_profile} onPressed={edit} />
    </section>
  )
}

/**
 * DebugLink is a component of its own so that its hooks run only where the debug tools exist;
 * called after the condition in here, they would break React's rule on hooks.
 */
function Version() {
  const app = useApp()
  const texts = useTexts().mypage
  return (
    <footer className={styles.version}>
      <p>{texts.app_version({ version: app.environment.version })}</p>
      {HAS_DEBUG_TOOLS && <DebugLink />}
    </footer>
  )
}

function DebugLink() {
  const app = useApp()
  // Without a page for the debug location the result is false, for which React draws nothing, so
  // no link leads to a missing page.
  const hasPage = useHasPage(debugLocation)
  return hasPage && <Pressable onPressed={() => open(app, debugLocation())}>Debug</Pressable>
}
