const format = new Intl.NumberFormat('en-US', { maximumFractionDigits: 0 })

/** Coins and other counts: 12345 is "12,345" in every language. */
export function formatCoinCount(count: number): string {
  return format.format(count)
}
