import type { ReactNode } from 'react'

import type { App } from '../../core/app'
import { openOverlay, type OverlayHandle } from '../../navigation/stack'
import { lazyView } from '../lazyView'
import type { SidePanelProps } from './SidePanel'

/** For a panel whose lock changes while it is open: render it in an overlay of your own. */
export const SidePanel = lazyView(async () => (await import('./SidePanel')).SidePanel)

/** Opens a panel at the right edge of a landscape screen; used like `showBottomSheet`. */
export function showSidePanel<T = void>(
  app: App,
  {
    content,
    ...panel
  }: Omit<SidePanelProps, 'children'> & { content: (panel: OverlayHandle<T>) => ReactNode },
): OverlayHandle<T> {
  return openOverlay<T>(app, {
    name: 'panel',
    render: (handle) => <SidePanel {...panel}>{content(handle)}</SidePanel>,
  })
}
