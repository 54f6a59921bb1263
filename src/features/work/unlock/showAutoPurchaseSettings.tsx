/*
 * Opens the settings of a season's automatic purchase and returns the handle of the layer. Label,
 * close button and content are the same in both forms; only the size and the backdrop differ.
 */
import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import type { OverlayHandle } from '../../../navigation/stack'
import { showBottomSheet } from '../../../ui/layers/showBottomSheet'
import { showSidePanel } from '../../../ui/layers/showSidePanel'
import { AutoPurchaseSettings } from './AutoPurchaseSettings'

/** In a panel at the side of a landscape player, else in a sheet. */
export function showAutoPurchaseSettings(
  app: App,
  seasonId: string,
  { isLandscape = false }: { isLandscape?: boolean } = {},
): OverlayHandle<void> {
  const common = {
    label: textsOf(app.store).auto_purchase.setting,
    closeButton: true,
    content: () => <AutoPurchaseSettings seasonId={seasonId} />,
  }
  if (isLandscape)
    return showSidePanel(app, { ...common, width: 391, barrierColour: 'rgb(0 0 0 / 50%)' })
  // Opens at 0.5 and can be pulled up to 1, unlike the unlock sheet, whose first and highest
  // heights are equal.
  return showBottomSheet(app, { ...common, heights: { first: 0.5, lowest: 0.25, highest: 1 } })
}
