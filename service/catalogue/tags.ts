/*
 * Holds the catalogue's tags as one constant list, each an id with its label in four languages.
 * The type of the ids is read off that list, so adding or renaming a tag changes both at once.
 * `Work.tags` refers to tags by these ids.
 */
import type { Tag } from './types'

/**
 * `as const` keeps each id a literal; widened to string, `TagId` would accept any text.
 * `satisfies` checks the entries against `Tag` without that widening.
 */
export const tags = [
  {
    id: 'contract',
    label: { ja: '契約結婚', en: 'Contract marriage', ko: '계약 결혼', 'zh-Hant': '契約婚姻' },
  },
  { id: 'rich', label: { ja: '御曹司', en: 'Heirs and heiresses', ko: '재벌', 'zh-Hant': '豪門' } },
  {
    id: 'secret',
    label: { ja: '正体を隠す', en: 'Hidden identity', ko: '숨긴 정체', 'zh-Hant': '隱藏身分' },
  },
  { id: 'betrayal', label: { ja: '裏切り', en: 'Betrayal', ko: '배신', 'zh-Hant': '背叛' } },
  { id: 'twist', label: { ja: 'どんでん返し', en: 'Big twist', ko: '반전', 'zh-Hant': '大反轉' } },
  {
    id: 'rebirth',
    label: { ja: '転生・やり直し', en: 'Second life', ko: '환생', 'zh-Hant': '重生' },
  },
  {
    id: 'time',
    label: { ja: '時を超える', en: 'Across time', ko: '타임슬립', 'zh-Hant': '穿越時空' },
  },
  { id: 'memory', label: { ja: '記憶', en: 'Memory', ko: '기억', 'zh-Hant': '記憶' } },
  { id: 'bl', label: { ja: 'BL', en: 'Boys’ love', ko: 'BL', 'zh-Hant': 'BL' } },
  {
    id: 'tears',
    label: { ja: '泣ける', en: 'Have a tissue ready', ko: '눈물', 'zh-Hant': '催淚' },
  },
  { id: 'laugh', label: { ja: '笑える', en: 'Funny', ko: '코믹', 'zh-Hant': '爆笑' } },
  { id: 'chills', label: { ja: 'ぞっとする', en: 'Chills', ko: '소름', 'zh-Hant': '毛骨悚然' } },
  { id: 'food', label: { ja: 'ごはん', en: 'Food', ko: '음식', 'zh-Hant': '美食' } },
  { id: 'school', label: { ja: '学園', en: 'School', ko: '학원', 'zh-Hant': '校園' } },
  {
    id: 'night',
    label: { ja: '夜ふかし向け', en: 'For late nights', ko: '심야용', 'zh-Hant': '深夜必看' },
  },
  { id: 'underdog', label: { ja: '下剋上', en: 'Underdog', ko: '역전극', 'zh-Hant': '逆襲' } },
  { id: 'healing', label: { ja: '癒やし', en: 'Comfort', ko: '힐링', 'zh-Hant': '療癒' } },
] as const satisfies Tag[]

/**
 * A union of the ids: 'contract' | 'rich' and so on. `Work.tags` is a plain string[], so a
 * misspelt id there still compiles.
 */
export type TagId = (typeof tags)[number]['id']
