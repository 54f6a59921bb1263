import type { Letters } from './parts'

export interface Design {
  /** The lettering of the title, from which the logo is made too. */
  letters: Letters
  /** The layers of the poster, from back to front. */
  draw: (letters: Letters) => string[]
}
