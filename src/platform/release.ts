/** The app's own files. */
export interface Release {
  /**
   * Fetches what was not needed yet, and keeps all for the next start. Before each piece it waits for its
   * turn.
   */
  keep(turn: () => Promise<void>): Promise<void>
  /** A new release may have taken the files of this one away: then it starts in the place of this one. */
  startNewest(): Promise<void>
  /** The back end no longer takes this release: leads to a newer one. Phones get it from `storePage`. */
  update(storePage: string): Promise<void>
}
