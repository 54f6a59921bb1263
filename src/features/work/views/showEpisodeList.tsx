import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import { showBottomSheet } from '../../../ui/layers/showBottomSheet'
import type { WorkPage } from '../page/workPage'
import { EpisodeListPanel } from './EpisodeListPanel'

/** All episodes of the shown season, below the video, which plays on. */
export function showEpisodeList(app: App, page: WorkPage): void {
  showBottomSheet(app, {
    label: textsOf(app.store).work_detail_tab_item.main_story,
    closeButton: true,
    content: (sheet) => <EpisodeListPanel page={page} onChosen={sheet.close} />,
  })
}
