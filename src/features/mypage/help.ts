import { perApp, type App } from '../../core/app'
import { askPort } from '../../core/askPort'
import { currentUserAtom } from '../../core/currentUser'
import { textsOf } from '../../i18n/locale'
import { readUrl } from '../../navigation/deepLinkDestination'
import { open } from '../../navigation/open'
import { faqLocation } from '../../navigation/routes'
import { packageInfo } from '../../net/phoneFacts'
import type { WebPage } from '../../platform/webView'
import { legalPageUrl } from '../account/terms'

export function openFaq(app: App): void {
  const { helpCentreOrigin, helpCentreFaqSection } = app.environment
  const name = encodeURIComponent('よくあるお問い合わせ')
  const url = `${helpCentreOrigin}/hc/ja/sections/${helpCentreFaqSection}-${name}`
  open(app, faqLocation({ entry: { title: textsOf(app.store).mypage.faq, url } }))
}

export function openCommercialTransactions(app: App): void {
  const title = textsOf(app.store).mypage.terms_of_use
  const url = legalPageUrl(app, 'specific-commercial-transactions')
  open(app, faqLocation({ entry: { title, url } }))
}

/** Whether this is where viewers write to the help centre. */
export function isRequestForm({ environment }: App, address = ''): boolean {
  const url = readUrl(address)
  const isHelpCentre = url?.origin === new URL(environment.helpCentreOrigin).origin
  return isHelpCentre && url.pathname === '/hc/ja/requests/new'
}

/** Fills in the hidden fields, by which the help centre knows who writes and from what phone. */
export async function fillRequestForm(app: App, page: WebPage): Promise<void> {
  const user = app.store.get(currentUserAtom)
  if (!user) return
  const { helpFormUserIdField, helpFormVersionField, helpFormDeviceField } = app.environment
  const { version } = await packageInfo(app)
  const facts = await deviceFacts(app)
  const fill = (field: string, script: string) => {
    const id = JSON.stringify(`request_custom_fields_${field}`)
    page.run(`Object.assign(document.getElementById(${id}) ?? {}, { value: ${script} })`)
  }
  fill(helpFormUserIdField, JSON.stringify(user.id))
  fill(helpFormVersionField, JSON.stringify(version))
  fill(helpFormDeviceField, `[navigator.userAgent, ...${JSON.stringify(facts)}].join(' | ')`)
}

/** Answers a page that asks about the phone. */
export async function tellDeviceInfo(app: App, page: WebPage): Promise<void> {
  const facts = JSON.stringify(await deviceFacts(app))
  page.run(`window.receiveDeviceInfo?.(...${facts})`)
}

/** Where the vendor of the offer wall answers for missing coins, outside the app. */
export async function openOfferWallContact(app: App): Promise<void> {
  const user = app.store.get(currentUserAtom)
  if (!user) return
  const { offerWallContactOrigin, offerWallContactKey } = app.environment
  const query = new URLSearchParams({ _owp: offerWallContactKey, suid: user.id })
  await app.platform.applicationLinks.open(
    `${offerWallContactOrigin}/ad/p/ow/bear/contact?${query}`,
  )
}

/** The page waits for it. */
const PATIENCE_MS = 2_000

async function deviceFacts(app: App): Promise<readonly string[]> {
  const { device } = app.platform
  const network = networkOf(app)
  const ask = () => device.networkType()
  network.type ||= await askPort(app, 'The kind of network', ask, { within: PATIENCE_MS, or: '' })
  return [device.model, device.osVersion, network.type]
}

/** The first one that is known holds until the app ends. */
const networkOf = perApp(() => ({ type: '' }))
