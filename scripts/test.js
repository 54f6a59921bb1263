// `npm test`: runs all tests, those in a real browser included. Arguments go to Vitest.
import { chromium, installPackages, installWebKit, run } from './setup.js'

installPackages()
installWebKit()
const env = { ...process.env, DORV_CHROMIUM: chromium() }
run('npx', ['vitest', 'run', ...process.argv.slice(2)], { env })
