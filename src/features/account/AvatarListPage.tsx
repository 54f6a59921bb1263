/*
 * Shows the avatars on offer as a radio group and closes the page with the chosen one as its
 * result. State holds no more than the chosen id; the avatar itself is looked up in the loaded
 * list when it is needed. Saving is left to whoever opened the page.
 */
import { useState } from 'react'

import { loadable } from '../../core/loadable'
import { useTexts } from '../../i18n/locale'
import type { Avatar } from '../../models/user'
import { usePage } from '../../navigation/usePage'
import { AvatarRemoteDataSource } from '../../net/sources/avatar'
import { PrimaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { BarPage } from '../../ui/screen/BarPage'
import { LoadedView } from '../../ui/states/LoadedView'
import styles from './AvatarListPage.module.css'

/**
 * Created once for the module, so LoadedView gets the same source at every render.
 */
const avatars = loadable((app) => AvatarRemoteDataSource.getAvatars(app), { freshFor: 0 })

/** The pictures of which a viewer can have one. */
export function AvatarListPage({ current }: { current: Avatar }) {
  const page = usePage<Avatar>()
  const texts = useTexts().edit_profile
  // Starts with the avatar the viewer has, so it is marked at once, and confirming without another
  // pick returns an avatar with the same id.
  const [chosenId, setChosenId] = useState(current.id)
  return (
    <BarPage title={texts.avatar_change}>
      <LoadedView source={avatars}>
        {(list) => {
          // Undefined when the current avatar is no longer in the list. Then none is marked, and
          // the button does nothing until one is picked.
          const chosen = list.find(({ id }) => id === chosenId)
          // The spoken label of an avatar is its place in the list, counted from one: index 0 is
          // read as number 1.
          return (
            <div className={styles.content}>
              <div className={styles.grid} role="radiogroup" aria-label={texts.avatar}>
                {list.map(({ id, imageUrl }, index) => (
                  <Pressable
                    key={id}
                    repeatable
                    className={styles.avatar}
                    role="radio"
                    aria-checked={id === chosenId}
                    aria-label={`${texts.avatar} ${index + 1}`}
                    onPressed={() => setChosenId(id)}
                  >
                    <NetworkImage url={imageUrl} />
                  </Pressable>
                ))}
              </div>
              <div className={styles.change}>
                <PrimaryButton
                  label={texts.change_label}
                  onPressed={() => chosen && page.close(chosen)}
                />
              </div>
            </div>
          )
        }}
      </LoadedView>
    </BarPage>
  )
}
