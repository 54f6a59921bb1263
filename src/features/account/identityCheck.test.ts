/*
 * Takes the identity check from the page that opens it to the link with which it returns.
 * `passCheck` posts the forms straight to the test service in place of a web view. The resulting
 * link is then either read and verified directly, or handed to the app's link handling while
 * `watchIdentityResults` listens. The last table holds links that must not be taken for a return
 * at all.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { createViewer, signUp } from '../../../testing/viewer'
import { readIdentityResult } from '../../navigation/deepLinkDestination'
import { handleLink } from '../../navigation/links'
import { identityVerificationLocation, workDetailLocation } from '../../navigation/routes'
import { push, stackAtom } from '../../navigation/stack'
import { UserRemoteDataSource } from '../../net/sources/user'
import { loadCheckPage, verifyIdentity, watchIdentityResults } from './identityCheck'

type Phone = Awaited<ReturnType<typeof createViewer>>

const watched = { workId: 'doll-repairs', seasonId: 'doll-repairs-1' }

/**
 * Relies on `name` standing directly before `value`, as in the inputs that `loadCheckPage` writes:
 * name="m" value="service" becomes m=service.
 */
const fieldsOf = (html: string) =>
  new URLSearchParams(
    Array.from(html.matchAll(/name="(\w+)" value="([^"]*)"/g), ([, name, value]) => [
      name!,
      value!,
    ]),
  )

/** Goes through the check as a viewer does in the web view, and gives the link to which it returns. */
async function passCheck({ app, service }: Pick<Phone, 'app' | 'service'>, number: string) {
  const send = async (name: string, form: URLSearchParams) => {
    const url = `http://dorv.test/CheckPlusSafeModel/${name}`
    return (await service.fetch(new Request(url, { method: 'POST', body: form }))).text()
  }
  // The first page's fields lead to the question, and the question's own fields go back together
  // with the number.
  const question = await send('service.cb', fieldsOf(await loadCheckPage(app, watched)))
  const answer = fieldsOf(question)
  answer.set('number', number)
  const [, link] = /href="(nice:[^"]+)"/.exec(await send('result.cb', answer))!
  // The link stands in HTML, where its ampersands are escaped; left so, its query would not split
  // into the right parameters.
  return link!.replaceAll('&#38;', '&')
}

test('a result counts once, and only for who asked for it', async () => {
  const phone = await createViewer({ country: 'KR' })
  const { app, service } = phone
  const { app: other } = createTestApp({ service })
  await signUp(other)
  // The other viewer has a check of their own under way, and still may not use this viewer's
  // result.
  await loadCheckPage(other, watched)

  const result = readIdentityResult(await passCheck(phone, '950314-1'), app.environment)!
  expect(await verifyIdentity(other, result)).toBe(false)
  expect(await verifyIdentity(app, { ...result, encData: `A${result.encData}` })).toBe(false)
  // The back end accepts the result but its answer is lost, so `verifyIdentity` finds out by
  // asking for the viewer's verification. The repeat below is a plain refusal and stays false,
  // although the viewer is verified by then.
  phone.controls.fail({ at: '/v1/users/niceid/verification', answer: 'lost', times: 1 })
  expect(await verifyIdentity(app, result)).toBe(true)
  expect(await verifyIdentity(app, result)).toBe(false)
  expect(await UserRemoteDataSource.getUserVerification(app)).toMatchObject({
    koreaBirthYear: 1995,
  })
  expect(await UserRemoteDataSource.getUserVerification(other)).toEqual({})
})

test('a check that ends outside of the app leads back to the work', async () => {
  const phone = await createViewer({ country: 'KR' })
  const { app } = phone
  const shown = () => app.store.get(stackAtom).map((entry) => entry.name)
  watchIdentityResults(app)
  void push(app, workDetailLocation({ workId: 'doll-repairs' }))
  void push(app, identityVerificationLocation(watched))
  await handleLink(app, await passCheck(phone, '950314-1'))
  // The result is handled in detached work, which gets its turn here.
  await phone.clock.advance(0)
  // The check's page is closed, and the work that was already open is not stacked a second time.
  expect(shown()).toEqual(['/workList', 'workDetailPage'])

  // Without a usable number the check still returns a link, but verifying it fails and a dialog
  // appears instead of the work.
  await handleLink(app, await passCheck(phone, 'no number'))
  await phone.clock.advance(0)
  expect(shown()).toEqual(['/workList', 'workDetailPage', 'dialog'])
})

test.each([
  'https://verify.dorv.example/?enc_data=x',
  'nice://verify.dorv.example.evil.example?enc_data=x',
  'nice://link.dorv.example?enc_data=x',
])('%s is no return of the check', (link) => {
  expect(readIdentityResult(link, createTestApp().app.environment)).toBeNull()
})
