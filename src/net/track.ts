import { perApp, type App } from '../core/app'
import { currentUserIdAtom } from '../core/currentUser'
import { reportError } from '../core/detach'
import { startedAttribution } from './attribution'
import {
  marketingEvents,
  snakeCase,
  type AttributionEventName,
  type DorvAnalyticsEventName,
  type EventParameters,
  type MarketingEventName,
  type PerformanceTrace,
  type ScreenName,
} from './eventNames'
import { uploadEvent } from './eventUploads'
import { discardTrace, startTrace, stopTrace } from './traces'

type Values = Readonly<Record<string, string | number | null | undefined>>

/**
 * Everything that the app reports about its use. Nothing here throws or takes time: what can't be sent is
 * logged and lost. Names are sent in snake case, parameters without a value not at all.
 *
 *     track.event(app, 'lockedEpisodeTap', { seasonId, episodeId })
 *     track.screen(app, 'workDetail')
 */
export const track = {
  /** The app's own events. The signed-in user is named unless another one is given. */
  event(
    app: App,
    event: DorvAnalyticsEventName,
    parameters?: EventParameters,
    userId?: string,
  ): void {
    quietly(app, event, () => uploadEvent(app, event, parameters, userId))
  },

  /** A tap on an item of a list, such as 'workDetailSeasonList'. */
  selectItem(app: App, itemListId: string, itemId: string, itemName?: string): void {
    track.event(app, 'selectItem', { itemListId: snakeCase(itemListId), itemId, itemName })
  },

  /** Something done with a piece of content, such as 'episodePlayerPlay'. */
  selectContent(
    app: App,
    contentType: string,
    itemId: string,
    more?: Pick<EventParameters, 'viewingMethod' | 'language'>,
  ): void {
    track.event(app, 'selectContent', { contentType: snakeCase(contentType), itemId, ...more })
  },

  /** Call it each time when a screen comes into view. */
  screen(app: App, screen: ScreenName, contentType?: string): void {
    const shown = lastScreen(app)
    const previousScreen = shown.name && snakeCase(shown.name)
    shown.name = screen
    track.event(app, 'screenView', { screen: snakeCase(screen), previousScreen, contentType })
  },

  /** Events that only the platform's analytics service counts. */
  analytics(app: App, event: string, parameters: Values = {}): void {
    quietly(app, event, () =>
      app.platform.analytics.logEvent(snakeCase(event), onTheWire(parameters)),
    )
  },

  /** Conversions that are credited to a campaign. */
  attribution(app: App, event: AttributionEventName): void {
    const setting = `attribution${capitalise(event)}` as const
    const userId = app.store.get(currentUserIdAtom)
    quietly(app, event, async () => {
      const attribution = await startedAttribution(app)
      await attribution.trackEvent({
        token: app.environment[setting],
        parameters: userId === undefined ? undefined : { user_id: userId },
      })
    })
  },

  /** Events to which marketing campaigns react. */
  marketing(app: App, event: MarketingEventName, properties: Values = {}): void {
    const name = marketingEvents[event]
    quietly(app, `[ReproTrackingService] Failed to track: ${name}, error: `, async () => {
      const sent = onTheWire(properties)
      await app.platform.marketing.track(name, sent)
      app.logger.debug(`[ReproTrackingService] event: ${name}, properties: ${JSON.stringify(sent)}`)
    })
  },

  /** Conversions that a short-video platform credits to its campaigns. */
  videoCampaign(
    app: App,
    event: 'REGISTRATION' | 'PURCHASE' | 'SUBSCRIBE',
    customData?: object,
  ): void {
    const operation = customData ? 'trackTTEventWithCustomData' : 'trackTTEvent'
    quietly(app, `TiktokBusinessService.${operation} error: `, async () => {
      try {
        await app.platform.videoMarketing.track(event, customData && JSON.stringify(customData))
      } catch (error) {
        reportError(app, error, { reason: event, fatal: false })
        throw error
      }
    })
  },

  /** The viewer's profile for marketing campaigns. */
  marketingProfile(app: App, key: string, value: string): void {
    quietly(app, key, () => app.platform.marketing.setUserProfile(snakeCase(key), value))
  },

  startTrace(app: App, trace: PerformanceTrace): void {
    quietly(app, trace, () => startTrace(app, trace))
  },

  stopTrace(app: App, trace: PerformanceTrace): void {
    quietly(app, trace, () => stopTrace(app, trace))
  },

  /** Ends a trace that did not measure what it should; it is not reported. */
  discardTrace(app: App, trace: PerformanceTrace): void {
    quietly(app, trace, () => discardTrace(app, trace))
  },

  /** Measures a phase that is one promise. A phase that fails is not reported. */
  async measure<T>(app: App, trace: PerformanceTrace, phase: () => Promise<T>): Promise<T> {
    track.startTrace(app, trace)
    try {
      const result = await phase()
      track.stopTrace(app, trace)
      return result
    } catch (error) {
      track.discardTrace(app, trace)
      throw error
    }
  },
}

const lastScreen = perApp((): { name?: ScreenName } => ({}))

function quietly(app: App, what: string, work: () => unknown): void {
  const run = async () => {
    try {
      await work()
    } catch (error) {
      app.logger.warning(what, error)
    }
  }
  void run()
}

function onTheWire(values: Values): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) =>
      value == null ? [] : [[snakeCase(name), value]],
    ),
  )
}

function capitalise<T extends string>(text: T) {
  return (text.charAt(0).toUpperCase() + text.slice(1)) as Capitalize<T>
}
