// `npm test`: runs all tests, those in a real browser included. Arguments go to Vitest.
import { installChromium, installPackages, installWebKit, runNode } from './setup.js'

await installPackages()
installWebKit()
await installChromium()
runNode(['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)])
