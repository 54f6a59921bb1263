// Keeps the files of the app on the phone, from which it starts whatever the connection does, and takes the
// taps on its notifications. Calls of the back end, films and the service's web pages pass it by.
//
// Each release brings a worker of its own, which takes over once the phone keeps all its files. Until then, the
// release before opens.

importScripts('/keptFiles.js')

/** None while developing. */
const files = Object.keys(keptFiles)

/** Where a developer works, each change shows at once. */
const isAtWork = ['localhost', '127.0.0.1'].includes(location.hostname)
/** What a build has made carries its content in its name. */
const isBuilt = (path) => path.startsWith('/assets/')

/** Kept last: the first opens at once, the second where the first was given up and no server answers. */
const page = '/'
const spare = '/spare'
/** What `deepLinkDestination.ts` reads, and what viewers share. Other addresses, such as /admin, are the server's. */
const links = 'workdetail|ranking|event-page|daily_bonus|free-promo|coin_sale|subscriptions|share'
const isLink = (path) => new RegExp(`^/(${links})/?$`).test(path)

/** Some servers name headers on which their answers depend. Those of the app's files never do. */
const keptIn = (cacheName, file) => caches.match(file, { cacheName, ignoreVary: true })

/** The first screen goes before. */
const CALM_MS = 3_000
/** For so long it keeps files before it lets others have their turn. */
const PIECE_MS = 300
const AT_A_TIME = 8
const sleep = (ms) => new Promise((resolve) => setTimeout(resolve, ms))

self.addEventListener('install', (event) => {
  // Open pages lose nothing: what they need is still kept.
  self.skipWaiting()
  // Some browsers need not even wake the worker for what passes it by.
  const calls = ['/api/*', '/identity/*', '/media/*'].map((urlPattern) => ({ urlPattern }))
  event.addRoutes?.({ condition: { or: calls }, source: 'network' })
  // Without a release before, reminders need not wait for this one.
  if (self.registration.active) event.waitUntil(sleep(CALM_MS).then(keepAll))
})

/** The app asks for each piece when its viewer waits for nothing, and hears whether there is more. */
self.addEventListener('message', (event) => {
  const tell = (hasMore) => event.ports[0]?.postMessage(hasMore)
  const piece = keepPiece()
  event.waitUntil(piece)
  piece.then(tell, () => tell(false))
})

async function keepAll() {
  // Where there is no room, the first piece makes some.
  await takeAlong().catch(() => {})
  // Somebody may be watching: the line is theirs most of the time.
  for (let start = performance.now(); await keepPiece(); start = performance.now())
    await sleep(6 * (performance.now() - start))
}

/** Most files are as they were in the release before. */
async function takeAlong() {
  for (const file of await findMissing()) {
    const old = await keptIn(undefined, file)
    if (old && (await isWhole(file, old))) await keep(file, old)
  }
}

/** Goes on where the last one ended; gives whether files are still missing. */
async function keepPiece() {
  if (files.length === 0 || (await keptIn(releaseName, page))) return false
  const missing = await findMissing()
  const end = performance.now() + PIECE_MS
  async function keepSome() {
    while (missing.length > 0 && performance.now() < end) {
      const file = missing.shift()
      await keep(file, await fetchFile(file))
    }
  }
  try {
    await Promise.all(Array.from({ length: AT_A_TIME }, keepSome))
    if (missing.length > 0) return true
    const newest = await fetchPage()
    await keep(spare, newest.clone())
    await keep(page, newest)
    return false
  } catch (error) {
    const others = (await caches.keys()).filter((name) => name !== releaseName)
    if (error.name !== 'QuotaExceededError' || others.length === 0) throw error
    // A full phone has room for one release only: that is to be the new one, if the server has all of it.
    await Promise.all([fetchPage(), ...(await findMissing()).map(fetchFile)])
    for (const name of others) await caches.delete(name)
    return true
  }
}

async function findMissing() {
  const kept = await (await caches.open(releaseName)).keys()
  const paths = new Set(kept.map(({ url }) => new URL(url).pathname))
  return files.filter((file) => !paths.has(file))
}

/**
 * Some servers answer with a page where a file is missing, or with the beginning of one that is being copied
 * there. The browser's own cache would give that again.
 */
async function fetchFile(file) {
  let answer
  for (const cache of ['no-cache', 'reload']) {
    answer = await fetch(file, { cache, priority: 'low' })
    if (answer.ok && (await isWhole(file, answer))) return answer
  }
  // Some content networks make pictures smaller.
  if (answer.ok && answer.headers.get('Content-Type')?.startsWith('image/')) return answer
  throw new Error(`There is no whole ${file}`)
}

/** Compares the file with what `scripts/keptFiles.ts` says of it. */
async function isWhole(file, answer) {
  // A compressed file may break off.
  const content = await answer.clone().arrayBuffer().catch(() => new ArrayBuffer())
  if (isBuilt(file)) return content.byteLength === keptFiles[file]
  const hash = await crypto.subtle.digest('SHA-256', content)
  return btoa(String.fromCharCode(...new Uint8Array(hash, 0, 6))) === keptFiles[file]
}

/** The page of this release: no other, none about maintenance and none that breaks off. */
async function fetchPage() {
  // A page that came by a redirect would not open.
  const newest = await fetch(page, { cache: 'reload', redirect: 'error' })
  const html = newest.ok ? await newest.clone().text() : ''
  const named = html.match(/(?<=["']\/?)assets\/[\w.-]+/g) ?? []
  if (html.includes('</html>') && named.length > 0 && named.every((file) => `/${file}` in keptFiles))
    return newest
  throw new Error('There is no page of this release')
}

self.addEventListener('activate', (event) => event.waitUntil(takeOver()))

async function takeOver() {
  for (const name of await caches.keys()) {
    if (name === releaseName) continue
    const other = await caches.open(name)
    // Should it come back, it is looked through anew.
    await other.delete(page)
    // Open pages may be of the release before, which alone still has this.
    const wasLast = await other.delete(spare)
    if (!wasLast || files.length === 0) await caches.delete(name)
  }
  await self.clients.claim()
}

self.addEventListener('fetch', (event) => {
  const { method, url, mode, destination } = event.request
  const { origin, pathname } = new URL(url)
  if (origin !== location.origin || method !== 'GET') return
  if (pathname === page || isLink(pathname)) {
    // A frame never holds the app, and the app itself asks for the newest page.
    if (mode !== 'navigate' || destination !== 'document') return
    event.respondWith(openPage(event.request))
    event.waitUntil(sleep(CALM_MS).then(lookForNewest))
  } else if (isBuilt(pathname) || pathname in keptFiles) event.respondWith(openFile(event))
})

async function openPage(request) {
  const kept = isAtWork ? undefined : await keptIn(releaseName, page)
  if (kept) return kept
  // Not `request` itself: where all files bear one date, browsers answer that with their old copy.
  return fetch(request.url, { cache: 'reload', redirect: 'manual' }).catch(
    async (error) => (await keptIn(releaseName, spare)) ?? Promise.reject(error),
  )
}

/** Does what the browser's own look for a new worker leaves out. */
async function lookForNewest() {
  const kept = await keptIn(releaseName, spare)
  const newest = await fetch(page, { cache: 'reload', redirect: 'manual' })
  // The service has moved: the next start follows it.
  if (newest.type === 'opaqueredirect') return (await caches.open(releaseName)).delete(page)
  if ((await newest.text()) === (await kept?.text())) return
  // Where all files bear one date, the browser would take these for unchanged.
  for (const script of ['/worker.js', '/keptFiles.js']) await fetch(script, { cache: 'reload' })
  await self.registration.update()
}

async function openFile(event) {
  const { request } = event
  // Open pages may be of the release before.
  const kept = (await keptIn(releaseName, request)) ?? (await keptIn(undefined, request))
  if (kept && (isBuilt(new URL(request.url).pathname) || !isAtWork)) return kept
  const file = await fetch(request).catch((error) => kept ?? Promise.reject(error))
  // Letters that only some phones lack.
  if (request.destination === 'font' && file.ok) event.waitUntil(keep(request, file.clone()))
  return file
}

async function keep(request, file) {
  await (await caches.open(releaseName)).put(request, file)
}

self.addEventListener('notificationclick', (event) => {
  event.notification.close()
  event.waitUntil(showApp(event.notification.data))
})

async function showApp(payload) {
  const pages = await self.clients.matchAll({ type: 'window', includeUncontrolled: true })
  // Frames and further windows hold other pages of the service. An app that a link has opened can't be told
  // from those: it gets a second window.
  const app = pages.find(
    ({ frameType, url }) => frameType === 'top-level' && new URL(url).pathname === page,
  )
  if (!app) return self.clients.openWindow(`/#${new URLSearchParams({ notification: payload })}`)
  app.postMessage({ notification: payload })
  return app.focus()
}
