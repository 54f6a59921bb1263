/*
 * Turns a flat log of network calls into groups, one for each pair of viewer and episode. Calls
 * are filtered by method, address and time, and their bodies are read as unknown data. Matching
 * events are collected in a map, then the sends within a group are sorted, and the groups after
 * them.
 */
import type { NetworkCall } from '../../net/networkLog'
import { isSuccess } from '../../net/remoteCall'

export interface EpisodeViewSend {
  readonly sentAt: Date
  readonly properties: ReadonlyMap<string, string>
  /** Undefined when the call failed. */
  readonly status?: number
}

/** What was sent for one viewer and one episode, the latest first. */
export interface EpisodeViewGroup {
  readonly userId: string
  readonly episodeId: string
  readonly sends: readonly EpisodeViewSend[]
}

/**
 * Stands in for a missing viewer or episode id, so events without one still show up, together in a
 * shared group.
 */
export const unknown = '不明'

/** Finds the "episode_view" events among the app's calls; the group with the latest one comes first. */
export function groupEpisodeViewSends(
  calls: readonly NetworkCall[],
  url: string,
  since: Date | null,
): readonly EpisodeViewGroup[] {
  const groups = new Map<string, { userId: string; episodeId: string; sends: EpisodeViewSend[] }>()
  for (const { method, url: to, requestedAt: sentAt, requestBody, status = 0 } of calls) {
    // A call made exactly at `since` is kept, and null sets no limit.
    if (method !== 'POST' || to !== url || (since && sentAt < since)) continue
    const body = asObject(requestBody)
    const userId = String(body.user_id ?? unknown)
    for (const event of asList(body.events).map(asObject)) {
      if (event.event_name !== 'episode_view') continue
      const properties = readItems(event.items)
      const episodeId = properties.get('episode_id') ?? unknown
      // The pair is written as JSON to keep its parts apart: joined plainly, "1" with "23" and
      // "12" with "3" would both give "123".
      const key = JSON.stringify([userId, episodeId])
      const group = groups.get(key) ?? { userId, episodeId, sends: [] }
      group.sends.push({ sentAt, properties, status: isSuccess(status) ? status : undefined })
      groups.set(key, group)
    }
  }
  // This has to come before the groups are sorted, because that step takes sends[0] for the
  // latest. A group is created together with its first send, so sends[0] exists.
  for (const { sends } of groups.values()) sends.sort(latestFirst)
  return [...groups.values()].sort((one, other) => latestFirst(one.sends[0]!, other.sends[0]!))
}

const latestFirst = (one: EpisodeViewSend, other: EpisodeViewSend) =>
  other.sentAt.getTime() - one.sentAt.getTime()

function readItems(items: unknown): ReadonlyMap<string, string> {
  // Of items with the same key the last one wins. Null values are dropped, so an episode_id of
  // null ends as `unknown` and not as the text "null".
  return new Map(
    asList(items)
      .map(asObject)
      .filter(({ key, value }) => typeof key === 'string' && value != null)
      .map(({ key, value }) => [String(key), String(value)]),
  )
}

/**
 * Both helpers turn a value of the wrong shape into an empty one, so a malformed body yields no
 * events instead of an exception.
 */
const asList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : [])
const asObject = (value: unknown): Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {}
