import type { Letters } from './parts'

export interface Design {
  /** The lettering of the title, from which the logo is made too. */
  letters: Letters
  /** What the logo changes: it stands on moving pictures, where dark lettering is lost. */
  logo?: Partial<Letters>
  /** The layers of the poster, from back to front. */
  draw: (letters: Letters) => string[]
}
