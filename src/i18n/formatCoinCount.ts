/**
 * Coins and other whole numbers: 12345 is "12,345" in every language, and "-" stands for what is not known. By
 * hand, as the home needs it at once and the browser's own formatter takes long to make.
 */
export function formatCoinCount(count: number | undefined): string {
  return count === undefined ? '-' : String(count).replace(/\B(?=(\d{3})+$)/g, ',')
}
