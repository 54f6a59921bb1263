// Keeps the files of the app on the phone, from which it starts whatever the connection does, and takes the
// taps on its notifications. Calls of the back end, films and the service's web pages pass it by.

importScripts('/keptFiles.js')

/** None while developing. */
const files = Object.keys(keptFiles)

/** Where a developer works, each change shows at once. */
const isAtWork = ['localhost', '127.0.0.1'].includes(location.hostname)
/** What a build has made carries its content in its name. */
const isBuilt = (path) => path.startsWith('/assets/')

/** The first is there while it is the newest, and opens at once; the second opens when no server answers. */
const page = '/'
const spare = '/spare'
/** What `deepLinkDestination.ts` reads, and what viewers share. Other addresses, such as /admin, are the server's. */
const links = 'workdetail|ranking|event-page|daily_bonus|free-promo|coin_sale|subscriptions|share'
const isLink = (path) => new RegExp(`^/(${links})/?$`).test(path)

const keptIn = (cacheName, file) => caches.match(file, { cacheName })

/** The first screen goes before. */
const CALM_MS = 5_000
/** For so long it fetches files before it lets others have their turn. */
const PIECE_MS = 300
const PATIENCE_MS = isAtWork ? 60_000 : 3_000
const sleep = (ms) => new Promise((resolve) => setTimeout(resolve, ms))

self.addEventListener('install', (event) => {
  // Open pages lose nothing: what they need is still kept.
  self.skipWaiting()
  // Some browsers need not even wake the worker for what passes it by.
  const calls = ['/api/*', '/identity/*', '/media/*'].map((urlPattern) => ({ urlPattern }))
  event.addRoutes?.({ condition: { or: calls }, source: 'network' })
  // Until this release is complete, the one before opens. Without one, reminders need not wait.
  if (self.registration.active) event.waitUntil(sleep(CALM_MS).then(keepAll))
})

/** The app asks for each piece when its viewer waits for nothing, and hears whether there is more. */
self.addEventListener('message', (event) => {
  const tell = (hasMore) => event.ports[0]?.postMessage(hasMore)
  const piece = keepPiece()
  event.waitUntil(piece)
  piece.then(tell, () => tell(false))
})

/** Somebody may be watching: the line is theirs half of the time. */
async function keepAll() {
  while (await keepPiece()) await sleep(PIECE_MS)
}

/** Goes on where the last one ended; gives whether files are still missing. */
async function keepPiece() {
  if (files.length === 0 || (await keptIn(releaseName, spare))) return false
  const release = await caches.open(releaseName)
  try {
    const kept = new Set((await release.keys()).map(({ url }) => new URL(url).pathname))
    const end = performance.now() + PIECE_MS
    for (const file of files) {
      if (kept.has(file)) continue
      if (performance.now() > end) return true
      await release.put(file, await fetchFile(file))
    }
    const newest = await fetchPage()
    const named = await filesIn(newest)
    if (named.length === 0 || !named.every((file) => file in keptFiles))
      throw new Error('There is no page of this release')
    await release.put(spare, newest.clone())
    await release.put(page, newest)
    return false
  } catch (error) {
    // A full phone may have room for one release only, and that is to be the new one.
    if (error.name === 'QuotaExceededError' && (await isWhole(await fetchPage())))
      for (const name of await caches.keys()) await caches.delete(name)
    throw error
  }
}

/**
 * Some servers answer with a page where a file is missing, or with the beginning of one that is being copied
 * there. The browser's own cache would give that again.
 */
async function fetchFile(path, lengths = keptFiles) {
  for (const cache of ['no-cache', 'reload']) {
    const file = await fetch(path, { cache })
    if (file.ok && (await lengthOf(file.clone())) === lengths[path]) return file
  }
  throw new Error(`There is no whole ${path}`)
}

/** In bytes; undefined when a compressed one breaks off. */
const lengthOf = (file) =>
  file.blob().then(
    ({ size }) => size,
    () => undefined,
  )

/** As the server has it now. */
const fetchPage = () => fetch(page, { cache: 'no-cache', redirect: 'manual' })

/** Those that the app's page names. None in others, such as one about maintenance or one that breaks off. */
async function filesIn(answer) {
  const html = answer.ok ? await answer.clone().text() : ''
  const named = html.includes('</html>') ? html.match(/(?<=["']\/?)assets\/[\w.-]+/g) : undefined
  return (named ?? []).map((file) => `/${file}`)
}

/** Whether the server has all code of its release, and none of it cut. */
async function isWhole(newest) {
  const named = await filesIn(newest)
  if (named.length === 0) return false
  const lengths = await fetchLengths()
  try {
    // One at a time: somebody may be watching.
    for (const file of new Set([...named, ...Object.keys(lengths).filter(isBuilt)]))
      await fetchFile(file, lengths)
    return true
  } catch {
    // A lost connection or a log-in page tells nothing of the release. Then this fails, too.
    await fetchLengths()
    return false
  }
}

/** Those of the release that the server has now. */
async function fetchLengths() {
  const list = await (await fetch('/keptFiles.js', { cache: 'no-cache' })).text()
  return JSON.parse(list.slice(list.indexOf('{')))
}

self.addEventListener('activate', (event) => event.waitUntil(takeOver()))

async function takeOver() {
  for (const name of await caches.keys()) {
    if (name === releaseName) continue
    // Open pages may be of the release before, which alone still has its page.
    const wasLast = await (await caches.open(name)).delete(spare)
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
    if (mode === 'navigate' && destination === 'document') event.respondWith(openPage(event))
  } else if (isBuilt(pathname) || pathname in keptFiles) event.respondWith(openFile(event))
})

async function openPage(event) {
  const newest = isAtWork ? undefined : await keptIn(releaseName, page)
  const kept = newest ?? (await keptIn(releaseName, spare))
  if (!kept) return fetch(event.request)
  event.waitUntil(checkPage())
  if (newest) return newest

  const answer = fetch(event.request).then((response) => {
    // Other refusals are for the viewer, such as a question for the password.
    if (response.status >= 404) throw new Error('The server has no app')
    return response
  })
  return Promise.race([answer, sleep(PATIENCE_MS).then(() => kept)]).catch(() => kept)
}

/**
 * The browser brings each new release by itself. Where it fails to, be it for want of space, the next start
 * asks the server: nobody stays with an old release, unless the new one lacks files, or at an address that
 * the service has left.
 */
async function checkPage() {
  await sleep(CALM_MS)
  const newest = await fetchPage()
  const hasMoved = newest.type === 'opaqueredirect'
  const release = await caches.open(releaseName)
  const kept = await release.match(spare)
  if (!kept || (!hasMoved && (await filesIn(newest)).length === 0)) return
  const isOther = (await newest.clone().text()) !== (await kept.clone().text())
  if (hasMoved || (isOther && (await isWhole(newest)))) await release.delete(page)
  else if (!(await release.match(page))) await release.put(page, kept)
}

async function openFile(event) {
  const { request } = event
  // Open pages may be of the release before.
  const kept = (await keptIn(releaseName, request)) ?? (await caches.match(request))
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
