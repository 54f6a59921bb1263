/*
 * Renders one store account as a complete HTML page in the viewer's language. holdingsOf supplies
 * the running plans and the unpaid orders; planCard and orderLine turn them into markup, and the
 * final template joins those pieces with the fixed texts, the stylesheet and a small script.
 * Nothing is changed here: each button is a form that posts the name of a change, and those names
 * are the ones changeHoldings understands.
 */
import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { inLanguage } from '../catalogue/catalogue'
import type { Language, LocalText } from '../catalogue/types'
import type { Data } from '../data/data'
import type { Payment, Subscription } from '../data/tables'
import { holdingsOf } from './account'
import { packName, yen } from './offerings'
import { packOf } from './payments'
import { planOf } from './subscriptions'

/**
 * The keys do more than name texts. Some are the last part of a form's address, so renaming
 * `cancel` here without planChanges breaks that button; `week` and `month` are looked up by a
 * plan's period, and the three statuses are also CSS classes. The 14 days in `giveAccessPass`
 * repeat giftDays in account.ts, so change both together.
 */
const texts = {
  title: {
    ja: 'お支払いと定期購入',
    en: 'Payments & subscriptions',
    ko: '결제 및 정기 결제',
    'zh-Hant': '付款與訂閱',
  },
  nothing: {
    ja: 'この端末のストアアカウントには、定期購入も未払いの注文もありません。',
    en: 'The store account of this phone has no subscriptions and nothing left to pay.',
    ko: '이 기기의 스토어 계정에는 정기 결제도 미결제 주문도 없습니다.',
    'zh-Hant': '此裝置的商店帳戶沒有訂閱，也沒有待付款的訂單。',
  },
  week: { ja: '/週', en: ' a week', ko: '/주', 'zh-Hant': '／週' },
  month: { ja: '/月', en: ' a month', ko: '/월', 'zh-Hant': '／月' },
  renews: { ja: '次回更新日', en: 'Renews on', ko: '다음 갱신일', 'zh-Hant': '下次續訂' },
  ends: {
    ja: '解約済み・利用期限',
    en: 'Cancelled, runs until',
    ko: '해지됨, 이용 기한',
    'zh-Hant': '已取消，可使用至',
  },
  unpaid: {
    ja: 'お支払いを確認できません。利用停止日',
    en: 'The payment was refused. Access ends on',
    ko: '결제가 거부되었습니다. 이용 종료일',
    'zh-Hant': '付款遭拒。停止使用日',
  },
  cancel: {
    ja: '定期購入を解約',
    en: 'Cancel subscription',
    ko: '정기 결제 해지',
    'zh-Hant': '取消訂閱',
  },
  resume: { ja: '解約を取り消す', en: 'Keep subscription', ko: '해지 취소', 'zh-Hant': '恢復訂閱' },
  pay: {
    ja: 'お支払い方法を更新',
    en: 'Update payment method',
    ko: '결제 수단 업데이트',
    'zh-Hant': '更新付款方式',
  },
  toPay: {
    ja: 'コンビニでのお支払い待ち',
    en: 'To be paid at a convenience store',
    ko: '편의점 결제 대기',
    'zh-Hant': '待至便利商店付款',
  },
  payOrders: { ja: '支払いを済ませる', en: 'Pay now', ko: '결제 완료하기', 'zh-Hant': '完成付款' },
  dropOrders: { ja: '注文を取り消す', en: 'Cancel order', ko: '주문 취소', 'zh-Hant': '取消訂單' },
  trial: {
    ja: 'これはお試し用のストアです。実際の請求はありません。次の操作で、その後のアプリの動きを確かめられます。',
    en: 'This store is a simulation: nobody is charged. Try what the app does when …',
    ko: '이 스토어는 시뮬레이션이며 실제로 청구되지 않습니다. 다음 상황에서 앱의 동작을 확인해 보세요.',
    'zh-Hant': '這是模擬商店，不會實際扣款。可試試以下情況時應用程式的反應：',
  },
  failPayment: {
    ja: '次回の支払いを失敗させる',
    en: 'the next payment fails',
    ko: '다음 결제 실패',
    'zh-Hant': '下次付款失敗',
  },
  end: {
    ja: '今すぐ終了させる',
    en: 'the plan ends now',
    ko: '지금 바로 종료',
    'zh-Hant': '方案立即結束',
  },
  giveAccessPass: {
    ja: '14日間の利用権をもらう',
    en: 'a 14-day access pass is given',
    ko: '14일 이용권 받기',
    'zh-Hant': '獲得 14 天使用權',
  },
} satisfies Record<string, LocalText>

/**
 * `satisfies` checks the languages of each entry yet keeps the exact keys, so a button without a
 * caption does not compile.
 */
type TextName = keyof typeof texts

/** What a store account pays for, and what its owner can do about it. */
export function accountPage(data: Data, buyer: string, language: Language, now: Date): string {
  const { plans, orders } = holdingsOf(data, buyer, now)
  // The result is already escaped and goes straight into the markup; escaping it again would show
  // entities to the reader.
  const text = (name: TextName) => escapeHtml(inLanguage(texts[name], language))
  // Without scripts these Tokyo days stay on the page. An end at 16:00 UTC is 01:00 in Tokyo, so
  // it reads as the next day there, until the script puts the phone's own day in its place.
  const date = new Intl.DateTimeFormat(language, { dateStyle: 'long', timeZone: 'Asia/Tokyo' })
  // The form carries no plan or order id, because changeHoldings applies a change to all that the
  // account holds. The `style` parameter is a class name and hides the stylesheet constant of the
  // same name.
  const button = (change: TextName, style = '') =>
    `<form method="post" action="/store/account/${change}"><button class="${style}">${text(change)}</button></form>`

  function planCard(plan: Subscription) {
    // planOf has to know the product. Gifts do not get this far, since holdingsOf leaves them out.
    const { name, price, period } = planOf(plan)!
    // A refused payment outranks a cancellation: a plan with both shows as unpaid and offers
    // `pay`. After `failPayment` the end is three days from that moment, and this is the date
    // printed beside the status.
    const status = plan.billingIssueAt ? 'unpaid' : plan.isCancelled ? 'ends' : 'renews'
    const ends = new Date(plan.endsAt)
    const change = plan.billingIssueAt ? 'pay' : plan.isCancelled ? 'resume' : 'cancel'
    return `<section>
<h2>${escapeHtml(inLanguage(name, language))}</h2>
<p><b>${yen(price)}</b>${text(period)}</p>
<p class="${status}">${text(status)} <time datetime="${ends.toISOString()}">${date.format(ends)}</time></p>
${button(change, change === 'cancel' ? '' : 'main')}
</section>`
  }

  // An order is for a plan or a coin pack. The plan is tried first, so packOf must find whatever
  // planOf does not.
  function orderLine([, order]: readonly [string, Payment]) {
    const plan = planOf(order)
    const name = plan ? inLanguage(plan.name, language) : packName(packOf(order)!, language)
    return `<p>${escapeHtml(name)} <b>${yen(order.price)}</b></p>`
  }

  // The sentence about having nothing appears only when plans and orders are both empty. An
  // account with just a gift gets it too, as gifts are not among the plans. `failPayment` and
  // `end` need a plan to act on, while the access pass is offered in any case.
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${text('title')}</title>
<style>${style}</style>
</head>
<body>
<h1>${text('title')}</h1>
${plans.map(planCard).join('\n')}
${orders.length > 0 ? `<section><h2>${text('toPay')}</h2>${orders.map(orderLine).join('')}${button('payOrders', 'main')}${button('dropOrders')}</section>` : ''}
${plans.length + orders.length === 0 ? `<section><p>${text('nothing')}</p></section>` : ''}
<aside>
<p>${text('trial')}</p>
${plans.length > 0 ? button('failPayment') + button('end') : ''}
${button('giveAccessPass')}
</aside>
<script>${inPhoneTime}</script>
</body>
</html>
`
}

/** The app shows the same days by the clock of the phone. */
const inPhoneTime = `
for (const time of document.querySelectorAll('time'))
  time.textContent = new Date(time.dateTime).toLocaleDateString(document.documentElement.lang, { dateStyle: 'long' })
`

/**
 * Read only when a page is rendered, so it may stand below the function that uses it. The side
 * padding is 20px from a width of 320px upwards and shrinks below that: at 280px it is 17.5px.
 */
const style = `
:root { color-scheme: light; }
* { box-sizing: border-box; margin: 0; }
body {
  max-width: 560px; margin: 0 auto; padding: 28px min(20px, 6.25vw) 48px; background: #f3f1ec; color: #23262e;
  font: 0.9375rem/1.6 system-ui, 'Noto Sans JP', 'Noto Sans CJK JP', sans-serif;
}
:lang(ko) { word-break: keep-all; }
h1 { margin-bottom: 20px; font-size: 1.5rem; line-height: 1.3; }
h2 { margin-bottom: 4px; font-size: 1.0625rem; }
section { margin-bottom: 12px; padding: 20px; border-radius: 16px; background: #fff; }
p { margin-bottom: 4px; }
b { font-size: 1.0625rem; }
.renews, .ends { color: #5c6270; }
.unpaid { color: #b3261e; }
button {
  width: 100%; min-height: 48px; margin-top: 12px; padding: 8px 16px; border: 1px solid #c9c5ba;
  border-radius: 12px; background: none; color: #1f4bd8; font: 600 0.9375rem/1.4 inherit; font-family: inherit;
  cursor: pointer;
}
button.main { border-color: #1f4bd8; background: #1f4bd8; color: #fff; }
aside { margin-top: 32px; padding: 20px; border: 1px dashed #b9b4a6; border-radius: 16px; color: #5c6270; font-size: 0.8125rem; }
aside button { color: #23262e; font-size: 0.875rem; }
`
