/*
 * Lists the genres with a label in each of the four languages and a place in the order. The names
 * are the keys that link a work to its genre: drafts carry them in their genres, and ranking()
 * compares them as exact strings.
 */
import type { Genre } from './types'

/**
 * "all_genre" is no genre of a work but the name ranking() takes to mean no filter, so renaming it
 * here alone would leave that ranking empty. The order values run from 0 to 10 in step with the
 * array; move both together when adding a genre between others.
 */
export const genres: Genre[] = [
  { name: 'all_genre', label: { ja: '総合', en: 'All', ko: '종합', 'zh-Hant': '綜合' }, order: 0 },
  {
    name: 'romance',
    label: { ja: '恋愛', en: 'Romance', ko: '로맨스', 'zh-Hant': '愛情' },
    order: 1,
  },
  {
    name: 'revenge',
    label: { ja: '復讐', en: 'Revenge', ko: '복수', 'zh-Hant': '復仇' },
    order: 2,
  },
  {
    name: 'suspense',
    label: { ja: 'サスペンス', en: 'Suspense', ko: '서스펜스', 'zh-Hant': '懸疑' },
    order: 3,
  },
  {
    name: 'fantasy',
    label: { ja: 'ファンタジー', en: 'Fantasy', ko: '판타지', 'zh-Hant': '奇幻' },
    order: 4,
  },
  {
    name: 'workplace',
    label: { ja: 'お仕事', en: 'Work', ko: '직장', 'zh-Hant': '職場' },
    order: 5,
  },
  {
    name: 'period',
    label: { ja: '時代劇', en: 'Period', ko: '시대극', 'zh-Hant': '古裝' },
    order: 6,
  },
  { name: 'family', label: { ja: '家族', en: 'Family', ko: '가족', 'zh-Hant': '家庭' }, order: 7 },
  { name: 'youth', label: { ja: '青春', en: 'Youth', ko: '청춘', 'zh-Hant': '青春' }, order: 8 },
  {
    name: 'horror',
    label: { ja: 'ホラー', en: 'Horror', ko: '호러', 'zh-Hant': '恐怖' },
    order: 9,
  },
  { name: 'scifi', label: { ja: 'SF', en: 'Sci-fi', ko: 'SF', 'zh-Hant': '科幻' }, order: 10 },
]
