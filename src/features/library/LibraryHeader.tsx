/*
 * Draws the top of the library as two rows in one place: the names of the lists with the edit
 * button, and the bar used while entries are ticked. Which row is usable follows from
 * editedTabAtom; startEdit and endEdit change it by opening and closing an overlay on the
 * navigation stack. The chosen list is held in currentTabAtom, which the pager below writes too,
 * so names and pages move together.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { classes } from '../../ui/classes'
import { IconButton } from '../../ui/controls/IconButton'
import { Pressable } from '../../ui/controls/Pressable'
import { TabLabel } from '../../ui/controls/TabLabel'
import { TabList } from '../../ui/controls/TabList'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import styles from './LibraryHeader.module.css'
import {
  currentTabAtom,
  endEdit,
  editedTabAtom,
  libraryLists,
  libraryPageTabs,
  startEdit,
} from './libraryPage'
import { LibraryRemovalBar } from './LibraryRemovalBar'

type Guard = ReturnType<typeof usePreventMultiTap>

/** The names of the lists; while one is edited, what can be chosen in it. */
export function LibraryHeader({ tabId }: { tabId: (index: number) => string }) {
  // Derived from the navigation stack, so going back swaps the rows as well, without a call from
  // here.
  const isEditing = useAtomValue(editedTabAtom) !== undefined
  // The buttons that begin and end it stand in one place: two quick taps would do both.
  const guard = usePreventMultiTap()
  // Both rows stay mounted. inert keeps the one that is away from receiving taps and focus.
  return (
    <header className={styles.header}>
      <div className={classes(styles.row, isEditing && styles.away)} inert={isEditing}>
        <Tabs tabId={tabId} guard={guard} />
      </div>
      <div
        className={classes(styles.row, styles.choices, !isEditing && styles.away)}
        inert={!isEditing}
      >
        <EditBar guard={guard} />
      </div>
    </header>
  )
}

/**
 * The guard is passed in because the edit button here and the close button in EditBar must share
 * one; with a guard per row, the second quick tap would meet a fresh one.
 */
function Tabs({ tabId, guard }: { tabId: (index: number) => string; guard: Guard }) {
  const app = useApp()
  const { viewing_history, favorite, label_edit } = useTexts().library
  // Keyed like libraryLists, so a new list there needs a name here and a title in EditBar.
  const names = { episodeHistories: viewing_history, seasonFavorites: favorite }
  const current = useAtomValue(currentTabAtom)
  // Also true while nothing has been loaded, since idsAtom gives an empty array for missing data.
  // Editing can't begin then.
  const isEmpty = useAtomValue(libraryLists[current].idsAtom).length === 0
  return (
    <>
      <TabList
        className={styles.tabs}
        active={libraryPageTabs.indexOf(current)}
        onSelect={(index) => app.store.set(currentTabAtom, libraryPageTabs[index]!)}
      >
        {libraryPageTabs.map((tab, index) => (
          <TabLabel
            key={tab}
            id={tabId(index)}
            label={names[tab]}
            isSelected={tab === current}
            onTap={() => app.store.set(currentTabAtom, tab)}
          />
        ))}
      </TabList>
      <Pressable
        feedback="icon"
        className={styles.edit}
        disabled={isEmpty}
        onPressed={() => guard(() => startEdit(app, () => <LibraryRemovalBar />))}
      >
        {label_edit}
      </Pressable>
    </>
  )
}

function EditBar({ guard }: { guard: Guard }) {
  const app = useApp()
  const texts = useTexts()
  const tab = useAtomValue(currentTabAtom)
  const { selection } = libraryLists[tab]
  // Decides both the label and the action of one button: with the selection complete a tap unticks
  // the entries, otherwise it ticks them.
  const isComplete = useAtomValue(selection.isCompleteAtom)
  const { select_all, unselect_all, edit_favorite, edit_viewing_history } = texts.library
  const titles = { episodeHistories: edit_viewing_history, seasonFavorites: edit_favorite }
  return (
    <>
      <Pressable
        repeatable
        feedback="icon"
        className={styles.edit}
        onPressed={() => (isComplete ? selection.unselectAll(app) : selection.selectAll(app))}
      >
        {isComplete ? unselect_all : select_all}
      </Pressable>
      <h1 className={styles.title}>{titles[tab]}</h1>
      <IconButton
        path={imagePath('clear2')}
        label={texts.error_dialog.close}
        onPressed={() => guard(() => endEdit(app))}
      />
    </>
  )
}
