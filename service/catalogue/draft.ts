import { clips, type ClipName } from './clips'
import { episodeName } from './episodeName'
import { people, type PersonKey } from './people'
import type { TagId } from './tags'
import type {
  Episode,
  Language,
  LocalText,
  Offer,
  Person,
  PricingGroup,
  Provider,
  Season,
  Wording,
  Work,
} from './types'

/** What an editor writes about a work; `workOf` makes the whole of it. */
export interface Draft {
  id: string
  name: Wording
  hook: Wording
  genres: string[]
  tags: TagId[]
  /** Lead first, with the names of their parts. */
  cast: [PersonKey, Wording][]
  director: PersonKey
  writer: PersonKey
  /** Things and places of the story, from which unnamed episodes take their titles. */
  motifs: Wording[]
  clips: ClipName[]
  provider?: Provider
  isKorea19?: boolean
  isCaptionDefault?: boolean
  seasons: SeasonDraft[]
}

export interface SeasonDraft {
  /** Added to the work's name, where there is more than one season. */
  subtitle?: Wording
  story: Wording
  episodes: number
  /** By episode number. */
  titles: Record<number, Wording>
  daysAgo: number
  /** In thousands: of the last day, of all time. */
  views: [day: number, all: number]
  free?: number
  /** How the episodes after the free ones open, until the last few, which only coins open. */
  afterFree?: Ticket
  /** How many of the last episodes are still to come, one a day. */
  toCome?: number
  making?: { episodes: number; titles: Record<number, Wording>; clips?: ClipName[] }
}

/** Where the draft doesn't say it, the first half opens both ways and the rest by waiting. */
type Ticket = 'wait' | 'ad' | 'both'

const text = ([ja, en, ko, zhHant]: Wording): LocalText => ({ ja, en, ko, 'zh-Hant': zhHant })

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
    ...draft.cast.map(([key, [ja, en, ko, zhHant]]) =>
      person(key, { ja: `${ja} 役`, en, ko: `${ko} 역`, 'zh-Hant': `飾 ${zhHant}` }),
    ),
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
    name: text(nameOf(draft, season)),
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
      name: text(
        withSubtitle(nameOf(draft, season), ['メイキング', 'The Making', '메이킹', '幕後花絮']),
      ),
      episodes: episodesOf({ ...draft, clips }, making, makingId),
    },
  ]
}

const nameOf = ({ name }: Draft, { subtitle }: SeasonDraft): Wording =>
  subtitle ? withSubtitle(name, subtitle) : name

const withSubtitle = (name: Wording, subtitle: Wording): Wording => [
  `${name[0]} ${subtitle[0]}`,
  `${name[1]}: ${subtitle[1]}`,
  `${name[2]}: ${subtitle[2]}`,
  `${name[3]}：${subtitle[3]}`,
]

function creditsOf(draft: Draft): LocalText {
  const people = peopleOf(draft)
  const lines = (language: Language, colon: string) =>
    people.map(({ name, role }) => `${role[language]}${colon}${name[language]}`).join('\n')
  return {
    ja: lines('ja', ':'),
    en: lines('en', ': '),
    ko: lines('ko', ': '),
    'zh-Hant': lines('zh-Hant', '：'),
  }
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
