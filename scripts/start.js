// `npm start`: builds the client and serves it together with the local back end.
import { installPackages, run, serve } from './setup.js'

installPackages()
buildLocalClient()
await serve('../service/main.ts')

function buildLocalClient() {
  const env = { ...process.env, DORV_ENVIRONMENT: process.env.DORV_ENVIRONMENT ?? 'local' }
  run('npx', ['vite', 'build', '--outDir', 'dist/local', '--logLevel', 'warn'], { env })
}
