import type { Letters } from './parts'

/** Picks what belongs to the lettering that is being drawn: the Japanese or the English. */
export type Say = <T>(ja: T, en: T) => T

export interface Design {
  /** The lettering of the title, from which the logo is made too. */
  letters: { ja: Letters; en: Letters }
  /** The layers of the poster, from back to front: one picture, lettered twice. */
  draw: (letters: Letters, say: Say) => string[]
}
