// `npm run dev`: as `npm start`, but every change of the client shows at once.
import { installPackages, run } from './setup.js'

installPackages()
const env = { ...process.env, DORV_ENVIRONMENT: process.env.DORV_ENVIRONMENT ?? 'local' }
run(process.execPath, ['--import', 'tsx', 'scripts/devServer.ts'], { env })
