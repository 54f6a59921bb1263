/*
 * Answers the app's analytics, crash, performance, attribution, experiment, marketing and review
 * calls in a browser. Each factory closes over one journal and returns an object whose reporting
 * calls turn into `journal.add(area, name, details)`, so entries are added in the order of the
 * calls. Where an answer must outlast a call, it comes from the `kept` section: an id under 'id',
 * and a tester's gates and groups.
 */
import type { Analytics } from '../analytics'
import type { Attribution } from '../attribution'
import type { CrashReports } from '../crashReports'
import type { ExperimentGroup, Experiments } from '../experiments'
import type { Journal } from '../journal'
import type { Marketing, VideoMarketing } from '../marketing'
import type { PerformanceMonitor } from '../performance'
import type { Review } from '../review'
import { randomId } from './randomId'
import type { Section } from './storage'

// No vendor listens behind a browser build: what would be sent stands in the journal.

export function journalledAnalytics(journal: Journal, kept: Section): Analytics {
  return {
    appInstanceId: async () => keptId(kept),
    logEvent: async (name, parameters) => journal.add('analytics', name, parameters),
    setUserId: async (userId) => journal.add('analytics', 'setUserId', userId),
  }
}

/** Made when it is first asked for. */
function keptId(kept: Section): string {
  // The id is stored again even when it was found, so both cases take one path. Callers that pass
  // the same section share one id.
  const id = kept.get<string>('id') ?? randomId(32)
  kept.set('id', id)
  return id
}

export function journalledCrashReports(journal: Journal): CrashReports {
  return {
    record: async (report) => journal.add('crashReports', 'record', report),
    log: (line) => journal.add('crashReports', 'log', line),
    setCustomKey: async (key, value) =>
      journal.add('crashReports', 'setCustomKey', { [key]: value }),
    setUserId: async (userId) => journal.add('crashReports', 'setUserId', userId),
  }
}

export function journalledPerformance(journal: Journal): PerformanceMonitor {
  // The start time and the details live in this closure, and nothing reaches the journal before
  // `stop`. From 1000.2 to 1350.9 it writes 351 milliseconds. The details are spread last, so an
  // attribute called `name` replaces the measured name.
  function measure(what: string, name: string) {
    const startedAt = performance.now()
    const details: Record<string, unknown> = {}
    return {
      putAttribute: (key: string, value: string) => void (details[key] = value),
      setResponse: (response: object) => void Object.assign(details, response),
      stop: async () =>
        journal.add('performance', what, {
          name,
          milliseconds: Math.round(performance.now() - startedAt),
          ...details,
        }),
    }
  }
  return {
    startTrace: async (name) => measure('trace', name),
    startHttpMetric: async (url, method) => measure('http', `${method} ${url}`),
  }
}

export function journalledAttribution(journal: Journal, kept: Section): Attribution {
  return {
    async start({ environment, onAttributionChanged }) {
      // Must be read before `keptId`, which stores an id and would make a first start look like a
      // repeated one. So the callback runs when the section holds no id yet, and not on later
      // starts.
      const isNew = !kept.get('id')
      keptId(kept)
      journal.add('attribution', 'start', { environment })
      if (isNew) onAttributionChanged()
    },
    // Null until an id is stored, which `start` does: asking makes none, unlike `appInstanceId`.
    deviceId: async () => kept.get<string>('id') ?? null,
    trackEvent: async (event) => journal.add('attribution', 'trackEvent', event),
    // A short link carries the long one with it.
    resolveLink: async (link) => new URL(link).searchParams.get('deeplink'),
    setUserId: async (userId) => journal.add('attribution', 'setUserId', userId),
  }
}

/** A tester puts a viewer into a group by storing it under the experiment's name. */
export function storedExperiments(journal: Journal, kept: Section): Experiments {
  return {
    start: async ({ tier, user }) => journal.add('experiments', 'start', { tier, user }),
    updateUser: async (user) => journal.add('experiments', 'updateUser', user),
    // `??` lets a stored false stand and gives false where nothing is stored. The prefixes keep a
    // gate and an experiment of the same name apart.
    gate: (name) => kept.get<boolean>(`gate/${name}`) ?? false,
    group: (experiment) =>
      kept.get<ExperimentGroup>(`group/${experiment}`) ?? { name: '', parameters: {} },
    flush: async () => journal.add('experiments', 'flush'),
  }
}

export function journalledMarketing(journal: Journal): Marketing {
  return {
    setUserId: async (userId) => journal.add('marketing', 'setUserId', userId),
    setUserProfile: async (key, value) =>
      journal.add('marketing', 'setUserProfile', { [key]: value }),
    track: async (event, properties) => journal.add('marketing', event, properties),
    setPushToken: async (token) => journal.add('marketing', 'setPushToken', token),
    // Campaign messages reach phones only.
    showPopup: async (trigger) => journal.add('marketing', 'showPopup', trigger),
    // The listener is dropped, so the returned function has nothing to undo.
    onOpenLink: () => () => {},
  }
}

export function journalledVideoMarketing(journal: Journal): VideoMarketing {
  return {
    // Just these three fields are written down; other options are left out.
    start: async ({ appId, platformAppId, debug }) =>
      journal.add('videoMarketing', 'start', { appId, platformAppId, debug }),
    track: async (event, customData) => journal.add('videoMarketing', event, customData),
  }
}

export function journalledReview(journal: Journal): Review {
  return {
    isAvailable: async () => true,
    request: async () => journal.add('review', 'request'),
  }
}
