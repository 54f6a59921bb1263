/** What the store sells and the back end turns into coins. */
export interface CoinPack {
  /** The same at the store and in the API. */
  id: string
  coins: number
  /** Free coins on top. */
  bonus: number
  /** In yen. */
  price: number
  /** Only for those who got a link to it. */
  isSale?: boolean
}

export const coinPacks: readonly CoinPack[] = [
  { id: 'coins_120', coins: 120, bonus: 0, price: 160 },
  { id: 'coins_370', coins: 370, bonus: 30, price: 480 },
  { id: 'coins_760', coins: 760, bonus: 90, price: 980 },
  { id: 'coins_1560', coins: 1560, bonus: 240, price: 2000 },
  { id: 'coins_3900', coins: 3900, bonus: 780, price: 5000 },
  { id: 'coins_7800', coins: 7800, bonus: 2000, price: 10_000 },
  { id: 'coins_sale_400', coins: 400, bonus: 100, price: 320, isSale: true },
]
