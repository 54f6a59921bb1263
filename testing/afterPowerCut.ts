import { copyFileSync } from 'node:fs'

/** What is on the disk at this moment: the database that the next start finds when the power fails now. */
export function afterPowerCut(database: string): string {
  const found = `${database}.found`
  for (const part of ['', '-wal']) copyFileSync(database + part, found + part)
  return found
}
