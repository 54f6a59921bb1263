// `npm run build`: the client for release. Arguments go to Vite.
import { installPackages, runNode } from './setup.js'

await installPackages()
runNode(['node_modules/vite/bin/vite.js', 'build', ...process.argv.slice(2)])
