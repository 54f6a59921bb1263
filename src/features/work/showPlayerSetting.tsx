import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { showBottomSheet } from '../../ui/layers/showBottomSheet'
import { showSidePanel } from '../../ui/layers/showSidePanel'
import { isLandscape } from '../../ui/useScreenSize'
import type { WorkPage } from '../player/workPage'
import { PlayerSetting, type PlayerSettingKind } from './PlayerSetting'

/** Lets the viewer choose, at the side of a landscape player or from below. The video plays on. */
export function showPlayerSetting(app: App, work: WorkPage, kind: PlayerSettingKind): void {
  const { caption, video_quality } = textsOf(app.store).video_player.setting
  const { title: label } = kind === 'caption' ? caption : video_quality
  const content = () => <PlayerSetting work={work} kind={kind} title={label} />
  const show = isLandscape() ? showSidePanel : showBottomSheet
  show(app, { label, closeButton: true, content })
}
