import { useAtomValue } from 'jotai'

import { countryIsJapanAtom } from '../../core/country'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useHasPage } from '../../navigation/pages'
import { offerWallLocation, searchLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { Icon } from '../../ui/pictures/Icon'
import { Pressable } from '../../ui/controls/Pressable'
import styles from './HomeHeaderButtons.module.css'

/** They stand over the right end of the home's tabs. */
export function HomeHeaderButtons() {
  const app = useApp()
  const texts = useTexts()
  const isDeviceInJapan = useAtomValue(countryIsJapanAtom)
  const hasOfferWall = useHasPage(offerWallLocation)
  const hasSearch = useHasPage(searchLocation)
  return (
    <>
      {hasOfferWall && isDeviceInJapan && (
        <Pressable
          feedback="icon"
          className={styles.button}
          aria-label={texts.offer_wall.title}
          onPressed={() => {
            void push(app, offerWallLocation({ entrypoint: 'workListPage', isDeviceInJapan }))
          }}
        >
          <Icon path={imagePath('coin_reward_animation')} size={32} />
        </Pressable>
      )}
      {hasSearch && (
        <Pressable
          feedback="icon"
          className={styles.button}
          aria-label={texts.search.search}
          onPressed={() => void push(app, searchLocation())}
        >
          <Icon path={imagePath('search')} size={20} />
        </Pressable>
      )}
    </>
  )
}
