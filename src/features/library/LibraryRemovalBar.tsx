/*
 * Offers to remove the ticked entries of the current list, and carries it out after a question.
 * The count comes from the list's selection; removeTicked does the work and reports by a boolean,
 * which picks the message.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showToast } from '../../ui/layers/toasts'
import { errorMessage } from '../../ui/states/ErrorView'
import { EditModeActionBar } from './EditModeActionBar'
import { currentTabAtom, endEdit, libraryLists, removeTicked } from './libraryPage'

/** Takes the place of the hub's tabs while a list of the library is edited. */
export function LibraryRemovalBar() {
  const app = useApp()
  const { id, closing } = usePage()
  const texts = useTexts()
  const tab = useAtomValue(currentTabAtom)
  const count = useAtomValue(libraryLists[tab].selection.atom).length

  async function ask() {
    const { library, viewing_history, favorite } = texts
    // Question and success text are picked together by tab, so they can't belong to different
    // lists.
    const { question, done } = {
      episodeHistories: { question: library.hide_viewing_history_confirm, done: viewing_history },
      seasonFavorites: { question: library.hide_favorite_confirm, done: favorite },
    }[tab]
    const choice = await showAppDialog(app, {
      title: question({ count }),
      primaryLabel: texts.yes_button.yes,
      secondaryLabel: texts.cancel_button.cancel,
    })
    // Cancelling leaves before the try block, so editing goes on with the ticks as they were.
    if (choice !== 'primary') return
    try {
      const areGone = await removeTicked(app, tab)
      const message = areGone ? done.successful_hide_item : errorMessage(texts, undefined)
      showToast(app, message, { pageId: id })
    } finally {
      // Editing ends after a failure too. Ticks that are left over are cleared by the next
      // startEdit.
      endEdit(app)
    }
  }

  return (
    <EditModeActionBar
      label={texts.library.hide_item_count({ count })}
      isEnabled={count > 0}
      onPressed={ask}
      isShown={!closing}
    />
  )
}
