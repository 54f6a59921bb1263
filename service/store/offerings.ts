/*
 * Turns the catalogue's plans and coin packs into the offerings that the store presents, with
 * names in the viewer's language and prices in yen. offeringsFor builds both offerings;
 * planPackage and optionsOf add what only subscriptions have, a period and purchase options. Names
 * are returned unescaped, so a page that prints them has to escape them.
 */
import type {
  PricePhase,
  StoreOffering,
  StorePackage,
  SubscriptionOption,
} from '../../src/platform/store'
import { inLanguage } from '../catalogue/catalogue'
import { type CoinPack, coinPacks } from '../catalogue/coinPacks'
import { type Plan, plans } from '../catalogue/plans'
import type { Language } from '../catalogue/types'

const currencyCode = 'JPY'

/** A Japanese store writes the wide sign. */
export const yen = (amount: number): string => `￥${amount.toLocaleString('en')}`

/**
 * Takes the number as finished text, so the grouping of digits is the same in all languages.
 */
const coinNames: Record<Language, (coins: string) => string> = {
  ja: (coins) => `${coins}コイン`,
  en: (coins) => `${coins} coins`,
  ko: (coins) => `${coins}코인`,
  'zh-Hant': (coins) => `${coins} 金幣`,
}

/**
 * 1200 coins become `1,200 coins` in English.
 */
export const packName = ({ coins }: CoinPack, language: Language): string =>
  coinNames[language](coins.toLocaleString('en'))

/** Premium is what the store shows first. A first-period price is for newcomers only. */
export function offeringsFor(language: Language, isNewcomer: boolean) {
  // The metadata ties a package to its product id in either app store; the plan's own id serves as
  // the Google one.
  const premium: StoreOffering = {
    id: 'premium',
    metadata: {
      packages: Object.fromEntries(
        plans.map(({ id, packageId, appleProductId }) => [
          packageId,
          { package_id: packageId, apple_product_id: appleProductId, google_product_id: id },
        ]),
      ),
    },
    packages: plans.map((plan) => planPackage(plan, language, isNewcomer)),
  }
  const coins: StoreOffering = {
    id: 'coins',
    metadata: {},
    packages: coinPacks.map((pack) => ({
      id: pack.id,
      type: 'CUSTOM',
      product: {
        id: pack.id,
        name: packName(pack, language),
        ...priceOf(pack.price),
        category: 'nonSubscription',
      },
    })),
  }
  // `current` is the same object as the first of `all`.
  return { current: premium, all: [premium, coins] }
}

function planPackage(plan: Plan, language: Language, isNewcomer: boolean): StorePackage {
  // The base plan comes first and is therefore the default, for newcomers too; the welcome price
  // is an extra option beside it.
  const options = optionsOf(plan, isNewcomer)
  return {
    id: plan.packageId,
    type: plan.period === 'week' ? 'WEEKLY' : 'MONTHLY',
    product: {
      id: plan.id,
      name: inLanguage(plan.name, language),
      ...priceOf(plan.price),
      category: 'subscription',
      period: plan.period === 'week' ? 'P1W' : 'P1M',
      options,
      defaultOption: options[0],
    },
  }
}

/**
 * The caller decides who is a newcomer. Comparing with undefined lets a first price of 0 count as
 * an offer, which a plain truth test would drop.
 */
export function optionsOf({ packageId, firstPrice }: Plan, isNewcomer: boolean) {
  const options: SubscriptionOption[] = [{ id: packageId, isBasePlan: true }]
  if (firstPrice !== undefined && isNewcomer)
    options.push({
      id: `${packageId}:welcome`,
      isBasePlan: false,
      introPhase: phaseOf(firstPrice),
    })
  return options
}

const priceOf = (price: number) => ({ price, priceText: yen(price), currencyCode })

function phaseOf(price: number): PricePhase {
  // Micros are millionths of a yen: 480 gives 480000000 beside the text `￥480`.
  return { priceText: yen(price), priceMicros: price * 1_000_000, currencyCode }
}
