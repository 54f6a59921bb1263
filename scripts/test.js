// `npm test`: runs all tests, those in a real browser included. Arguments go to Vitest.
import { chromium, installPackages, installWebKit, runNode } from './setup.js'

await installPackages()
installWebKit()
const env = { ...process.env, DORV_CHROMIUM: await chromium() }
runNode(['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)], { env })
