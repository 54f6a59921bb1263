/*
 * Draws the sheet on which the viewer looks over an order, picks a way to pay and confirms or
 * declines. The promise settles once: with null when they decline, otherwise with whatever `pay`
 * gives or throws. From the moment of confirming, `isPaying` shuts every way out, so the caller
 * can't hear of a refusal while an order is on its way.
 */
import type { StoreOrder } from '../../store'
import { draw, drawClose, drawIcon, inPhoneLanguage, openVendorLayer } from '../vendorLayer'
import type { Checkout, PayBy } from './store'
import { texts } from './texts'

const bag = 'M6 8h12l1 12H5L6 8ZM9 10V7a3 3 0 0 1 6 0v3'

/** The store's own sheet. While it pays it can't be closed, and no second tap pays again. */
export const showCheckout: Checkout = (order, pay) =>
  new Promise((resolve, reject) => {
    const text = inPhoneLanguage(texts)
    const isPlan = order.product.category === 'subscription'
    // A plan can't wait for its money while it takes the place of another.
    const ways: PayBy[] = order.replaces ? ['card', 'emptyCard'] : ['card', 'cash', 'emptyCard']

    const close = drawClose(text.decline)
    const confirm = draw('button', 'confirm', isPlan ? text.subscribe : text.buy)
    const choices = draw('fieldset', 'ways', draw('legend', '', text.payBy))
    // The first way is checked from the start, the card in both lists, so the form has a way to
    // send even if nobody touches the choices.
    choices.append(...ways.map((way, index) => choice(way, text.ways[way], index === 0)))

    const sheet = draw(
      'form',
      'sheet',
      draw('header', '', drawIcon(bag), draw('b', '', text.store), close),
      draw(
        'div',
        'order',
        draw('h1', '', order.product.name),
        draw('p', 'app', 'DORV'),
        ...priceLines(order),
      ),
      choices,
      confirm,
      draw('p', 'note', text.simulation),
    )
    let isPaying = false
    // `decline` uses `layer`, which has no value until this call returns, so it may only be called
    // after that.
    const layer = openVendorLayer(text.store, style, [sheet], decline)

    // Null is what `buy` in the store turns into its `cancelled` error. During a payment this does
    // nothing, and the outcome of `pay` settles the promise instead.
    function decline() {
      if (isPaying) return
      layer.close()
      resolve(null)
    }
    close.onclick = decline
    // Clicks inside the sheet bubble up to here as well, but with an inner element as their
    // target. Only one beside the sheet has the dialog itself.
    layer.dialog.onclick = ({ target }) => {
      if (target === layer.dialog) decline()
    }
    // The button and the Enter key both arrive here. Without `preventDefault` the browser would
    // send the form itself and load a page in place of the app.
    sheet.onsubmit = (event) => {
      event.preventDefault()
      if (isPaying) return
      // Has to be set before `pay` is called: each call draws a new transaction id, so a second
      // one would be another order and not a repeat of the first.
      isPaying = true
      const way = new FormData(sheet).get('way') as PayBy
      // The class dims the close button and the ways and keeps fingers off them. Keys still reach
      // them, hence the checks of `isPaying`; a way changed now has no effect, since it has been
      // read.
      sheet.classList.add('paying')
      confirm.textContent = text.paying
      // The layer closes after success and failure alike, and before the caller hears of either.
      pay(way)
        .finally(() => layer.close())
        .then(resolve, reject)
    }
    // Comes after the layer is opened, since an element outside the page can't take the focus.
    confirm.focus()
  })

/**
 * The shared name `way` makes the inputs one group, of which one is checked, and is the key under
 * which `onsubmit` reads the choice. As the label encloses its input, a tap on the words counts,
 * too.
 */
function choice(way: PayBy, [name, note]: readonly [string, string], isChecked: boolean) {
  const input = draw('input', '')
  Object.assign(input, { type: 'radio', name: 'way', value: way, checked: isChecked })
  return draw('label', '', input, draw('span', '', name, draw('small', '', note)))
}

/**
 * Gives one line for a product without a period and two for a plan. With a free or introductory
 * phase, its price stands large and the regular one moves to the line below; a free phase goes
 * before an introductory one.
 */
function priceLines({ product, option }: StoreOrder) {
  const text = inPhoneLanguage(texts)
  const period = product.period === 'P1W' ? text.week : product.period && text.month
  const first = option?.freePhase ?? option?.introPhase
  if (!period) return [draw('p', 'price', product.priceText)]
  const regular = `${product.priceText}${period.each}`
  if (!first) return [draw('p', 'price', regular), draw('p', 'terms', text.untilCancelled)]
  return [
    draw('p', 'price', first.priceText, draw('small', '', period.first)),
    draw('p', 'terms', text.afterwards(regular)),
  ]
}

/**
 * The class names have to match those given to `draw` above. In landscape the order spans three
 * rows because the ways, the button and the note stand beside it, so another child of the form
 * needs another row. The side padding is 20px from a width of 320px on and shrinks below that: at
 * 240px it is 15px.
 */
const style = `
dialog { background: rgb(10 11 18 / 62%); color: #23262e; animation: appear 0.16s ease-out; }
.sheet {
  position: absolute; inset: auto 0 0; max-height: 100%; overflow-y: auto; overscroll-behavior: contain;
  padding: 12px min(20px, 6.25vw) max(20px, env(safe-area-inset-bottom)); border-radius: 24px 24px 0 0;
  background: #fbfaf6; animation: rise 0.26s cubic-bezier(0.2, 0.9, 0.3, 1);
}
header { display: flex; align-items: center; gap: 8px; color: #1f4bd8; }
header svg { width: 22px; height: 22px; }
.close { display: grid; place-items: center; width: 48px; height: 48px; margin: 0 -14px 0 auto; color: #5c6270; }
h1 { margin-top: 4px; font-size: 1.1875rem; line-height: 1.35; }
.app { color: #5c6270; font-size: 0.8125rem; }
.price {
  display: flex; flex-wrap: wrap; gap: 0 8px; align-items: baseline; margin-top: 12px;
  font-size: 1.75rem; font-weight: 700; line-height: 1.2; font-variant-numeric: tabular-nums;
}
.price small { color: #5c6270; font-size: 0.875rem; font-weight: 400; }
.terms { color: #5c6270; font-size: 0.8125rem; }
.ways { margin-top: 16px; border: 1px solid #dcd8cc; border-radius: 14px; overflow: hidden; }
.ways legend { position: absolute; clip-path: inset(50%); }
label { display: flex; align-items: center; gap: 12px; min-height: 52px; padding: 6px 14px; cursor: pointer; }
label + label { border-top: 1px solid #ece9df; }
label:has(:checked) { background: #eef2ff; }
label small { display: block; color: #5c6270; font-size: 0.75rem; }
input { flex: none; width: 20px; height: 20px; accent-color: #1f4bd8; }
.confirm {
  width: 100%; min-height: 52px; margin-top: 16px; padding: 8px 16px; border-radius: 14px;
  background: #1f4bd8; color: #fff; font-weight: 700; font-size: 1rem;
  /* In view beside the price on an enlarged page, with nothing to be seen below it */
  position: sticky; bottom: -8px; box-shadow: 0 12px #fbfaf6;
}
.confirm:active { background: #183bad; }
.confirm:focus-visible { outline-color: #1f4bd8; }
.note { margin-top: 12px; color: #5c6270; font-size: 0.75rem; text-align: center; }
.paying .close, .paying .ways { opacity: 0.35; pointer-events: none; }
.paying .confirm { background: #6d88de; cursor: default; animation: pulse 0.9s ease-in-out infinite alternate; }
@keyframes appear { from { opacity: 0; } }
@keyframes rise { from { transform: translateY(60%); } }
@keyframes pulse { to { opacity: 0.7; } }
@media (prefers-reduced-motion: reduce) { *, dialog { animation: none !important; } }
@media (max-height: 520px) and (orientation: landscape) {
  .sheet { display: grid; grid-template-columns: 2fr 3fr; gap: 0 24px; max-width: 680px; margin: auto; }
  header { grid-column: span 2; }
  .order { grid-row: span 3; }
  .ways { margin-top: 4px; }
}
`
