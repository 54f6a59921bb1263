import { atom, type Atom } from 'jotai'

import type { Requests } from '../../../core/requests'
import { isPremiumAtom } from '../../../core/subscriber'
import type { PlaybackWork } from '../../../models/works'
import { experimentVariant } from '../../../net/experiments'
import { track } from '../../../net/track'
import { seasonOfEpisode } from '../../watching/episodeOrder'
import { readRestartPoint } from '../../watching/restartPoints'
import { verifyAge, type AgeVerificationResult } from './ageGate'
import { mayOpenEpisode } from './mayOpenEpisode'
import type { PageContext } from './pageContext'
import type { WorkDetails } from './workDetails'

/** An episode that the viewer has chosen before its turn. */
export interface EarlyChoice {
  readonly episodeId: string
  /** The video rests while the viewer is told so, and then goes on. */
  readonly wasPlaying: boolean
}

export interface Gate {
  /** Whether the viewer is old enough; null while nobody has asked. */
  readonly ageAtom: Atom<AgeVerificationResult | null>
  /**
   * Whether an episode may start now: nothing starts one without asking here. What stands in the way is
   * told to the viewer. `isChosen` for one that the viewer picked from a list.
   */
  mayStart(outline: PlaybackWork, episodeId: string, isChosen: boolean): Promise<boolean>
}

export function createGate(
  { app, video }: PageContext,
  { work: detail, promotion }: WorkDetails,
  earlyChoices: Requests<EarlyChoice>,
): Gate {
  const { store, clock } = app
  const ageAtom = atom<AgeVerificationResult | null>(null)

  async function isOldEnough(outline: PlaybackWork): Promise<boolean> {
    if (store.get(ageAtom) !== 'success') {
      store.set(ageAtom, null)
      store.set(ageAtom, await verifyAge(app, outline))
    }
    return store.get(ageAtom) === 'success'
  }

  async function isInReach(episodeId: string): Promise<boolean> {
    const promotionFound = promotion.find()
    // Only who is held to the order has to wait for the rest.
    if ((await experimentVariant(app, 'episodeTransitionRestriction')) !== 'B') return true
    const season = seasonOfEpisode(store.get(detail.atom).data?.seasons ?? [], episodeId)
    if (!season) return true
    const index = season.episodes.findIndex(({ id }) => id === episodeId)
    const previous = season.episodes[index - 1]
    const [own, before] = await Promise.all([
      readRestartPoint(app, episodeId),
      previous && readRestartPoint(app, previous.id),
      promotionFound,
    ])
    return mayOpenEpisode({
      episode: season.episodes[index]!,
      previous,
      isViewed: own?.lastViewingAt !== undefined,
      isPreviousViewed: before?.lastViewingAt !== undefined,
      isPremium: store.get(isPremiumAtom),
      isFreePromo: store.get(promotion.endAtom) !== null,
      now: clock.now(),
    })
  }

  return {
    ageAtom,
    async mayStart(outline, episodeId, isChosen) {
      if (!(await isOldEnough(outline))) return false
      if (!isChosen || (await isInReach(episodeId))) return true
      const seasonId = seasonOfEpisode(outline.seasons, episodeId)?.id
      track.event(app, 'lockedEpisodeTap', { seasonId, episodeId })
      const wasPlaying = video.state().isPlaying
      video.pause()
      earlyChoices.add(app, { episodeId, wasPlaying })
      return false
    },
  }
}
