import { buildIn } from './builtInIcons'

/** The icons of the app bar, the dialogs, the player and the editing of lists. */
buildIn(
  import.meta.glob<string>(
    '../../../assets/images/{left,under,close,clear,pause,backward_five_seconds,forward_five_seconds,full_screen,minimize,playlist_play,quality_setting,subtitles_on,subtitles_off,subtitles_disable,clear2,check_on,check_off}.svg',
    { query: '?inline', import: 'default', eager: true },
  ),
)
