/*
 * Lists the app's ad requests on a layer of its own. The rows are built once from the array that
 * the caller keeps, so an outcome that arrives while the layer is open shows only after it is
 * opened again. The close button and the callback given to the layer both do no more than close
 * it.
 */
import { draw, drawClose, openVendorLayer } from '../vendorLayer'

export interface AdRequest {
  readonly at: Date
  readonly unitId: string
  /** What became of it; undefined while it is under way. */
  outcome?: string
}

/** Which ads the app has asked for since its start, the latest first. */
export function openAdInspector(requests: readonly AdRequest[]): void {
  // `toReversed` copies: the caller goes on adding to its array in order of time.
  const rows = requests.toReversed().map(({ at, unitId, outcome = 'Loading' }) => {
    // `browserRewardedAds` writes 'Error 2: …' for a failure and 'Filled' for a success; the
    // colour hangs on that first word.
    const state = draw('span', outcome.startsWith('Error') ? 'failed' : '', outcome)
    return draw('li', '', draw('b', '', unitId), state, draw('time', '', at.toLocaleTimeString()))
  })
  const close = drawClose('Close')
  const list = rows.length
    ? draw('ul', '', ...rows)
    : draw('p', '', 'No ad was requested since the start of the app.')
  const layer = openVendorLayer(
    'Ad Inspector',
    style,
    [draw('header', '', draw('h1', '', 'Ad Inspector'), close), list],
    () => layer.close(),
  )
  close.onclick = () => layer.close()
}

const style = `
dialog { overflow-y: auto; background: #fff; color: #23262e; }
header {
  position: sticky; top: 0; display: flex; align-items: center; justify-content: space-between;
  padding: max(8px, env(safe-area-inset-top)) 8px 8px 20px; background: #1a56c4; color: #fff;
}
h1 { font-size: 1.125rem; }
header button { display: grid; place-items: center; width: 48px; height: 48px; }
svg { width: 24px; }
ul { list-style: none; }
li {
  display: grid; grid-template-columns: 1fr auto; gap: 2px 12px; padding: 14px 20px;
  border-bottom: 1px solid #e3e6ec; overflow-wrap: anywhere;
}
span { color: #1c7c3c; font-size: 0.875rem; grid-row: 2; grid-column: 1 / -1; }
.failed { color: #c02626; }
time { color: #5d6472; font-size: 0.8125rem; }
p { padding: 40px 24px; color: #5d6472; text-align: center; }
`
