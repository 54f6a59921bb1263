// Installs what a fresh machine lacks. It runs before any package is there: plain Node only.
import { spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))

const [major = 0, minor = 0] = process.versions.node.split('.').map(Number)
const firstMinor = { 20: 19, 21: Infinity, 22: 12 }
if (major < 20 || minor < (firstMinor[major] ?? 0))
  fail(`DORV needs Node 20.19, 22.12 or newer; this is ${process.versions.node}.`)

export function run(command, args, options = {}) {
  const shell = process.platform === 'win32'
  // The path of Node has a blank there.
  const program = shell ? `"${command}"` : command
  const { status } = spawnSync(program, args, { cwd: root, stdio: 'inherit', shell, ...options })
  if (status !== 0) process.exit(status ?? 1)
}

const parent = process.ppid
const npm = process.env.npm_lifecycle_event ? findNpm() : undefined

/** npm starts a script by a shell, which may have given way to it. */
function findNpm() {
  const { stdout } = spawnSync('ps', ['-o', 'ppid=,comm=', '-p', parent], { encoding: 'utf8' })
  const [, aboveShell] = /^ *(\d+) .*sh$/m.exec(stdout) ?? []
  return aboveShell ? Number(aboveShell) : parent
}

/** Runs a server in this process, until that ends or the npm that started it. */
export async function serve(file) {
  process.chdir(root)
  // npm hands a signal on to its shell at most, and the shell to nobody.
  if (npm)
    setInterval(() => {
      if (process.ppid !== parent || !isRunning(npm)) process.kill(process.pid, 'SIGTERM')
    }, 500).unref()
  await import('tsx')
  await import(file)
}

function isRunning(pid) {
  try {
    return process.kill(pid, 0)
  } catch {
    return false
  }
}

export function installPackages() {
  const installed = join(root, 'node_modules/.package-lock.json')
  const wanted = join(root, 'package-lock.json')
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return
  console.log('Installing packages …')
  // The build needs the development packages, also where NODE_ENV says "production".
  run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'])
}

/** The browser for the tests: DORV_CHROMIUM, else one on PATH, else one that is installed now. */
export function chromium() {
  const found = findChromium() ?? installChromium()
  if (!found)
    fail('The tests need Chromium. Install it, or set DORV_CHROMIUM to the path of the program.')
  return found
}

function findChromium() {
  const set = process.env.DORV_CHROMIUM
  if (set) return existsSync(set) ? set : fail(`DORV_CHROMIUM: there is no ${set}.`)
  const names = [
    'chromium',
    'chromium-browser',
    'google-chrome-stable',
    'google-chrome',
    'chrome.exe',
  ]
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
  const onMac = [
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ]
  return [...onPath, ...onMac].find((path) => existsSync(path))
}

function installChromium() {
  install('Chromium', 'chromium')
  return findChromium()
}

/** The engine of an iPhone's browsers runs on Linux too, with a driver for tests on Debian. */
export function installWebKit() {
  const hasWebKit = () =>
    ['WebKitWebDriver', 'Xvfb'].every((name) => existsSync(`/usr/bin/${name}`))
  if (!hasWebKit()) install('WebKit', 'webkit2gtk-driver', 'xvfb')
  if (!hasWebKit()) console.log('There is no WebKit for tests here: they skip it.')
}

function install(name, ...packages) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return
  console.log(`Installing ${name} …`)
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...packages]])
    spawnSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'], env })
}

function fail(message) {
  console.error(message)
  process.exit(1)
}
