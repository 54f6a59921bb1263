/*
 * Lets a hundred clients compete for a real server whose answers each block the event loop, and
 * counts the answers given until everyone has had one.
 */
import { Agent, createServer, get } from 'node:http'
import type { AddressInfo } from 'node:net'

import { expect, onTestFinished, test } from 'vitest'

import { inTurn } from './inTurn'

const VIEWERS = 100

test('a hundred busy viewers let each other in', async () => {
  // Spins without yielding for 0.3 ms, as real work would; a timer would leave the loop free.
  const answer = inTurn(async () => {
    for (const start = performance.now(); performance.now() < start + 0.3;);
  })
  const server = createServer((_, response) => void answer().then(() => response.end()))
  await new Promise<void>((resolve) => server.listen(0, resolve))
  const agent = new Agent({ keepAlive: true })
  onTestFinished(() => {
    agent.destroy()
    server.close()
  })
  const { port } = server.address() as AddressInfo
  const ask = () =>
    new Promise<void>((resolve, reject) => {
      get({ port, agent }, (response) => response.resume().on('end', resolve)).on('error', reject)
    })

  let answers = 0
  const served = new Set<number>()
  async function keepAsking(viewer: number) {
    // The second limit, 10,000 answers, ends the test even if somebody never gets in.
    while (served.size < VIEWERS && answers < 100 * VIEWERS) {
      await ask()
      served.add(viewer)
      answers++
    }
  }
  await Promise.all(Array.from({ length: VIEWERS }, (_, viewer) => keepAsking(viewer)))
  expect(answers).toBeLessThan(10 * VIEWERS)
})
