/*
 * Runs the flag loader on definition files held in memory, first with sound definitions and then
 * with broken ones. Each case makes its own app, so no flags carry over.
 */
import { expect, test } from 'vitest'
import { parse } from 'yaml'

import type { Platform } from '../platform/platform'
import { createApp } from './app'
import { createEnvironment } from './environment'
import { featureFlagsAtom, loadFeatureFlags } from './featureFlags'
import { readSettings } from './settings'

/**
 * A path that is not in `files` rejects like a missing file. The rest of the text is parsed as
 * YAML, as the loader expects a parsed root.
 */
function appWith(files: Record<string, string>, environment = 'dev') {
  const platform = {
    readPackagedFile: async (path: string) => {
      const text = files[path]
      if (text === undefined) throw new Error('missing')
      return parse(text)
    },
  } as Platform
  return createApp(platform, createEnvironment(readSettings({ DORV_ENVIRONMENT: environment }), ''))
}

/**
 * `env` goes between the braces of a YAML mapping, so leaving it out gives an empty one and `base`
 * decides.
 */
const flag = (base: boolean, env = '') =>
  `featureFlag:\n  testExample:\n    base: { enabled: ${base} }\n    env: { ${env} }\n`

// In the last case the local file turns `base` to true, but the dev entry of the first file
// survives the merge and wins, hence false.
test.each([
  ['dev', { 'assets/feature/feature.yaml': flag(true) }, true],
  ['prod', { 'assets/feature/feature.yaml': flag(true, 'prod: { enabled: false }') }, false],
  [
    'dev',
    { 'assets/feature/feature.yaml': flag(false), 'assets/feature/feature.local.yaml': flag(true) },
    true,
  ],
  [
    'dev',
    {
      'assets/feature/feature.yaml': flag(false, 'dev: { enabled: false }'),
      'assets/feature/feature.local.yaml': flag(true),
    },
    false,
  ],
])('in %s the definitions %j give %s', async (environment, files, expected) => {
  const app = appWith(files, environment)
  await loadFeatureFlags(app)
  expect(app.store.get(featureFlagsAtom)).toEqual({ testExample: expected })
})

// The apps run as dev, so the last case shows that a broken prod entry is refused there too.
// `toThrow` looks for a part of the message, which is why some rows leave out its beginning.
test.each([
  [{}, '[Feature Flag] Not found feature flag definition file. [assets/feature/feature.yaml]'],
  [{ 'assets/feature/feature.yaml': 'other: 1' }, 'Not found root entry.'],
  [
    { 'assets/feature/feature.yaml': 'featureFlag: { nothing: {} }' },
    '[Feature Flag][assets/feature/feature.yaml] "nothing" key not defined on FeatureFlag enum.',
  ],
  [
    {
      'assets/feature/feature.yaml':
        'featureFlag: { testExample: { env: { dev: { enabled: true } } } }',
    },
    'testExample.base is no mapping',
  ],
  [
    { 'assets/feature/feature.yaml': flag(true, 'prod: {}') },
    'testExample.prod has no truth value',
  ],
])('the broken definitions %j are refused', async (files, message) => {
  await expect(loadFeatureFlags(appWith(files))).rejects.toThrow(message)
})
