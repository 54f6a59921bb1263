/*
 * Finds the words a screen reader speaks for a banner or picture. `workNamesIn` gathers titles by
 * id from the loaded sections of a tab, and `useDestinationName` looks them up through the
 * `WorkNames` context. The default context is an empty map, so without a provider a work is called
 * by its number.
 */
import { createContext, useContext } from 'react'

import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { parseDeepLink } from '../../../navigation/deepLinkDestination'
import type { TopicDestination, TopicSection } from '../topicSection'

/** The names of a tab's works and seasons by their ids. */
export const WorkNames = createContext<ReadonlyMap<string, string>>(new Map())

export function workNamesIn(sections: readonly TopicSection[]): ReadonlyMap<string, string> {
  const names = new Map<string, string>()
  for (const { items } of sections)
    for (const { destination } of items.value) {
      // An episode has both names, and its work gets the season's name first. The check for
      // `workName` must come after this one, so that the work's own name replaces it.
      if ('seasonName' in destination) {
        names.set(destination.workId, destination.seasonName)
        names.set(destination.seasonId, destination.seasonName)
      }
      if ('workName' in destination) names.set(destination.workId, destination.workName)
    }
  return names
}

/** What screen readers call a banner or picture: the title of what it leads to, else its number. */
export function useDestinationName(destination: TopicDestination, index: number): string {
  const app = useApp()
  const texts = useTexts()
  const names = useContext(WorkNames)
  const nameOf = ({ workId, seasonId = '' }: { workId: string; seasonId?: string }) =>
    names.get(seasonId) ?? names.get(workId)

  const number = `${index + 1}`
  const target = destination.kind === 'banner' ? destination.type : destination
  if (target.kind === 'news') return texts.news_detail.announcement_from_management
  if (!('url' in target)) return nameOf(target) ?? number
  const link = parseDeepLink(target.url, app.environment)
  // A link to anything but a work gives `false` here, which `??` would keep and `||` turns into
  // the number.
  return (link?.kind === 'workDetail' && nameOf(link)) || number
}
