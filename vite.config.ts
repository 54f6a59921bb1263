import react from '@vitejs/plugin-react'
import { defineConfig } from 'vitest/config'

export default defineConfig({
  plugins: [react()],
  envPrefix: 'DORV_',
  publicDir: 'assets',
  build: { target: 'es2022', reportCompressedSize: false, emptyOutDir: true },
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
          testTimeout: 30_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
