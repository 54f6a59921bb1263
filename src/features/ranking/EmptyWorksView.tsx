import { useTexts } from '../../i18n/locale'
import { MessagePanel } from '../../ui/states/MessagePanel'

/** In place of a tab or ranking that holds no works for now. */
export function EmptyWorksView() {
  return <MessagePanel message={useTexts().work_list.empty} />
}
