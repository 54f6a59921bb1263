import type { Release } from '../release'

const mark = 'dorv/left-release'

/** `layers` fetch the code of what the platform itself draws over the app. */
export function browserRelease(layers: readonly (() => Promise<unknown>)[]): Release {
  return {
    async keep(turn) {
      for (const fetchLayer of layers) {
        await turn()
        await fetchLayer().catch(() => {})
      }
      // Some private windows refuse it.
      await keepFiles(turn).catch(() => {})
    },
    startNewest,
    update,
  }
}

async function keepFiles(turn: () => Promise<void>) {
  if (!(await startWorker())) return
  const registration = await navigator.serviceWorker.ready
  do await turn()
  while (await keepMore(registration.active!))
}

/** A worker of an older release, or one that the browser has stopped, never answers. */
const PATIENCE_MS = 60_000

/** Tells whether files are still missing. */
function keepMore(worker: ServiceWorker): Promise<boolean> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = ({ data }) => resolve(data)
    setTimeout(() => resolve(false), PATIENCE_MS)
    worker.postMessage('keep', [port2])
  })
}

/** Missing on pages without https. */
export function startWorker(): Promise<ServiceWorkerRegistration> | undefined {
  // What it imports changes with each release, and the browser has to notice.
  return navigator.serviceWorker?.register('/worker.js', { updateViaCache: 'none' })
}

/** Only once, or a server that still hands out the old page would send the app round in circles. */
export async function startNewest(): Promise<void> {
  const newest = await askForNewest()
  const running = scriptsOf(document)
  if (!running || !newest || newest === running || sessionStorage.getItem(mark) === running) return
  sessionStorage.setItem(mark, running)
  await startAnew()
}

/** For a browser the server is the store. Without a newer release, the back end may take this one by now. */
async function update(): Promise<void> {
  if (await askForNewest()) await startAnew()
}

/** The scripts of the server's page; empty when another page answers, such as one about maintenance. */
async function askForNewest(): Promise<string> {
  // This replaces the browser's own copy, too, which a reload would open again where all files bear one date.
  const response = await fetch('/', { cache: 'reload', signal: AbortSignal.timeout(10_000) })
  return scriptsOf(new DOMParser().parseFromString(await response.text(), 'text/html'))
}

async function startAnew(): Promise<void> {
  // Pages that may keep nothing can't even ask.
  await forgetKeptPage().catch(() => {})
  location.reload()
  await new Promise(() => {})
}

/** The worker would open it again; without it, the next start gets the server's. */
async function forgetKeptPage() {
  if (!('caches' in globalThis)) return
  for (const name of await caches.keys()) await (await caches.open(name)).delete('/')
}

const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('script[type=module][src]')]
    .map((script) => script.getAttribute('src'))
    .join()
