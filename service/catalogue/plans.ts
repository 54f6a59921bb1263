import type { LocalText } from './types'

export interface Plan {
  /** The product at the store. */
  id: string
  /** The package in which the store offers it. */
  packageId: string
  appleProductId: string
  period: 'week' | 'month'
  name: LocalText
  /** In yen. */
  price: number
  /** Of the first period, for those who never subscribed. */
  firstPrice?: number
}

export const plans: readonly Plan[] = [
  {
    id: 'dorv_premium_weekly',
    packageId: 'weekly',
    appleProductId: 'com.kinso.dorv.premium.weekly',
    period: 'week',
    name: {
      ja: 'DORVプレミアム 週間プラン',
      en: 'DORV Premium, weekly',
      ko: 'DORV 프리미엄 주간 플랜',
      'zh-Hant': 'DORV Premium 每週方案',
    },
    price: 780,
    firstPrice: 380,
  },
  {
    id: 'dorv_premium_monthly',
    packageId: 'monthly',
    appleProductId: 'com.kinso.dorv.premium.monthly',
    period: 'month',
    name: {
      ja: 'DORVプレミアム 月間プラン',
      en: 'DORV Premium, monthly',
      ko: 'DORV 프리미엄 월간 플랜',
      'zh-Hant': 'DORV Premium 每月方案',
    },
    price: 1980,
  },
]
