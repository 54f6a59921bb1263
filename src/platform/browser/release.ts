const mark = 'dorv/left-release'

/**
 * A new release takes the files of the one before away. If there is one, it starts in the place of this
 * one; only once, or a server that still hands out the old page would send the app round in circles.
 */
export async function loadNewRelease(): Promise<void> {
  const response = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(10_000) })
  const newest = scriptsOf(new DOMParser().parseFromString(await response.text(), 'text/html'))
  const running = scriptsOf(document)
  if (!running || !newest || newest === running || sessionStorage.getItem(mark) === running) return
  sessionStorage.setItem(mark, running)
  location.reload()
}

const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('script[type=module][src]')]
    .map((script) => script.getAttribute('src'))
    .join()
