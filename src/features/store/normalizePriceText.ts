/** Stores write prices in wide characters now and then: "￥４８０" becomes "¥480". */
export function normalizePriceText(text: string): string {
  return text
    .replace(/[\uFF01-\uFF5E]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .replaceAll('￥', '¥')
}
