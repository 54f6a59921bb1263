import type { Plugin } from 'vite'

import { missingVariables, readSettings, unknownVariables } from '../src/core/settings.ts'

/** Ends a build with what whoever made it may have overlooked. It names variables, never their values. */
export function settingsReport(variables: Readonly<Record<string, unknown>>): Plugin {
  const settings = readSettings(variables)
  const missing = settings.environment === 'prod' ? missingVariables(settings) : []
  const unknown = unknownVariables(variables)
  return {
    name: 'settings-report',
    apply: 'build',
    closeBundle() {
      if (missing.length > 0) this.warn(`This release has samples for ${missing.join(', ')}.`)
      if (unknown.length > 0) this.warn(`No setting has the name ${unknown.join(', ')}.`)
    },
  }
}
