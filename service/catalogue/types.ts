export interface LocalText {
  ja: string
  en: string
  ko: string
  'zh-Hant': string
}

export type Language = keyof LocalText

/** The same in every language. */
export type Wording = [ja: string, en: string, ko: string, zhHant: string]

/** A path below `service/media/`, such as "posters/rain-letter-1.webp". */
export type MediaPath = string

export interface Genre {
  /** The key that rankings are asked by. "all_genre" is the ranking over all genres. */
  name: string
  label: LocalText
  order: number
}

export interface Tag {
  id: string
  label: LocalText
}

export interface Person {
  id: string
  name: LocalText
  role: LocalText
  portrait: MediaPath
}

/** The group of the pricing experiment that a viewer is in: A keeps the prices, B tries new ones. */
export type PricingGroup = 'A' | 'B'

/** How a viewer without a subscription opens an episode. What is not free can always be bought. */
export interface Offer {
  /** In coins; 0 for a free episode. */
  price: number
  isFree: boolean
  /** By the season's waiting ticket. */
  isWaitFree: boolean
  /** By one of the season's rewarded ads of the day. */
  isCommercialFree: boolean
}

export interface Episode {
  /** Season id, "-e" and the number: "rain-letter-1-e12". */
  id: string
  number: number
  name: LocalText
  offers: Record<PricingGroup, Offer>
  /** A key of `clips`. */
  clip: string
  /** In whole seconds, the length of the clip. */
  videoLength: number
  /** A moment of the clip. */
  thumbnail: MediaPath
  /** Below 0 for one that is still to come. */
  releasedDaysAgo: number
}

export interface Season {
  /** Work id, "-" and the number; a making-of season ends in "-making". */
  id: string
  workId: string
  /** A making-of season has the number of the main season that it belongs to. */
  number: number
  type: 'MAIN' | 'MAKING'
  name: LocalText
  description: LocalText
  /** Portrait, 600 × 850; faces in the middle. */
  poster: MediaPath
  /** The title lettering alone, on a transparent ground. */
  logo: MediaPath
  /** Who is who, landscape. */
  diagram: MediaPath
  /** Counted back from today, so that the catalogue never grows old. */
  releasedDaysAgo: number
  /** The recovery time of one waiting ticket. */
  waitSeconds: number
  /** How many rewarded ads a viewer may watch for this season in a day. */
  adsPerDay: number
  /** How many viewers have it among their favourites when the service starts. */
  favourites: number
  /** On a common day and in all; the rankings follow from them. */
  views: { day: number; all: number }
  credits: LocalText
  episodes: Episode[]
}

export interface Work {
  id: string
  name: LocalText
  /** One sentence for cards and pop-ups. */
  hook: LocalText
  /** Genre names; the first is the main one. The work is ranked in all of them. */
  genres: string[]
  /** Ids of `tags`. */
  tags: string[]
  people: Person[]
  /** Who made it, with a line and a link that stand below its episodes. */
  provider?: Provider
  /** In Korea only for viewers of 19 and over. */
  isKorea19: boolean
  /** Whether its captions are on until the viewer turns them off. */
  isCaptionDefault: boolean
  /** In the order of their numbers, a making-of after its main season. */
  seasons: Season[]
}

export interface Provider {
  name: LocalText
  description: LocalText
  url: string
}

export interface Banner {
  id: string
  /** Landscape, 1120 × 630. */
  image: MediaPath
  target:
    | { kind: 'season'; seasonId: string; workId: string }
    | { kind: 'news'; newsId: string }
    /** One that begins with "/" is a page of the service. */
    | { kind: 'url'; url: string }
}

/** A picture over the home, portrait, 640 × 860. */
export type Popup = Banner

export interface NewsItem {
  id: string
  title: LocalText
  /** HTML: paragraphs, lists, links. */
  body: LocalText
  image?: MediaPath
  releasedDaysAgo: number
}

/** Runs without end: each viewer who joins has its seasons free for `durationSeconds`. */
export interface FreePromo {
  id: string
  name: LocalText
  note: LocalText
  pattern: 'singleColumn' | 'twoColumns'
  durationSeconds: number
  seasonIds: string[]
}

export interface Clip {
  /** In whole seconds. */
  length: number
  /** 9:16; else 16:9, as are its pictures. */
  isPortrait: boolean
  hls: MediaPath
  dash: MediaPath
  /** Its picture alone, in a small size. */
  preview: MediaPath
  /** Its first frame, which is seen until it moves. */
  loadingImage: MediaPath
  /** Moments of it. */
  stills: MediaPath[]
  captions: Record<Language, MediaPath>
}

export interface RankedSeason {
  rank: number
  previousRank: number
  season: Season
  /** What an editor says about it. */
  comment?: LocalText
}

/** A row of the home that an editor put together. */
export interface Collection {
  id: string
  title: LocalText
  seasonIds: string[]
}
