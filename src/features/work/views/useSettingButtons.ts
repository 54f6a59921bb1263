/*
 * Builds the descriptions of three player buttons from the page's atoms, the current texts and the
 * pictures that fit the state. It draws nothing itself: the caller gets a fresh array at each
 * render, and a change of tracks, language or speed brings one about. Captions and quality open
 * the same setting view with a different type, while speed changes in place.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { showToast } from '../../../ui/layers/toasts'
import { captionsOff } from '../page/captions'
import { rateOf } from '../page/transport'
import type { WorkPage } from '../page/workPage'
import { showPlayerSetting } from './showPlayerSetting'

interface SettingButton {
  readonly path: string
  readonly label: string
  /** What screen readers say, where the picture tells more than the label. */
  readonly 'aria-label'?: string
  /** There is nothing to set; a tap says so. */
  readonly isDim?: boolean
  readonly repeatable?: boolean
  readonly onPressed: () => unknown
}

/** Captions, quality and speed, as buttons beside the picture. */
export function useSettingButtons(page: WorkPage): readonly SettingButton[] {
  const { captions, transport } = page
  const app = useApp()
  const texts = useTexts()
  // Tracks that are still undefined count as present, since `undefined !== 0`. Only a list known
  // to be empty dims the button and turns its tap into a toast.
  const hasCaptions = useAtomValue(captions.tracksAtom)?.length !== 0
  const language = useAtomValue(captions.languageAtom)
  const speed = useAtomValue(transport.speedAtom)
  // No language and the explicit off value both show the off picture.
  const isOn = language !== undefined && language !== captionsOff
  return [
    {
      path: imagePath(
        hasCaptions ? (isOn ? 'subtitles_on' : 'subtitles_off') : 'subtitles_disable',
      ),
      label: texts.video_player.setting.caption.title,
      isDim: !hasCaptions,
      onPressed: () =>
        hasCaptions
          ? showPlayerSetting(app, page, 'caption')
          : showToast(app, texts.caption_not_supported_message),
    },
    {
      path: imagePath('quality_setting'),
      label: texts.video_player.setting.video_quality.title,
      onPressed: () => showPlayerSetting(app, page, 'videoQuality'),
    },
    {
      path: imagePath(`playback_speed_${speed}`),
      label: texts.episode_player.playback_speed,
      'aria-label': `${texts.episode_player.playback_speed} ${texts.playback_speed_unit({ speed: rateOf(speed) })}`,
      repeatable: true,
      onPressed: transport.changeSpeed,
    },
  ]
}
