/** What a planned notification is, by its id. */
export function localPushLabel(id: number): string {
  if (id === 10_100) return 'Push1 DailyBonus Reset (repeating daily)'
  if (id === 10_200) return 'Push2 CMFree Reset'
  if (id > 10_300 && id <= 10_331) return `Push3 DailyBonus Reminder  slot ${id}`
  if (id > 10_400 && id <= 10_431) return `Push4 CMFree Reminder  slot ${id}`
  return `Unknown  id=${id}`
}
