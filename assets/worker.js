// Keeps the files of the app on the phone, from which it starts whatever the connection does, and takes the
// taps on its notifications. Calls of the back end, films and the service's web pages pass it by.

importScripts('/keptFiles.js')

/** Where a developer works, each change shows at once. */
const isAtWork = ['localhost', '127.0.0.1'].includes(location.hostname)
/** What a build has made carries its content in its name. */
const isBuilt = (path) => path.startsWith('/assets/')

self.addEventListener('install', (event) => {
  // Open pages lose nothing: what they need is still kept.
  self.skipWaiting()
  event.waitUntil(keepRelease())
})

/** While developing there are no files to keep. */
async function keepRelease() {
  if (keptFiles.length === 0) return
  const name = `release ${Date.now()}`
  const release = await caches.open(name)
  try {
    // One after another, since somebody may be watching.
    for (const file of keptFiles) {
      await release.add(new Request(file, { cache: isBuilt(file) ? 'default' : 'no-cache' }))
    }
    const page = await fetch('/', { cache: 'no-cache' })
    const named = (await page.clone().text()).match(/\bassets\/[\w.-]+/g) ?? []
    if (!page.ok || !named.every((file) => keptFiles.includes(`/${file}`)))
      throw new Error('The page is of another release')
    await release.put('/', page)
  } catch (error) {
    await caches.delete(name)
    throw error
  }
}

self.addEventListener('activate', (event) => event.waitUntil(takeOver()))

async function takeOver() {
  const releases = await caches.keys()
  // Open pages may be of the one before.
  const outdated = keptFiles.length === 0 ? releases : releases.slice(0, -2)
  await Promise.all(outdated.map((name) => caches.delete(name)))
  await self.clients.claim()
}

self.addEventListener('fetch', (event) => {
  const { method, url, mode, destination } = event.request
  const { origin, pathname } = new URL(url)
  if (origin !== location.origin || method !== 'GET') return
  if (pathname === '/') {
    // A frame never holds the app, and the app itself asks for the newest page.
    if (mode === 'navigate' && destination === 'document') event.respondWith(open(event))
  } else if (isBuilt(pathname) || keptFiles.includes(pathname)) event.respondWith(open(event))
})

async function open(event) {
  const { pathname } = new URL(event.request.url)
  const kept = await find(pathname === '/' ? pathname : event.request)
  if (kept && (isBuilt(pathname) || !isAtWork)) return kept
  const file = await fetch(event.request).catch((error) => kept ?? Promise.reject(error))
  // Letters that only some phones lack.
  if (event.request.destination === 'font') event.waitUntil(keep(event.request, file.clone()))
  return file
}

async function keep(request, file) {
  const newest = (await caches.keys()).at(-1)
  if (newest && file.ok) await (await caches.open(newest)).put(request, file)
}

/** In the newest release that has it. */
async function find(request) {
  for (const cacheName of (await caches.keys()).reverse()) {
    const kept = await caches.match(request, { cacheName })
    if (kept) return kept
  }
  return undefined
}

self.addEventListener('notificationclick', (event) => {
  event.notification.close()
  event.waitUntil(showApp(event.notification.data))
})

async function showApp(payload) {
  const pages = await self.clients.matchAll({ type: 'window', includeUncontrolled: true })
  // Frames hold other pages of the service.
  const app = pages.find(({ frameType }) => frameType === 'top-level')
  if (!app) return self.clients.openWindow(`/#${new URLSearchParams({ notification: payload })}`)
  app.postMessage({ notification: payload })
  return app.focus()
}
