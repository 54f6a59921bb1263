/*
 * Holds the wording of the simulated store in four languages. Each language is one complete
 * `Texts` object, so a text added to the interface must be written four times before the code
 * compiles, and a new `PayBy` value needs a name and a note in each. The export is keyed by
 * two-letter language codes, the shape that `inPhoneLanguage` picks from.
 */
import type { PayBy } from './store'

interface Texts {
  store: string
  payBy: string
  /** Name and note. */
  ways: Record<PayBy, readonly [string, string]>
  buy: string
  subscribe: string
  paying: string
  decline: string
  week: Period
  month: Period
  /**
   * A function, as the price stands inside the sentence and each language builds its own around
   * it: '$5' gives 'Then $5, until you cancel'.
   */
  afterwards: (price: string) => string
  untilCancelled: string
  simulation: string
}

interface Period {
  first: string
  /**
   * Brings its own space or slash, so it joins straight onto a price: '$5' and ' a week' make '$5
   * a week'.
   */
  each: string
}

const en: Texts = {
  store: 'Store',
  payBy: 'Pay by',
  ways: {
    card: ['Card', 'Paid at once'],
    cash: ['Convenience store', 'Order now, pay in cash later'],
    emptyCard: ['Empty card', 'The payment is refused'],
  },
  buy: 'Buy',
  subscribe: 'Subscribe',
  paying: 'Paying …',
  decline: 'Close without buying',
  week: { first: 'for the first week', each: ' a week' },
  month: { first: 'for the first month', each: ' a month' },
  afterwards: (price) => `Then ${price}, until you cancel`,
  untilCancelled: 'Renews until you cancel',
  simulation: 'A simulated store: you are not charged.',
}

const ja: Texts = {
  store: 'ストア',
  payBy: 'お支払い方法',
  ways: {
    card: ['カード', 'すぐに支払い完了'],
    cash: ['コンビニ払い', '注文後に店頭で現金払い'],
    emptyCard: ['残高のないカード', '支払いが拒否されます'],
  },
  buy: '購入する',
  subscribe: '定期購入する',
  paying: '支払い中…',
  decline: '購入せずに閉じる',
  week: { first: '最初の1週間', each: '/週' },
  month: { first: '最初の1か月', each: '/月' },
  afterwards: (price) => `以降は${price}。解約するまで自動更新`,
  untilCancelled: '解約するまで自動更新',
  simulation: 'お試し用のストアです。請求は発生しません。',
}

const ko: Texts = {
  store: '스토어',
  payBy: '결제 수단',
  ways: {
    card: ['카드', '바로 결제 완료'],
    cash: ['편의점 결제', '주문 후 매장에서 현금 결제'],
    emptyCard: ['잔액 없는 카드', '결제가 거부됩니다'],
  },
  buy: '구매',
  subscribe: '정기 결제',
  paying: '결제 중…',
  decline: '구매하지 않고 닫기',
  week: { first: '첫 1주', each: '/주' },
  month: { first: '첫 1개월', each: '/월' },
  afterwards: (price) => `이후 ${price}, 해지할 때까지 자동 갱신`,
  untilCancelled: '해지할 때까지 자동 갱신',
  simulation: '시뮬레이션 스토어입니다. 실제로 청구되지 않습니다.',
}

/**
 * In the traditional script, as the video captions for 'zh' are too.
 */
const zh: Texts = {
  store: '商店',
  payBy: '付款方式',
  ways: {
    card: ['信用卡', '立即完成付款'],
    cash: ['便利商店付款', '下單後到店付現'],
    emptyCard: ['餘額為零的卡', '付款會遭拒'],
  },
  buy: '購買',
  subscribe: '訂閱',
  paying: '付款中…',
  decline: '關閉，不購買',
  week: { first: '第一週', each: '／週' },
  month: { first: '第一個月', each: '／月' },
  afterwards: (price) => `之後 ${price}，取消前自動續訂`,
  untilCancelled: '取消前自動續訂',
  simulation: '這是模擬商店，不會向您收費。',
}

export const texts = { ja, en, ko, zh }
