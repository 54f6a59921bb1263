/** Loads the Japanese letters and the font of the coin amounts, when the browser finds the time. */
export async function loadFonts(): Promise<void> {
  await new Promise((resolve) => {
    const whenIdle = window.requestIdleCallback ?? setTimeout
    whenIdle(resolve)
  })
  await Promise.all([
    import('@fontsource-variable/noto-sans-jp/wght.css'),
    import('@fontsource/barlow-condensed/latin-600-italic.css'),
  ])
}
