const parts: Record<string, (date: Date) => number> = {
  yyyy: (date) => date.getFullYear(),
  MM: (date) => date.getMonth() + 1,
  dd: (date) => date.getDate(),
  HH: (date) => date.getHours(),
  mm: (date) => date.getMinutes(),
  ss: (date) => date.getSeconds(),
}

/**
 * A date as the app writes it in every language, in the phone's time zone: "2026/06/01", or
 * "2026/06/01 09:30". `readInstant` reads what the back end sends.
 */
export function formatDate(
  date: Date,
  pattern: 'yyyy/MM/dd' | 'yyyy/MM/dd HH:mm' | 'yyyy-MM-dd' | 'yyyy-MM-dd HH:mm:ss' = 'yyyy/MM/dd',
): string {
  return pattern.replace(/yyyy|MM|dd|HH|mm|ss/g, (part) =>
    String(parts[part]!(date)).padStart(part.length, '0'),
  )
}
