import { clips, type ClipName } from './clips'
import { episodeName } from './episodeName'
import { people, type PersonKey } from './people'
import type { TagId } from './tags'
import type {
  Episode,
  LocalText,
  Offer,
  Person,
  PricingGroup,
  Provider,
  Season,
  Work,
} from './types'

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
  provider?: Provider
  isKorea19?: boolean
  isCaptionDefault?: boolean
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
  /** How the episodes after the free ones open, until the last few, which only coins open. */
  afterFree?: Ticket
  /** How many of the last episodes are still to come, one a day. */
  toCome?: number
  making?: { episodes: number; titles: Record<number, Pair>; clips?: ClipName[] }
}

/** Where the draft doesn't say it, the first half opens both ways and the rest by waiting. */
type Ticket = 'wait' | 'ad' | 'both'

const text = ([ja, en]: Pair): LocalText => ({ ja, en })

export function workOf(draft: Draft): Work {
  return {
    id: draft.id,
    name: text(draft.name),
    hook: text(draft.hook),
    genres: draft.genres,
    tags: draft.tags,
    people: peopleOf(draft),
    provider: draft.provider,
    isKorea19: draft.isKorea19 ?? false,
    isCaptionDefault: draft.isCaptionDefault ?? false,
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
    adsPerDay: 3,
    favourites: Math.round(all * 27.3),
    views: { day: day * 1000, all: all * 1000 },
    credits: creditsOf(draft),
    episodes: episodesOf(draft, season, id),
  }
  if (!season.making) return [main]
  const { episodes, titles, clips = draft.clips } = season.making
  const making: SeasonDraft = { ...season, episodes, titles, free: episodes }
  const makingId = `${id}-making`
  return [
    main,
    {
      ...main,
      id: makingId,
      type: 'MAKING',
      name: { ja: `${main.name.ja} メイキング`, en: `${main.name.en}: The Making` },
      episodes: episodesOf({ ...draft, clips }, making, makingId),
    },
  ]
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
  const lastReleased = season.episodes - (season.toCome ?? 0)
  return Array.from({ length: season.episodes }, (_, index) => {
    const number = index + 1
    const clip = draft.clips[index % draft.clips.length]!
    const stills = clips[clip].stills
    return {
      id: `${seasonId}-e${number}`,
      number,
      name: text(season.titles[number] ?? episodeName(draft.motifs, number, season.episodes)),
      offers: offersOf(season, number),
      clip,
      videoLength: clips[clip].length,
      thumbnail: stills[Math.floor(index / draft.clips.length) % stills.length]!,
      releasedDaysAgo: number > lastReleased ? lastReleased - number : season.daysAgo,
    }
  })
}

/** Group B has fewer free episodes, and cheaper ones. */
function offersOf(season: SeasonDraft, number: number): Record<PricingGroup, Offer> {
  const { free = 5, episodes } = season
  const isFinale = number > episodes - 5
  return {
    A: offerOf(season, number, free, isFinale ? 80 : 60),
    B: offerOf(season, number, free < episodes ? free - 2 : free, isFinale ? 60 : 40),
  }
}

function offerOf(
  { afterFree, episodes }: SeasonDraft,
  number: number,
  free: number,
  price: number,
): Offer {
  if (number <= free) return { price: 0, isFree: true, isWaitFree: false, isCommercialFree: false }
  const ticket =
    number > episodes - 6 ? 'none' : (afterFree ?? (number * 2 <= episodes ? 'both' : 'wait'))
  return {
    price,
    isFree: false,
    isWaitFree: ticket === 'wait' || ticket === 'both',
    isCommercialFree: ticket === 'ad' || ticket === 'both',
  }
}
