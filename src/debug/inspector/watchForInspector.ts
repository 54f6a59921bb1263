import type { App } from '../../core/app'
import { topPage } from '../../navigation/stack'
import { openTool } from '../kit/openTool'
import { NetworkInspectorPage } from './NetworkInspectorPage'
import { createTapCounter } from './tapCounter'

const controls =
  'a, button, input, label, select, summary, textarea, [role=link], [role=slider], [role=spinbutton]'

/** Four taps in a row beside all controls, or a shake of the phone, open the inspector. */
export function watchForInspector(app: App): void {
  function openInspector() {
    const args = topPage(app)?.location.args as { view?: unknown } | undefined
    if (args?.view !== NetworkInspectorPage) openTool(app, 'inspector', NetworkInspectorPage)
  }
  const taps = createTapCounter(app.clock, openInspector)
  document.addEventListener('click', ({ target }) => {
    if (!(target instanceof Element)) return
    if (isTaken(target)) taps.forget()
    else taps.tap()
  })
  app.platform.device.onShake(openInspector)
}

/** Whether the tap is for a control, or closes a dialog by falling beside it. */
function isTaken(target: Element): boolean {
  // A disabled control leaves its taps to what holds it.
  if (target.closest(controls) || target.querySelector(':scope > :disabled')) return true
  const dialog = document.querySelector('[role=dialog], [role=alertdialog]')
  return dialog !== null && !dialog.contains(target)
}
