import { expect, test } from 'vitest'

import type { Platform } from '../platform/platform'
import { createApp } from './app'
import { createEnvironment } from './environment'
import { featureFlagsAtom, loadFeatureFlags } from './featureFlags'
import { readSettings } from './settings'

function appWith(files: Record<string, string>, environment = 'dev') {
  const platform = {
    readPackagedText: async (path: string) => {
      const text = files[path]
      if (text === undefined) throw new Error('missing')
      return text
    },
  } as Platform
  return createApp(platform, createEnvironment(readSettings({ DORV_ENVIRONMENT: environment }), ''))
}

const flag = (base: boolean, env = '') =>
  `featureFlag:\n  testExample:\n    base: { enabled: ${base} }\n    env: { ${env} }\n`

test.each([
  ['dev', { 'feature/feature.yaml': flag(true) }, true],
  ['prod', { 'feature/feature.yaml': flag(true, 'prod: { enabled: false }') }, false],
  ['dev', { 'feature/feature.yaml': flag(false), 'feature/feature.local.yaml': flag(true) }, true],
  [
    'dev',
    {
      'feature/feature.yaml': flag(false, 'dev: { enabled: false }'),
      'feature/feature.local.yaml': flag(true),
    },
    false,
  ],
])('in %s the definitions %j give %s', async (environment, files, expected) => {
  const app = appWith(files, environment)
  await loadFeatureFlags(app)
  expect(app.store.get(featureFlagsAtom)).toEqual({ testExample: expected })
})

test.each([
  [{}, '[Feature Flag] Not found feature flag definition file. [assets/feature/feature.yaml]'],
  [{ 'feature/feature.yaml': 'other: 1' }, 'Not found root entry.'],
  [
    { 'feature/feature.yaml': 'featureFlag: { nothing: {} }' },
    '[Feature Flag][assets/feature/feature.yaml] "nothing" key not defined on FeatureFlag enum.',
  ],
  [{ 'feature/feature.yaml': 'featureFlag: { testExample: { env: {} } }' }, 'no mapping'],
])('the broken definitions %j are refused', async (files, message) => {
  await expect(loadFeatureFlags(appWith(files))).rejects.toThrow(message)
})
