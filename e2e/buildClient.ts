import { build } from 'vite'

/** The tests in a browser run the client as `npm start` builds it. */
export default async function buildClient() {
  process.env.DORV_ENVIRONMENT ??= 'local'
  await build({ logLevel: 'warn', build: { outDir: 'dist/test' } })
}
