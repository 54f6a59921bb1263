const files = import.meta.glob<string>(
  '../../../assets/images/{left,right,under,close,clear,search,play_arrow,pause,replay,backward_five_seconds,forward_five_seconds,full_screen,minimize,playlist_play,quality_setting,subtitles_on,subtitles_off,subtitles_disable,dorv_ic,dorv_ic_gradient,recommendation,recommendation_gradient,tab_library,tab_library_gradient,my_page,my_page_gradient,clear2,check_on,check_off}.svg',
  { query: '?inline', import: 'default', eager: true },
)

/**
 * The icons of the hub's tabs, the app bar, the dialogs, the player and the editing of lists, by their
 * `imagePath`: they are part of the code, so that a page opened without a connection still shows its way
 * back.
 */
export const builtInIcons: ReadonlyMap<string, string> = new Map(
  Object.entries(files).map(([file, picture]) => [file.slice(file.indexOf('/images/')), picture]),
)
