import react from '@vitejs/plugin-react'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { parse } from 'yaml'

/** Imports a YAML file as the data that it holds. */
const yaml: Plugin = {
  name: 'yaml',
  transform(code, id) {
    return id.endsWith('.yaml') ? `export default ${JSON.stringify(parse(code))}` : undefined
  },
}

export default defineConfig({
  plugins: [react(), yaml],
  envPrefix: 'DORV_',
  publicDir: 'assets',
  build: {
    target: 'es2022',
    reportCompressedSize: false,
    emptyOutDir: true,
    rolldownOptions: {
      output: {
        // What every page needs comes as one file, not as dozens of tiny ones.
        codeSplitting: {
          groups: [
            {
              name: 'base',
              test: /\/src\/(core|navigation|platform|net)\/[^/]+$|\/node_modules\/(react|react-dom|scheduler|jotai)\//,
            },
          ],
        },
      },
    },
  },
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'unit', include: ['{src,service}/**/*.test.{ts,tsx}'] },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['e2e/**/*.test.ts'],
          globalSetup: 'e2e/buildClient.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // A busy machine upsets the timing of gestures now and then.
          retry: 2,
        },
      },
    ],
  },
})
