/*
 * Gives a component one function that names as many banners or pictures as it likes, so the hooks
 * run once and the function may be called in a loop. News gets a fixed text and works their title;
 * without one, index 0 becomes the spoken word for a banner and 1.
 */
import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { parseDeepLink } from '../../../navigation/deepLinkDestination'
import { useWorkNames } from '../../watching/workNames'
import type { TopicDestination } from '../topicSection'

/** What screen readers call a banner or picture: the title of what it leads to, else its number. */
export function useDestinationNames() {
  const app = useApp()
  const texts = useTexts()
  const { banner } = useSpokenNames()
  const nameOf = useWorkNames()

  return (destination: TopicDestination, index: number): string => {
    const number = `${banner} ${index + 1}`
    const target = destination.kind === 'banner' ? destination.type : destination
    if (target.kind === 'news') return texts.news_detail.announcement_from_management
    // Works, seasons, episodes and promos carry their ids themselves; an address must be parsed
    // first.
    if (!('url' in target)) return nameOf(target) ?? number
    const link = parseDeepLink(target.url, app.environment)
    return (link?.kind === 'workDetail' && nameOf(link)) || number
  }
}
