// Installs what a fresh machine lacks. It runs before any package is there: plain Node only.
import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

import { oneAtATime } from './oneAtATime.js'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

const [major = 0, minor = 0] = process.versions.node.split('.').map(Number)
const firstMinor = { 20: 19, 21: Infinity, 22: 12 }
if (major < 20 || minor < (firstMinor[major] ?? 0))
  fail(`DORV needs Node 20.19, 22.12 or newer; this is ${process.versions.node}.`)

/** Runs a program for Node, and ends this one where it fails. */
export function runNode(args, options) {
  const { status } = spawnSync(process.execPath, args, { stdio: 'inherit', ...options })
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
  // npm hands a signal on to its shell at most, and the shell to nobody.
  if (npm)
    setInterval(() => {
      if (process.ppid !== parent || !isRunning(npm)) process.kill(process.pid, 'SIGTERM')
    }, 500).unref()
  await import('tsx')
  await import(file)
}

export function isRunning(pid) {
  try {
    return process.kill(pid, 0)
  } catch {
    return false
  }
}

export async function installPackages() {
  if (arePackagesInstalled()) return
  console.log('Installing packages …')
  // npm begins by deleting what another start may be installing.
  await oneAtATime('.cache/installing', async () => {
    if (arePackagesInstalled()) return
    // The build needs the development packages, also where NODE_ENV says "production".
    const command = 'npm ci --include=dev --prefer-offline --no-audit --no-fund --loglevel=error'
    // Windows finds npm by a shell only.
    const [status] = await once(spawn(command, { shell: true, stdio: 'inherit' }), 'exit')
    if (status !== 0) process.exit(status ?? 1)
  })
}

/** npm notes what it has installed. Optional packages may be for other machines. */
function arePackagesInstalled() {
  const note = 'node_modules/.package-lock.json'
  if (!existsSync(note)) return false
  const { '': _, ...wanted } = packagesIn('package-lock.json')
  const installed = packagesIn(note)
  return Object.entries(wanted).every(([path, { version, optional }]) =>
    path in installed ? installed[path].version === version : optional,
  )
}

const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages

/** The browser for the tests, where there is none yet. */
export async function installChromium() {
  await import('tsx')
  const { findChromium } = await import('../testing/browser.ts')
  const path = findChromium()
  if (!path) install('Chromium', 'chromium')
  else if (!existsSync(path)) fail(`DORV_CHROMIUM: there is no ${path}.`)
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
