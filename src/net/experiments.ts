import { atom } from 'jotai'

import { perApp, type App } from '../core/app'
import { userLocationAtom, whenUserLocated } from '../core/country'
import { currentUserIdAtom } from '../core/currentUser'
import { recordError } from '../core/detach'
import type { AppEnvironment } from '../core/environment'
import { inTime } from '../core/inTime'
import { loadable } from '../core/loadable'
import { queue } from '../core/queue'
import { whenAtom } from '../core/whenAtom'
import { snakeCase } from './eventNames'
import { track } from './track'

/** The parameter that names the viewer's variant, and what each variant means. */
const experiments = {
  topicsContent: { parameter: 'content', variants: { A: 'patternA', B: 'patternB' } },
  episodeTransitionRestriction: {
    parameter: 'episode_transition_restriction',
    variants: { A: 'variantA', B: 'variantB' },
  },
  episodePricing: { parameter: 'variant', variants: { A: 'currentSettings', B: 'newSettings' } },
  reproPopupAbTest: {
    parameter: 'popup_variant',
    variants: { A: 'patternA', B: 'patternB', C: 'patternC' },
  },
  reproPushAbTest: { parameter: 'push_variant', variants: { A: 'patternA', B: 'patternB' } },
  dailyBonusLiveActivityEnabled: {
    parameter: 'live_activity_enabled',
    variants: { A: 'variantA', B: 'variantB' },
  },
} as const

type Experiments = typeof experiments
type Experiment = keyof Experiments
export type ExperimentKey = 'ltvImprovementEligible' | Experiment
type Variant = 'A' | 'B' | 'C'
type MeaningOf<K extends ExperimentKey> = K extends Experiment
  ? Experiments[K]['variants'][keyof Experiments[K]['variants']]
  : 'baseline' | 'improvementProgram'

export type Assignment<Value extends string = string> =
  | { readonly kind: 'assigned'; readonly variant: Variant; readonly value: Value }
  /** The viewer is not in the experiment. */
  | { readonly kind: 'notAssigned' }
  /** Nothing could be decided. */
  | { readonly kind: 'unknown' }

export type ExperimentAssignments = { readonly [K in ExperimentKey]: Assignment<MeaningOf<K>> }

const notAssigned = { kind: 'notAssigned' } as const
const unknown = { kind: 'unknown' } as const

export const accessRegionAtom = atom((get) => {
  const { countryCode } = get(userLocationAtom)
  if (!countryCode) return 'UNKNOWN'
  return countryCode === 'JP' ? 'JP' : 'OTHER'
})

const assignments = loadable(async (app: App): Promise<ExperimentAssignments> => {
  const userId = app.store.get(currentUserIdAtom)
  const region = app.store.get(accessRegionAtom)
  if (userId === undefined) return forAll(() => notAssigned, notAssigned)
  // The service knows one viewer at a time, who must not change while groups are resolved.
  return session(app).inTurn(() => resolve(app, region, userId))
})

/** For screens that follow the assignments; others await `experimentAssignments`. */
export const experimentAssignmentsAtom = assignments.atom

/**
 * The groups of the signed-in viewer, decided anew whenever the viewer or their region changes.
 * Fails when the service could not be asked.
 *
 *     const { episodePricing } = await experimentAssignments(app)
 *     if (episodePricing.kind === 'assigned' && episodePricing.value === 'newSettings') …
 */
export async function experimentAssignments(app: App): Promise<ExperimentAssignments> {
  following(app)
  const settled = await whenAtom(
    app,
    assignments.atom,
    ({ state }) => state === 'data' || state === 'error',
  )
  if (settled.state === 'error') throw settled.error
  return settled.data!
}

/** The letter that calls of the back end send; 'A' for viewers outside the experiment. Never fails. */
export async function experimentVariant(app: App, key: ExperimentKey): Promise<Variant> {
  try {
    const assignment = (await experimentAssignments(app))[key]
    return assignment.kind === 'assigned' ? assignment.variant : 'A'
  } catch (error) {
    recordError(app, error, { reason: key, fatal: false })
    return 'A'
  }
}

/** Start-up waits for the viewer's groups, not for a service that fails. */
export async function resolveStartupAssignments(app: App): Promise<void> {
  await whenUserLocated(app)
  await experimentAssignments(app).catch((error: unknown) =>
    app.logger.warning('[Statsig] Failed to resolve startup assignments', error),
  )
}

/** Sends what the service still holds back; call it before the app may be ended. */
export async function flushExperiments(app: App): Promise<void> {
  if (session(app).started) await app.platform.experiments.flush()
}

const following = perApp((app) => {
  const load = () => void assignments.load(app)
  load()
  app.store.sub(currentUserIdAtom, load)
  app.store.sub(accessRegionAtom, load)
})

const session = perApp(() => ({
  started: false,
  inTurn: queue(),
  exposures: new Set<string>(),
}))

/** Longer than the service allows itself for its start. */
const TIME_LIMIT_MS = 5_000

async function resolve(app: App, region: string, userId: string): Promise<ExperimentAssignments> {
  const service = app.platform.experiments
  // Screens and calls wait for the groups: a service that never answers counts as one that fails.
  await inTime(app.clock, TIME_LIMIT_MS, identify(app, region, userId))

  const gate = region === 'JP' ? service.gate('ltv_improvement_eligible') : null
  const resolved = forAll(
    (key) => assign(app, key),
    region === 'OTHER'
      ? notAssigned
      : gate === null
        ? unknown
        : gate
          ? { kind: 'assigned', variant: 'B', value: 'improvementProgram' }
          : { kind: 'assigned', variant: 'A', value: 'baseline' },
  )
  tellMarketing(app, 'ltvReproPopupVariant', resolved.reproPopupAbTest)
  tellMarketing(app, 'ltvReproPushVariant', resolved.reproPushAbTest)
  reportExposures(app, userId, resolved)
  return resolved
}

async function identify(app: App, region: string, userId: string) {
  const service = app.platform.experiments
  const state = session(app)
  const user = { userId, custom: { access_region: region } }
  if (state.started) return service.updateUser(user)
  const { experimentKey: clientKey } = app.environment
  await service.start({ clientKey, tier: experimentTier(app), timeoutMs: 3_000, user })
  state.started = true
}

/** What the service calls this environment. */
export const experimentTier = ({ environment }: App): string => tiers[environment.name]

const tiers: Record<AppEnvironment, string> = {
  local: 'development',
  dev: 'development',
  stage: 'staging',
  pre: 'pre',
  prod: 'production',
}

function forAll(
  assignmentOf: (key: Experiment) => Assignment,
  ltvImprovementEligible: ExperimentAssignments['ltvImprovementEligible'],
): ExperimentAssignments {
  const keys = Object.keys(experiments) as Experiment[]
  const others = Object.fromEntries(keys.map((key) => [key, assignmentOf(key)]))
  return { ltvImprovementEligible, ...others } as ExperimentAssignments
}

/** Assigned only if the group and its parameter name the same variant, and one that we know. */
function assign(app: App, key: Experiment): Assignment {
  const group = app.platform.experiments.group(snakeCase(key))
  if (!group) return unknown
  if (!group.name || Object.keys(group.parameters).length === 0) return notAssigned
  const { parameter, variants } = experiments[key]
  if (group.parameters[parameter] !== group.name || !Object.hasOwn(variants, group.name))
    return unknown
  const variant = group.name as keyof typeof variants
  return { kind: 'assigned', variant, value: variants[variant] }
}

function tellMarketing(app: App, key: string, assignment: Assignment) {
  if (assignment.kind === 'assigned') track.marketingProfile(app, key, assignment.variant)
  if (assignment.kind === 'notAssigned') track.marketingProfile(app, key, 'not_assigned')
}

function reportExposures(app: App, userId: string, resolved: ExperimentAssignments) {
  const { exposures } = session(app)
  for (const [key, assignment] of Object.entries(resolved)) {
    const experimentKey = snakeCase(key)
    const exposure = `${userId}:${experimentKey}`
    if (assignment.kind !== 'assigned' || exposures.has(exposure)) continue
    exposures.add(exposure)
    track.event(app, 'abTestAssignment', { experimentKey, variant: assignment.variant }, userId)
  }
}
