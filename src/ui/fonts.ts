/**
 * Loads the font of the coin amounts, and the Japanese letters where the system has none, when the
 * browser finds the time.
 */
export async function loadFonts(): Promise<void> {
  await new Promise((resolve) => {
    const whenIdle = window.requestIdleCallback ?? setTimeout
    whenIdle(resolve)
  })
  await add(import('@fontsource/barlow-condensed/latin-600-italic.css?inline'))
  // Japanese letters come in a hundred pieces, and each one that arrives lays out the whole page again.
  if (!systemHasJapaneseLetters())
    await add(import('@fontsource-variable/noto-sans-jp/wght.css?inline'))
  // Else the first amounts would change their look before the viewer's eyes.
  await document.fonts.load('italic 600 1em "Barlow Condensed"').catch(() => {})
}

/** As text: while a style sheet is on its way, WebKit shows nothing that is new on the page. */
async function add(styles: Promise<{ default: string }>) {
  const element = document.createElement('style')
  element.textContent = (await styles).default
  document.head.append(element)
}

/** Without them each one is drawn as the same empty box. */
function systemHasJapaneseLetters(): boolean {
  const context = document.createElement('canvas').getContext('2d')!
  const [first, second] = ['語', '話'].map((letter) => {
    context.clearRect(0, 0, 16, 16)
    context.font = '16px sans-serif'
    context.fillText(letter, 0, 14)
    return context.getImageData(0, 0, 16, 16).data.join()
  })
  return first !== second
}
