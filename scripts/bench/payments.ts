/**
 * How many payments the service confirms while many viewers pay at once, and how long somebody new
 * waits meanwhile, beside the same calls without a disk.
 */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { join } from 'node:path'

import { createService, type Service } from '../../service/service'
import { createTestViewer } from '../../testing/serviceViewer'
import { median, print } from '../measuring'

const VIEWERS = 200
const SECONDS = 5

// The system's folder for temporary files may lie in memory.
const state = join(import.meta.dirname, '../../.state')
mkdirSync(state, { recursive: true })
/**
 * The random suffix gives each run a folder of its own, so the database starts without the viewers
 * and transactions of an earlier run.
 */
const folder = mkdtempSync(join(state, 'payments-'))
/**
 * The two measurements follow one another, so neither takes computing time from the other.
 */
const stored = await measure(createService({ database: join(folder, 'service.sqlite') }))
const unstored = await measure(createService())
// By now `measure` has closed the service that had its database in here.
rmSync(folder, { recursive: true })

console.log(`${VIEWERS} viewers pay at once`.padEnd(44), 'app  in memory')
print('payments confirmed in a second', stored.payments, unstored.payments)
print('sign-up of somebody new, ms', stored.signUp, unstored.signUp)

async function measure(service: Service) {
  const viewers = await Promise.all(
    Array.from({ length: VIEWERS }, () => createTestViewer(service)),
  )
  // The clock starts once all viewers exist, so their sign-ups count neither as payments nor as
  // waiting time.
  const end = performance.now() + SECONDS * 1000
  let payments = 0
  const signUps: number[] = []

  async function pay({ authorization, send }: (typeof viewers)[number], index: number) {
    for (let order = 0; performance.now() < end; order++) {
      // Unique within a service: the third payment of viewer 7 is `7-2`.
      const transactionId = `${index}-${order}`
      const request = new Request('http://localhost/store/purchases', {
        method: 'POST',
        headers: { authorization, 'store-account': String(index) },
        body: JSON.stringify({ transactionId, productId: 'coins_370', payBy: 'card' }),
      })
      // The purchase has to exist before it can be confirmed. Its answer is not looked at here; a
      // refused one shows in the confirmation below.
      await service.fetch(request)
      const { body } = await send('POST', '/v1/graphql', {
        query: 'mutation ($input: ConfirmPurchaseInput!) { confirmPurchase(input: $input) }',
        variables: { input: { storeTransactionIdentifier: transactionId } },
      })
      // One unconfirmed payment rejects the `Promise.all` below and ends the whole benchmark, so
      // the printed rates rest on confirmed payments only.
      if (!(body as { data?: { confirmPurchase?: boolean } }).data?.confirmPurchase)
        throw new Error(`A payment was not confirmed: ${JSON.stringify(body)}`)
      payments++
    }
  }

  async function signUp() {
    while (performance.now() < end) {
      const start = performance.now()
      await createTestViewer(service)
      signUps.push(performance.now() - start)
      // One newcomer at a time, with a pause between, samples the waiting time while adding little
      // load.
      await new Promise((resolve) => setTimeout(resolve, 100))
    }
  }

  // The loops look at the clock only before a new round, so a payment begun just before `end` is
  // still finished and counted. Closing has to wait for all of them.
  await Promise.all([...viewers.map(pay), signUp()])
  service.close()
  return { payments: Math.round(payments / SECONDS), signUp: Math.round(median(signUps)) }
}
