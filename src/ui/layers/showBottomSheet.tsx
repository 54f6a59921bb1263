import type { ReactNode } from 'react'

import type { App } from '../../core/app'
import { openOverlay, type OverlayHandle } from '../../navigation/stack'
import { lazyView } from '../lazyView'
import type { BottomSheetProps } from './BottomSheet'

/** For a sheet whose lock changes while it is open: render it in an overlay of your own. */
export const BottomSheet = lazyView(async () => (await import('./BottomSheet')).BottomSheet)

/**
 * Opens a sheet from the lower edge:
 *
 *     const sheet = showBottomSheet<number>(app, {
 *       label: texts.birth_year,
 *       content: (sheet) => <YearList onChosen={(year) => sheet.close(year)} />,
 *     })
 *     const year = await sheet.result
 */
export function showBottomSheet<T = void>(
  app: App,
  {
    content,
    ...sheet
  }: Omit<BottomSheetProps, 'children'> & { content: (sheet: OverlayHandle<T>) => ReactNode },
): OverlayHandle<T> {
  return openOverlay<T>(app, {
    name: 'sheet',
    render: (handle) => <BottomSheet {...sheet}>{content(handle)}</BottomSheet>,
  })
}
