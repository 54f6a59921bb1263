import { mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { setTimeout } from 'node:timers/promises'

/**
 * Does this work while no other process does it. The file shows that one is at it, who renews it: a process
 * that was ended on the way holds up nobody.
 */
export async function oneAtATime(file, work) {
  mkdirSync(dirname(file), { recursive: true })
  while (!creates(file)) {
    const { mtimeMs } = statSync(file, { throwIfNoEntry: false }) ?? {}
    if (Date.now() - mtimeMs > 10_000) rmSync(file, { force: true })
    else await setTimeout(500)
  }
  const renewing = setInterval(() => writeFileSync(file, ''), 1000)
  await work()
  clearInterval(renewing)
  rmSync(file)
}

function creates(file) {
  try {
    writeFileSync(file, '', { flag: 'wx' })
    return true
  } catch (error) {
    if (error.code === 'EEXIST') return false
    throw error
  }
}
