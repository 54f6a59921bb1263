/*
 * Reads the flag definitions packaged with the app, merges them by flag and puts one truth value
 * for each into an atom. A definition has a `base` and an `env` mapping, whose entry for the
 * running environment goes before `base`. Whatever is malformed throws, and as start-up waits for
 * this step, the failure reaches the caller of `initialiseAll`.
 */
import { atom } from 'jotai'

import type { App } from './app'
import type { AppEnvironment } from './environment'

/**
 * A name in a definition file that is missing here makes loading fail, so add a flag here as well.
 */
const featureFlags = ['testExample'] as const
export type FeatureFlag = (typeof featureFlags)[number]
export type FeatureFlags = Partial<Readonly<Record<FeatureFlag, boolean>>>

/** A flag without a definition has no entry. */
export const featureFlagsAtom = atom<FeatureFlags>({})

/**
 * The order counts: a later file overrides an earlier one.
 */
const definitionFiles = [
  { path: 'assets/feature/feature.yaml', required: true },
  { path: 'assets/feature/feature.local.yaml', required: false },
]

interface PlainMap {
  readonly [key: string]: unknown
}

/** Fails on a broken definition: a build must not start with half of its switches. */
export async function loadFeatureFlags(app: App): Promise<void> {
  // Promise.all keeps the order of the list whichever file arrives first, and the merge relies on
  // that.
  const files = await Promise.all(
    definitionFiles.map(async ({ path, required }) => {
      const root = await app.platform.readPackagedFile(path).catch((cause: unknown) => {
        // Any failure to read an optional file counts as its absence; undefined is skipped below.
        if (!required) return undefined
        const message = `[Feature Flag] Not found feature flag definition file. [${path}]`
        throw new Error(message, { cause })
      })
      return { path, root }
    }),
  )
  const definitions: Record<string, PlainMap> = {}
  for (const { path, root } of files) {
    if (root !== undefined) addDefinitions(definitions, root, path)
  }
  // Set only after everything has been checked, so a failure leaves the earlier flags in place.
  app.store.set(featureFlagsAtom, valuesFor(app.environment.name, definitions))
}

function addDefinitions(definitions: Record<string, PlainMap>, root: unknown, path: string) {
  if (!isMap(root) || !Object.hasOwn(root, 'featureFlag'))
    throw new Error(`[Feature Flag][${path}] Not found root entry.`)
  for (const [name, definition] of Object.entries(asMap(root.featureFlag, 'featureFlag'))) {
    if (!featureFlags.some((flag) => flag === name))
      throw new Error(`[Feature Flag][${path}] "${name}" key not defined on FeatureFlag enum.`)
    // Merged rather than replaced: a later file that gives only `base` keeps the `env` entries of
    // the earlier one.
    definitions[name] = deepMerge(definitions[name] ?? {}, asMap(definition, name))
  }
}

function valuesFor(
  environment: AppEnvironment,
  definitions: Readonly<Record<string, PlainMap>>,
): FeatureFlags {
  const values: Record<string, boolean> = {}
  for (const [name, { base, env }] of Object.entries(definitions)) {
    // `env` has to be there, even if empty. `base` comes last, so an environment entry of that
    // name cannot hide it.
    const entries: PlainMap = { ...asMap(env, `${name}.env`), base }
    // All are read: what is broken for one environment must not load in the others.
    for (const [key, entry] of Object.entries(entries)) readEnabled(entry ?? base, `${name}.${key}`)
    // An entry that is absent or null falls back to `base`.
    values[name] = readEnabled(entries[environment] ?? base, name)
  }
  return values
}

function readEnabled(entry: unknown, what: string): boolean {
  const { enabled } = asMap(entry, what)
  if (typeof enabled !== 'boolean') throw new TypeError(`Feature flags: ${what} has no truth value`)
  return enabled
}

/**
 * Mappings are merged key by key, while lists and single values are replaced whole. Neither
 * argument is changed.
 */
function deepMerge(earlier: PlainMap, later: PlainMap): PlainMap {
  const merged: Record<string, unknown> = { ...earlier }
  for (const [key, value] of Object.entries(later)) {
    const old = merged[key]
    merged[key] = isMap(old) && isMap(value) ? deepMerge(old, value) : value
  }
  return merged
}

function isMap(value: unknown): value is PlainMap {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

function asMap(value: unknown, what: string): PlainMap {
  if (!isMap(value)) throw new TypeError(`Feature flags: ${what} is no mapping`)
  return value
}
