import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import { showBottomSheet } from '../../../ui/layers/showBottomSheet'
import { showSidePanel } from '../../../ui/layers/showSidePanel'
import { isLandscape } from '../../../ui/useScreenSize'
import type { WorkPage } from '../page/workPage'
import { PlayerSetting, type SettingType } from './PlayerSetting'

/** Lets the viewer choose, at the side of a landscape player or from below. The video plays on. */
export function showPlayerSetting(app: App, page: WorkPage, type: SettingType): void {
  const { caption, video_quality } = textsOf(app.store).video_player.setting
  const { title: label } = type === 'caption' ? caption : video_quality
  const content = () => <PlayerSetting page={page} type={type} title={label} />
  const show = isLandscape() ? showSidePanel : showBottomSheet
  show(app, { label, closeButton: true, content })
}
