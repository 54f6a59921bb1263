import { inTime } from '../../core/inTime'
import { loadable } from '../../core/loadable'
import type { PackagedLicence } from '../../platform/licences'
import type { LicenceParagraph } from './LicenceTexts'

export interface LicencePackageRow {
  readonly packageName: string
  /** One text for each licence. */
  readonly licences: readonly (readonly LicenceParagraph[])[]
}

const PATIENCE_MS = 15_000

export const packageLicences = loadable(async (app) =>
  licencePackageRows(await inTime(app.clock, PATIENCE_MS, app.platform.readLicences())),
)

/** By name; the package that is named first stays first. */
export function licencePackageRows(
  packaged: readonly PackagedLicence[],
): readonly LicencePackageRow[] {
  const [first, ...others] = new Set(packaged.flatMap(({ packages }) => packages))
  if (first === undefined) return []
  const sorted = others
    .map((name) => ({ name, key: name.toLowerCase() }))
    .toSorted((a, b) => (a.key < b.key ? -1 : a.key > b.key ? 1 : 0))
  return [first, ...sorted.map(({ name }) => name)].map((packageName) => ({
    packageName,
    licences: packaged
      .filter(({ packages }) => packages.includes(packageName))
      .map(({ text }) => paragraphsOf(text)),
  }))
}

/** Licences are set for a typewriter: what begins far to the right stands in the middle. */
function paragraphsOf(text: string): readonly LicenceParagraph[] {
  const lines = text.replace(/^[-=* ]*$/gm, '')
  return lines.split(/\n{2,}/).flatMap((paragraph) => {
    const spaces = /^\n? */.exec(paragraph)![0].replace('\n', '').length
    const words = paragraph.trim().replace(/\s+/g, ' ')
    return words ? [{ text: words, indent: spaces > 10 ? -1 : Math.floor(spaces / 3) }] : []
  })
}
