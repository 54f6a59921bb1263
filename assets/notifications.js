// Takes the taps on the app's notifications. It answers no requests and keeps nothing.

self.addEventListener('install', () => self.skipWaiting())

self.addEventListener('notificationclick', (event) => {
  event.notification.close()
  event.waitUntil(openApp(event.notification.data))
})

async function openApp(payload) {
  const pages = await self.clients.matchAll({ type: 'window', includeUncontrolled: true })
  // Frames hold other pages of the service.
  const app = pages.find(({ frameType }) => frameType === 'top-level')
  if (!app) return self.clients.openWindow(`/#${new URLSearchParams({ notification: payload })}`)
  app.postMessage({ notification: payload })
  return app.focus()
}
