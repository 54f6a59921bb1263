import react from '@vitejs/plugin-react'
import { loadEnv, type Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { parse } from 'yaml'

import { atomNames } from './scripts/atomNames.ts'
import { compressed } from './scripts/compressed.ts'
import { chunks, firstScreen } from './scripts/firstScreen.ts'
import { keptFiles } from './scripts/keptFiles.ts'
import { licences } from './scripts/licences.ts'
import { settingsReport } from './scripts/settingsReport.ts'
import { createEnvironment } from './src/core/environment.ts'
import { readSettings } from './src/core/settings.ts'

/** Imports a YAML file as the data that it holds. */
const yaml: Plugin = {
  name: 'yaml',
  transform(code, id) {
    return id.endsWith('.yaml') ? `export default ${JSON.stringify(parse(code))}` : undefined
  },
}

export default defineConfig(({ mode }) => {
  // The tests count in days of this time zone, and so do the browsers that they open.
  if (mode === 'test') process.env.TZ = 'UTC'
  const variables = loadEnv(mode, import.meta.dirname, 'DORV_')
  const settings = readSettings(variables)
  const environment = createEnvironment(settings, '')
  const hasDebugTools = environment.debugToolsEnabled || mode === 'test'
  return {
    plugins: [
      react(),
      yaml,
      firstScreen,
      licences,
      keptFiles,
      compressed,
      settingsReport(variables),
      hasDebugTools && atomNames,
    ],
    define: { BUILD_SETTINGS: settings, HAS_DEBUG_TOOLS: hasDebugTools },
    publicDir: 'assets',
    build: {
      outDir: `dist/${environment.name}`,
      target: 'es2022',
      modulePreload: { polyfill: false },
      reportCompressedSize: false,
      emptyOutDir: true,
      rolldownOptions: {
        checks: { bundlerTimings: false },
        output: {
          codeSplitting: { groups: chunks() },
        },
      },
    },
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            include: ['{src,service}/**/*.test.{ts,tsx}'],
            // Some import a part of the app only while they run, which takes a busy machine a while.
            testTimeout: 20_000,
          },
        },
        {
          extends: true,
          test: {
            name: 'browser',
            include: ['e2e/**/*.test.ts'],
            globalSetup: 'e2e/buildClient.ts',
            testTimeout: 120_000,
            hookTimeout: 60_000,
            expect: { poll: { timeout: 20_000 } },
            // A busy machine upsets the timing of gestures now and then.
            retry: 2,
          },
        },
      ],
    },
  }
})
