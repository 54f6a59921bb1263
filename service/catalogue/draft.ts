import { clips, type ClipName } from './clips'
import { episodeName } from './episodeName'
import { people, type PersonKey } from './people'
import type { TagId } from './tags'
import type { Access, Episode, LocalText, Person, Season, Work } from './types'

/** Japanese, then English. */
export type Pair = [ja: string, en: string]

/** What an editor writes about a work; `workOf` makes the whole of it. */
export interface Draft {
  id: string
  name: Pair
  hook: Pair
  genres: string[]
  tags: TagId[]
  /** Lead first, with the names of their parts. */
  cast: [PersonKey, Pair][]
  director: PersonKey
  writer: PersonKey
  /** Things and places of the story, from which unnamed episodes take their titles. */
  motifs: Pair[]
  clips: ClipName[]
  seasons: SeasonDraft[]
}

export interface SeasonDraft {
  /** Added to the work's name, where there is more than one season. */
  subtitle?: Pair
  story: Pair
  episodes: number
  /** By episode number. */
  titles: Record<number, Pair>
  daysAgo: number
  /** In thousands: of the last day, of all time. */
  views: [day: number, all: number]
  free?: number
  /** How the episodes after the free ones open, until the last few that cost coins. */
  afterFree?: Access
  making?: { episodes: number; titles: Record<number, Pair> }
}

const text = ([ja, en]: Pair): LocalText => ({ ja, en })

export function workOf(draft: Draft): Work {
  return {
    id: draft.id,
    name: text(draft.name),
    hook: text(draft.hook),
    genres: draft.genres,
    tags: draft.tags,
    people: peopleOf(draft),
    seasons: draft.seasons.flatMap((season, index) => seasonsOf(draft, season, index + 1)),
  }
}

function peopleOf(draft: Draft): Person[] {
  const person = (key: PersonKey, role: LocalText): Person => ({
    id: key,
    name: people[key],
    role,
    portrait: `people/${key}.webp`,
  })
  return [
    ...draft.cast.map(([key, [ja, en]]) => person(key, { ja: `${ja} 役`, en })),
    person(draft.director, { ja: '監督', en: 'Director', ko: '감독', 'zh-Hant': '導演' }),
    person(draft.writer, { ja: '脚本', en: 'Screenplay', ko: '각본', 'zh-Hant': '編劇' }),
  ]
}

function seasonsOf(draft: Draft, season: SeasonDraft, number: number): Season[] {
  const id = `${draft.id}-${number}`
  const [day, all] = season.views
  const main: Season = {
    id,
    workId: draft.id,
    number,
    type: 'MAIN',
    name: season.subtitle
      ? {
          ja: `${draft.name[0]} ${season.subtitle[0]}`,
          en: `${draft.name[1]}: ${season.subtitle[1]}`,
        }
      : text(draft.name),
    description: text(season.story),
    poster: `posters/${id}.webp`,
    logo: `logos/${id}.webp`,
    diagram: `diagrams/${draft.id}.webp`,
    releasedDaysAgo: season.daysAgo,
    waitSeconds: 23 * 60 * 60,
    adsPerDay: 5,
    favourites: Math.round(all * 27.3),
    views: { day: day * 1000, dayBefore: dayBefore(day, season.daysAgo, id), all: all * 1000 },
    credits: creditsOf(draft),
    episodes: episodesOf(draft, season, id),
  }
  if (!season.making) return [main]
  const { episodes, titles } = season.making
  const making: SeasonDraft = { ...season, episodes, titles, free: episodes }
  const makingId = `${id}-making`
  return [
    main,
    {
      ...main,
      id: makingId,
      type: 'MAKING',
      name: { ja: `${main.name.ja} メイキング`, en: `${main.name.en}: The Making` },
      episodes: episodesOf(draft, making, makingId),
    },
  ]
}

/** New seasons climb; the others wander a little. */
function dayBefore(day: number, daysAgo: number, id: string): number {
  return Math.round(day * 1000 * (daysAgo < 10 ? 0.6 : 0.85 + (id.length % 7) * 0.05))
}

function creditsOf(draft: Draft): LocalText {
  const line = (language: 'ja' | 'en') =>
    peopleOf(draft)
      .map(({ name, role }) =>
        language === 'ja' ? `${role.ja}:${name.ja}` : `${role.en}: ${name.en}`,
      )
      .join('\n')
  return { ja: line('ja'), en: line('en') }
}

function episodesOf(draft: Draft, season: SeasonDraft, seasonId: string): Episode[] {
  return Array.from({ length: season.episodes }, (_, index) => {
    const number = index + 1
    const access = accessOf(season, number)
    const clip = draft.clips[index % draft.clips.length]!
    const stills = clips[clip].stills
    return {
      id: `${seasonId}-e${number}`,
      number,
      name: text(season.titles[number] ?? episodeName(draft.motifs, number, season.episodes)),
      access,
      price: access === 'free' ? 0 : number > season.episodes - 5 ? 80 : 60,
      clip,
      videoLength: clips[clip].length,
      thumbnail: stills[Math.floor(index / draft.clips.length) % stills.length]!,
      releasedDaysAgo: season.daysAgo,
    }
  })
}

function accessOf({ free = 5, afterFree = 'wait', episodes }: SeasonDraft, number: number): Access {
  if (number <= free) return 'free'
  return number > episodes - 6 ? 'coins' : afterFree
}
