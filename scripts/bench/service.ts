import { createService } from '../../service/service'
import { readHome } from '../../testing/readHome'
import { createViewer, watchEpisode } from '../../testing/viewer'
import '../measuring'

/*
 * How long the service takes for the whole first tab of the home, and what ten thousand of them do
 * to its memory.
 */
const homes = 10_000

const service = createService()
const { app } = await createViewer({ service })
await watchEpisode(app, 'moon-inn-1-e1', 5)

// One home is read by the client; then its requests are sent again without the client's own work.
const sent: { url: string; method: string; headers: [string, string][]; body?: string }[] = []
const { http } = app.platform
const recorded = {
  ...app,
  platform: {
    ...app.platform,
    http: {
      send(request: Parameters<typeof http.send>[0]) {
        const { url, method, headers, body } = request
        sent.push({ url, method, headers: headers.map(([name, value]) => [name, value]), body })
        return http.send(request)
      },
    },
  },
}
for await (const _ of readHome(recorded, 'A', 1));

async function answerHome() {
  for (const { url, ...request } of sent) {
    const answer = await service.fetch(new Request(url, request))
    if (!answer.ok) throw new Error(`${url} answered ${answer.status}`)
    await answer.arrayBuffer()
  }
}

console.log(`A home is ${sent.length} requests.`)
for (let home = 0; home <= homes; home++) {
  if (home % (homes / 10) === 0) {
    // What weak references have been asked for stays until the turn ends.
    await new Promise(setImmediate)
    globalThis.gc?.()
    const { heapUsed, rss } = process.memoryUsage()
    const [heap, all] = [heapUsed, rss].map((bytes) => (bytes / 2 ** 20).toFixed(1))
    const cpu = process.cpuUsage()
    const start = performance.now()
    for (let i = 0; i < 20; i++) await answerHome()
    const { user, system } = process.cpuUsage(cpu)
    console.log(
      `after ${home}: heap ${heap} MiB, process ${all} MiB;`,
      `a home takes ${((performance.now() - start) / 20).toFixed(1)} ms,`,
      `${((user + system) / 20_000).toFixed(1)} ms of them computing`,
    )
  }
  await answerHome()
}
