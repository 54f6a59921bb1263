// `npm run dev`: as `npm start`, but every change of the client shows at once.
import { installPackages, serve } from './setup.js'

await installPackages()
process.env.DORV_ENVIRONMENT ??= 'local'
await serve('./devServer.ts')
