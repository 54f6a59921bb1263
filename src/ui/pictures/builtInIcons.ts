const icons = new Map<string, string>()

/**
 * Icons by their `imagePath`. They are part of the code, so that a page opened without a connection still
 * shows its way back.
 */
export const builtInIcons: ReadonlyMap<string, string> = icons

export function buildIn(files: Readonly<Record<string, string>>): void {
  for (const [file, picture] of Object.entries(files))
    icons.set(file.slice(file.indexOf('/images/')), picture)
}

buildIn(
  import.meta.glob<string>(
    '../../../assets/images/{right,search,play_arrow,dorv_ic,dorv_ic_gradient,recommendation,recommendation_gradient,tab_library,tab_library_gradient,my_page,my_page_gradient}.svg',
    { query: '?inline', import: 'default', eager: true },
  ),
)
