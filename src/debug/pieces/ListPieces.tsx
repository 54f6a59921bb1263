/*
 * Shows the list layouts and an edit bar, with local state standing where a real screen would have
 * data. The paged list starts with one page and grows through loadMore, which waits on the app's
 * clock in place of a request. The edit bar follows a single flag that both the small button and
 * the bar itself can turn off.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { EditModeActionBar } from '../../features/library/EditModeActionBar'
import { PrimaryButton } from '../../ui/controls/Button'
import { MenuRow } from '../../ui/controls/MenuRow'
import { ImageList } from '../../ui/lists/ImageList'
import { PaginatedList } from '../../ui/lists/PaginatedList'
import { AspectRatioImage } from '../../ui/pictures/AspectRatioImage'
import { TwoColumnLayout } from '../../ui/unseen/TwoColumnLayout'
import styles from './pieces.module.css'
import { samplePoster } from './samples'
import { Section } from './Section'

const PAGE = 8
/**
 * With pages of 8 the list goes 8, 16, 24, 32, 40. After four loads hasMore becomes false. Keep
 * this a multiple of PAGE, or the last load will run past it.
 */
const LENGTH = 40

export function ListPieces() {
  const app = useApp()
  const [length, setLength] = useState(PAGE)
  const [isLoading, setIsLoading] = useState(false)
  const [isEditing, setIsEditing] = useState(false)

  // isLoading is set before the wait so that the list can show its loading state for the whole 800
  // ms.
  function loadMore() {
    setIsLoading(true)
    app.clock.after(800, () => {
      setIsLoading(false)
      // The updater form adds to the length at the moment the timer fires, not to the one captured
      // when loadMore was called.
      setLength((now) => now + PAGE)
    })
  }

  return (
    <>
      <Section name="Edit mode">
        <div className={styles.stage}>
          <PrimaryButton
            size="small"
            label={isEditing ? 'Done' : 'Edit'}
            onPressed={() => setIsEditing(!isEditing)}
          />
          <EditModeActionBar
            isEnabled
            label="Remove 2 works"
            isShown={isEditing}
            onPressed={() => setIsEditing(false)}
          />
        </div>
      </Section>
      <Section wide name="Two columns">
        <TwoColumnLayout
          itemCount={5}
          renderItem={(index) => <AspectRatioImage url={samplePoster(index)} />}
        />
      </Section>
      <Section wide name="Linked pictures">
        <ImageList
          items={[{ imageUrl: samplePoster(0) }]}
          labelOf={() => 'A drama'}
          onSelect={() => {}}
        />
      </Section>
      <Section wide name="Paged list">
        <PaginatedList
          itemCount={length}
          renderItem={(index) => <MenuRow title={`Episode ${index + 1}`} onTap={() => {}} />}
          hasMore={length < LENGTH}
          isLoading={isLoading}
          onLoadMore={loadMore}
        />
      </Section>
    </>
  )
}
