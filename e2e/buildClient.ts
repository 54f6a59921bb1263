import { build } from 'vite'

/** The tests in a browser run the client as `npm start` builds it. */
export default async function buildClient() {
  process.env.DORV_ENVIRONMENT ??= 'local'
  const { NODE_ENV } = process.env
  // Vitest has set another, which would package the views' engine for development.
  process.env.NODE_ENV = 'production'
  await build({ logLevel: 'warn', build: { outDir: 'dist/test' } })
  process.env.NODE_ENV = NODE_ENV
}
