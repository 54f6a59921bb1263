const segmenter = new Intl.Segmenter()

/** The characters as a reader counts them: an emoji or an accented letter is one. */
export function charactersOf(text: string): readonly string[] {
  return Array.from(segmenter.segment(text), ({ segment }) => segment)
}

export function limitCharacters(text: string, limit: number): string {
  return text.length <= limit ? text : charactersOf(text).slice(0, limit).join('')
}
