/*
 * Builds the sections of a screen from three remote settings, each a JSON text. One lists section
 * ids for each display type, the other two hold the sections with tiles and those with banners.
 * The ids are read first, then both kinds go into one map, from which the sections are picked in
 * the order of the ids.
 */
import type { App } from '../../core/app'
import { remoteSetting, type RemoteSetting } from '../../core/remoteSettings'
import { union } from '../../models/data'
import {
  initially,
  key,
  list,
  mapOf,
  optional,
  readRecord,
  record,
  text,
  type Kind,
  type RecordOf,
} from '../../models/record'
import { present } from '../../net/exceptions'

export const TilesDisplayTypeItem = record('TilesDisplayTypeItem', {
  workId: key('work_id', text),
  name: initially('', text),
  thumbnailUrl: key('thumbnail_url', text),
})
/**
 * Value and type share a name: the value describes how a record is read, the type what comes out.
 */
export type TilesDisplayTypeItem = RecordOf<typeof TilesDisplayTypeItem>

export const BannerDisplayTypeItem = record('BannerDisplayTypeItem', {
  imageUrl: key('image_url', text),
  deepLink: key('deep_link', text),
})
export type BannerDisplayTypeItem = RecordOf<typeof BannerDisplayTypeItem>

/**
 * Shared by the finished sections and the masters they are read from, so both keep the same
 * fields.
 */
const section = { id: text, sectionTitle: initially('', key('section_title', text)) }

/** A section that the service puts on a screen without a release. */
export const DisplayType = union('DisplayType', {
  tiles: { ...section, tiles: list(TilesDisplayTypeItem) },
  banners: { ...section, banners: list(BannerDisplayTypeItem) },
})
export type DisplayType = RecordOf<typeof DisplayType>

const DisplayTypeMaster = mapOf(list(text))

const TileMaster = record('TileMaster', {
  tiles: list(record({ ...section, items: optional(list(TilesDisplayTypeItem)) })),
})

const BannerMaster = record('BannerMaster', {
  banners: list(record({ ...section, items: optional(list(BannerDisplayTypeItem)) })),
})

/** The sections of a display type, in their order. Throws when the service has written one wrongly. */
export function getDisplayTypes(app: App, id: string): readonly DisplayType[] {
  // A display type without sections ends here, before the other two settings are read, so an error
  // in those can't throw for it.
  const sectionIds = readMaster(app, 'display_type_master', DisplayTypeMaster)?.[id] ?? []
  if (sectionIds.length === 0) return []
  const tiles = readMaster(app, 'tile_display_type_master', TileMaster)?.tiles ?? []
  const banners = readMaster(app, 'banner_display_type_master', BannerMaster)?.banners ?? []
  // The kind is part of the key, because both kinds may use the same id: 7 can stand for "tiles 7"
  // and "banners 7". Within one kind, a later section replaces an earlier one with the same id.
  const sections = new Map<string, DisplayType>()
  for (const { items, ...tile } of tiles)
    sections.set(`tiles ${tile.id}`, { kind: 'tiles', ...tile, tiles: present(items) })
  for (const { items, ...banner } of banners)
    sections.set(`banners ${banner.id}`, { kind: 'banners', ...banner, banners: present(items) })
  // An id found in both kinds gives its tiles first, then its banners; one found in neither adds
  // nothing. With the ids 7 and 9, everything of 7 comes before 9.
  return sectionIds.flatMap((sectionId) =>
    ['tiles', 'banners'].flatMap((kind) => sections.get(`${kind} ${sectionId}`) ?? []),
  )
}

/**
 * An empty setting counts as absent and gives undefined. Any other text must be valid JSON, or
 * JSON.parse throws through to the caller of getDisplayTypes.
 */
function readMaster<T>(app: App, setting: RemoteSetting & `${string}_master`, as: Kind<T>) {
  const json = remoteSetting(app, setting)
  return json === '' ? undefined : readRecord(as, JSON.parse(json))
}
