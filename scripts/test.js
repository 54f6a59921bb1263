// `npm test`: runs all tests, those in a real browser included. Arguments go to Vitest.
import { chromium, installPackages, run } from './setup.js'

installPackages()
const env = { ...process.env, DORV_CHROMIUM: chromium() }
run('npx', ['vitest', 'run', ...process.argv.slice(2)], { env })
