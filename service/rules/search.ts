import { genres } from '../catalogue/genres'
import type { PersonKey } from '../catalogue/people'
import { nameReadings, titleReadings } from '../catalogue/readings'
import { tags } from '../catalogue/tags'
import type { LocalText, Season, Work } from '../catalogue/types'
import { works } from '../catalogue/works'

/**
 * Main seasons in which every word of the keyword is found, in any language: those with the words in
 * their title first, then by the people in them and what they are about, then by their story.
 */
export function findSeasons(keyword: string): readonly Season[] {
  const words = plain(keyword).split(' ').filter(Boolean)
  if (words.length === 0) return []
  index ??= works.flatMap(entriesOf)
  return index
    .map((entry) => ({ entry, score: scoreOf(entry, words) }))
    .filter(({ score }) => score > 0)
    .toSorted((a, b) => b.score - a.score || b.entry.season.views.all - a.entry.season.views.all)
    .map(({ entry }) => entry.season)
}

interface Entry {
  readonly season: Season
  readonly title: string
  readonly subject: string
  readonly story: string
}

let index: readonly Entry[] | undefined

function entriesOf(work: Work): Entry[] {
  const labels = [
    ...genres.filter(({ name }) => work.genres.includes(name)),
    ...tags.filter(({ id }) => work.tags.includes(id)),
  ].map(({ label }) => label)
  const people = work.people.flatMap(({ id, name, role }) => [
    ...textsOf(name, role),
    nameReadings[id as PersonKey],
  ])
  const subject = searchable(...textsOf(...labels), ...people)
  return work.seasons
    .filter(({ type }) => type === 'MAIN')
    .map((season) => ({
      season,
      title: searchable(
        ...textsOf(work.name, season.name),
        titleReadings[work.id] ?? '',
        titleReadings[season.id] ?? '',
      ),
      subject,
      story: searchable(...textsOf(work.hook, season.description)),
    }))
}

const textsOf = (...texts: LocalText[]): string[] => texts.flatMap((text) => Object.values(text))

/** Each text once as it is and once without spaces, which nobody types between Japanese words. */
const searchable = (...texts: string[]): string =>
  texts.map((text) => ` ${plain(text)} | ${plain(text).replaceAll(' ', '')} |`).join('')

function scoreOf({ title, subject, story }: Entry, words: readonly string[]): number {
  let score = 0
  for (const word of words) {
    if (title.includes(` ${word}`)) score += 100
    else if (has(title, word)) score += 80
    else if (subject.includes(` ${word} `)) score += 20
    else if (has(subject, word)) score += 10
    else if (has(story, word)) score += 1
    else return 0
  }
  return score
}

/** Latin words are found by their beginning, the others anywhere. */
const has = (text: string, word: string): boolean =>
  text.includes(/^[\p{Script=Latin}\d]/u.test(word) ? ` ${word}` : word)

/** Without case, width, signs and the difference between the two kinds of kana. */
function plain(text: string): string {
  return text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60))
    .replace(/['’]/g, '')
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .trim()
}
