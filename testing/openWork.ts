import type { App } from '../src/core/app'
import { workPage, type WorkPage } from '../src/features/work/page/workPage'
import { workDetailLocation, type WorkDetailArguments } from '../src/navigation/routes'
import { push, topPage } from '../src/navigation/stack'
import type { Page } from '../src/navigation/usePage'

/**
 * Opens a work and plays it as its page does, without drawing anything. `pop(app)` closes it, after
 * `playback.leave()`.
 */
export function openWork(app: App, work: WorkDetailArguments): WorkPage {
  void push(app, workDetailLocation(work))
  const { id, location, result: closed } = topPage(app)!
  const opened = workPage.of(app, { id, location, closed } as unknown as Page)
  opened.playback.enter()
  return opened
}
