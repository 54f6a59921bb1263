import { takeBack } from '../coveringLayers'
import { dropQuickPresses } from './quickPresses'

export interface VendorLayer {
  readonly dialog: HTMLDialogElement
  close(): void
}

/**
 * Opens what a vendor draws over the app, such as the store's sheet: above everything, modal, and out
 * of reach of the app's styles and gestures. Back and Escape call `onCancel`; the layer stays until it
 * is closed.
 */
export function openVendorLayer(
  label: string,
  style: string,
  content: readonly Node[],
  onCancel: () => void,
): VendorLayer {
  const host = document.createElement('div')
  const dialog = document.createElement('dialog')
  dialog.ariaLabel = label
  dialog.append(...content)
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault()
    onCancel()
  })
  const giveBackUp = takeBack(onCancel)
  // A sheet of the app that is open below would take them for a touch outside, and close.
  for (const type of ['pointerdown', 'mousedown', 'touchstart', 'click', 'keydown', 'focusin'])
    host.addEventListener(type, (event) => event.stopPropagation())

  const takePresses = dropQuickPresses(host, dialog)
  const root = host.attachShadow({ mode: 'open' })
  const styles = document.createElement('style')
  styles.textContent = frameStyle + style
  root.append(styles, dialog)
  document.body.append(host)
  dialog.showModal()
  return {
    dialog,
    close() {
      giveBackUp()
      takePresses()
      // Gives the focus back.
      dialog.close()
      host.remove()
    },
  }
}

/** Where the app stands in a phone-sized frame, so does the layer. */
const frameStyle = `
:host { all: initial; }
*, ::before, ::after { box-sizing: border-box; margin: 0; padding: 0; }
dialog {
  position: fixed; inset: 0; margin: auto; border: 0; overflow: clip; outline: none;
  width: 100%; height: 100%; max-width: none; max-height: none;
  color-scheme: light;
  font: 0.9375rem/1.5 system-ui, 'Noto Sans JP', 'Noto Sans CJK JP', 'Noto Sans JP Variable', sans-serif;
}
dialog::backdrop { background: none; }
dialog:lang(ko) { word-break: keep-all; }
button { border: 0; background: none; color: inherit; font: inherit; cursor: pointer; touch-action: manipulation; }
:focus-visible { outline: 2px solid currentColor; outline-offset: 2px; }
@media (min-width: 600px) and (min-height: 600px) { dialog { width: 412px; height: min(100dvh, 892px); } }
@media (min-width: 600px) and (min-height: 940px) { dialog { border-radius: 32px; } }
`

/** An element with a class and what stands in it: `draw('p', 'note', text)`. */
export function draw<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className: string,
  ...content: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag)
  element.className = className
  element.append(...content)
  return element
}

/** The drawing of an icon: 24 × 24, as lines. */
export function drawIcon(path: string): SVGSVGElement {
  const icon = document.createElementNS('http://www.w3.org/2000/svg', 'svg')
  icon.setAttribute('viewBox', '0 0 24 24')
  icon.setAttribute('aria-hidden', 'true')
  icon.innerHTML = `<path d="${path}" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`
  return icon
}

/** The cross by which a viewer leaves a layer. */
export function drawClose(label: string): HTMLButtonElement {
  const button = draw('button', 'close', drawIcon('M6 6l12 12M18 6 6 18'))
  button.type = 'button'
  button.ariaLabel = label
  return button
}

/** One of four texts, by the phone's language and not the app's. */
export function inPhoneLanguage<T>(texts: { ja: T; en: T; ko: T; zh: T }): T {
  const language = navigator.language.slice(0, 2)
  return language in texts ? texts[language as keyof typeof texts] : texts.en
}
