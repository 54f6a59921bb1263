/*
 * Follows the uppermost entry of the stack and writes a line to the crash reports when another
 * takes its place.
 */
import { perApp, type App } from '../core/app'
import { detach } from '../core/detach'
import { stackAtom } from './stack'

/** Notes every opened and closed page for the crash reports. */
export const startNavigationLog: (app: App) => void = perApp((app) => {
  const { store, platform } = app
  let uppermost = store.get(stackAtom).at(-1)
  return store.sub(stackAtom, () => {
    const top = uppermost
    const next = store.get(stackAtom).at(-1)
    uppermost = next
    if (next?.id === top?.id) return
    // Newer entries are taken to have higher ids: from 3 to 5 is a PUSH, from 5 to 3 or to an
    // empty stack a POP.
    const isPush = next !== undefined && next.id > (top?.id ?? 0)
    const [from, to] = [top?.name ?? 'none', next?.name ?? 'none']
    const line = `${isPush ? 'PUSH' : 'POP'}: ${from} -> ${to}`
    detach(app, 'Noting a page', () => platform.crashReports.log(line))
  })
})
