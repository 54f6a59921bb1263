/*
 * Collects the wire names of the fields that exported API records mark as secret and checks that
 * `redact` masks each, so a new secret whose name its pattern misses fails here.
 */
import { expect, test } from 'vitest'

import type { Kind } from '../models/record'
import { redact } from './redact'

test('whatever the records call a secret is masked in the logs of the network', () => {
  const modules = import.meta.glob<Record<string, Kind<unknown>>>(
    ['../models/api/**/*.ts', '!**/*.test.ts'],
    {
      eager: true,
    },
  )
  const secrets = Object.values(modules)
    .flatMap((module) => Object.values(module))
    .flatMap(({ shape }) => (shape ? Object.entries(shape().fields) : []))
    .filter(([, field]) => field.secret)
    .map(([name, { key = name }]) => key)
  // With an empty list the loop below would check nothing and pass.
  expect(secrets).toContain('fcmTokenId')
  for (const name of secrets)
    expect(redact({ data: [{ [name]: 'secret' }] })).toEqual({ data: [{ [name]: '*****' }] })
})
