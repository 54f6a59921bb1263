/*
 * Ranks the main seasons by views and sets beside each its rank at an earlier time. The seasons
 * are gathered once, then sorted twice, by current and by earlier views, and the place in the
 * second order becomes previousRank. Nothing is cached, so each call works from the views in works
 * at that moment.
 */
import type { LocalText, RankedSeason, Season } from './types'
import { works } from './works'

/**
 * ranking() takes its remarks from this table, by season id. Most seasons may have none, and their
 * comment is then undefined.
 */
const comments: Record<string, LocalText> = {
  'divorce-day-1': {
    ja: '1話の最後の一言で、全員が続きを押しました。',
    en: 'One line at the end of episode 1, and everybody pressed “next”.',
  },
  'seven-keys-2': {
    ja: '元妻七人の作戦会議が痛快。前作未見でも大丈夫。',
    en: 'Seven ex-wives and a plan. You need not have seen the first season.',
  },
  'fox-magistrate-1': {
    ja: '油揚げ半分で泣くとは思いませんでした。',
    en: 'We did not expect to cry over half a tofu.',
  },
  'dragon-accountant-3': {
    ja: '笑って最後の2話でハンカチ。',
    en: 'Laughter, until two episodes before the end.',
  },
  'forty-nine-lunches-1': {
    ja: '朝の電車では見ないでください。',
    en: 'Not for the morning train.',
  },
  'march-wife-1': {
    ja: '30話で、すべての場面の意味が変わります。',
    en: 'Episode 30 changes what you have seen so far.',
  },
}

/** Main seasons of one genre, or of all with "all_genre", most watched first. */
export function ranking(genre: string, period: 'day' | 'all'): RankedSeason[] {
  // Works are filtered by genre and their seasons by type, so a work in several genres appears in
  // each of those rankings. An unknown genre gives an empty list, not an error.
  const seasons = works
    .filter(({ genres }) => genre === 'all_genre' || genres.includes(genre))
    .flatMap((work) => work.seasons.filter(({ type }) => type === 'MAIN'))
  const now = ({ views }: Season) => (period === 'day' ? views.day : views.all)
  // For the day, the count of the day before is known. For all time, the earlier total is
  // estimated by taking off seven days at today's rate: 5000 views in all with 100 today gives
  // 4300.
  const before = ({ views }: Season) =>
    period === 'day' ? views.dayBefore : views.all - views.day * 7
  // toSorted() returns a new array and leaves seasons as it was, so both orders start from the
  // same list and ties keep the order of works. A season with 5000 in all and 100 today counts as
  // 4300 before; one with 4900 and 10 counts as 4830. The first now leads but has previousRank 2.
  const previous = seasons.toSorted((a, b) => before(b) - before(a))
  // Ranks run from 1 without gaps, so equal views still get different ranks. indexOf() compares
  // objects by identity, which works because both sorted arrays hold the same season objects;
  // copying the seasons in between would give -1 and a previousRank of 0.
  return seasons
    .toSorted((a, b) => now(b) - now(a))
    .map((season, index) => ({
      rank: index + 1,
      previousRank: previous.indexOf(season) + 1,
      season,
      comment: comments[season.id],
    }))
}
