import { inLanguage, lettered, seasonsById } from './catalogue/catalogue'
import { collections } from './catalogue/collections'
import type { Language, LocalText, MediaPath } from './catalogue/types'

/** The sections that stand on each screen beside its own, in their order. */
const displayTypes: Readonly<Record<string, readonly string[]>> = {
  search: ['one-evening', 'specials', 'hungry'],
}

/** The display type that all viewers have on a screen, if it has one. */
export const displayTypeOf = (screen: string): string | undefined =>
  Object.hasOwn(displayTypes, screen) ? `${screen}-standard` : undefined

interface Banner {
  readonly image: MediaPath
  readonly link: string
  /** Outside Japan, where there are no rankings. */
  readonly linkAbroad?: string
}

interface BannerSection {
  readonly id: string
  readonly title: LocalText
  readonly banners: readonly Banner[]
}

const bannerSections: readonly BannerSection[] = [
  {
    id: 'specials',
    title: { ja: '編集部の特集', en: 'Our Specials', ko: '에디터 특집', 'zh-Hant': '編輯特輯' },
    banners: [
      {
        image: 'banners/memory-pawnshop.webp',
        link: 'com.kinso.dorv://workdetail?workid=memory-pawnshop',
      },
      {
        image: 'banners/seven-keys.webp',
        link: 'com.kinso.dorv://ranking?genre=horror&period=all',
        linkAbroad: 'com.kinso.dorv://workdetail?workid=seven-keys',
      },
    ],
  },
]

const tileSections = collections.filter(({ id }) => ['one-evening', 'hungry'].includes(id))

const languages: Readonly<Record<string, Language>> = { KR: 'ko', US: 'en', TW: 'zh-Hant' }

/**
 * What clients are told beside the API, as texts. Like the rest of the service it speaks the language
 * of the country.
 */
export function remoteConfiguration(origin: string, country: string): Record<string, string> {
  const language = languages[country] ?? 'ja'
  const address = (path: MediaPath) => `${origin}/media/${lettered(path, language)}`
  const masters = {
    display_type_master: Object.fromEntries(
      Object.entries(displayTypes).map(([screen, sections]) => [displayTypeOf(screen), sections]),
    ),
    tile_display_type_master: {
      tiles: tileSections.map(({ id, title, seasonIds }) => ({
        id,
        section_title: inLanguage(title, language),
        items: seasonIds.map((seasonId) => {
          const { workId, name, poster } = seasonsById.get(seasonId)!
          return {
            work_id: workId,
            name: inLanguage(name, language),
            thumbnail_url: address(poster),
          }
        }),
      })),
    },
    banner_display_type_master: {
      banners: bannerSections.map(({ id, title, banners }) => ({
        id,
        section_title: inLanguage(title, language),
        items: banners.map(({ image, link, linkAbroad = link }) => ({
          image_url: address(image),
          deep_link: country === 'JP' ? link : linkAbroad,
        })),
      })),
    },
  }
  const texts = Object.entries(masters).map(([name, value]) => [name, JSON.stringify(value)])
  return { show_daily_bonus_entry: 'true', ...Object.fromEntries(texts) }
}
