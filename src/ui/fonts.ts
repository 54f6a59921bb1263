/**
 * Loads the font of the coin amounts, and the Japanese letters where the system has none, when the
 * browser finds the time.
 */
export async function loadFonts(): Promise<void> {
  await new Promise((resolve) => {
    const whenIdle = window.requestIdleCallback ?? setTimeout
    whenIdle(resolve)
  })
  await Promise.all([
    import('@fontsource/barlow-condensed/latin-600-italic.css'),
    // They come in a hundred pieces, and each one that arrives lays out the whole page again.
    systemHasJapaneseLetters() || import('@fontsource-variable/noto-sans-jp/wght.css'),
  ])
}

function systemHasJapaneseLetters(): boolean {
  return /Android|iPhone|iPad|Macintosh|Windows/.test(navigator.userAgent)
}
