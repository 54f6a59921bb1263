import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { recordError } from '../../../core/detach'
import type { CaptionTrack, EpisodeCaptions, EpisodeDefaultCaption } from '../../../models/episodes'
import { EpisodeV2RemoteDataSource } from '../../../net/sources/episode'
import { track } from '../../../net/track'
import { videoHeaders } from '../../video/videoHeaders'
import type { PageContext } from './pageContext'

/** Stands for no captions among the languages. */
export const captionsOff = 'und'

export interface Captions {
  /** What the viewer can choose from, "OFF" first; empty for an episode without captions. */
  readonly tracksAtom: Atom<readonly CaptionTrack[] | undefined>
  /** The code of the shown language; undefined or `captionsOff` while none are shown. */
  readonly languageAtom: Atom<string | undefined>
  /** Holds for the following episodes, too. */
  select(languageCode: string): Promise<void>
  /** Asks ahead for what the back end proposes to show with the first episode. */
  propose(episodeId: string): void
  /** Brings the captions of the video that was just loaded. */
  begin(episodeId: string): Promise<void>
}

/** Of languages whose code was another one before. */
const presentCodes: ReadonlyMap<string, string> = new Map([
  ['in', 'id'],
  ['iw', 'he'],
  ['ji', 'yi'],
  ['jw', 'jv'],
  ['mo', 'ro'],
])

const offTrack: CaptionTrack = { languageCode: captionsOff, url: '', displayText: 'OFF' }
const none: EpisodeCaptions = { localizations: [], cookies: [], captionId: '' }

export function createCaptions({ app, video, loadedAtom }: PageContext): Captions {
  const { store } = app
  /** Undefined until they are known. */
  const captionsAtom = atom<EpisodeCaptions | undefined>(undefined)
  const chosenAtom = atom<string | undefined>(undefined)
  const proposalAtom = atom<(EpisodeDefaultCaption & { episodeId: string }) | undefined>(undefined)
  let isFirst = true
  let proposing: { episodeId: string; answer: Promise<EpisodeDefaultCaption | undefined> }
  let shownUrl: string | undefined

  const tracksAtom = atom((get) => {
    const localizations = get(captionsAtom)?.localizations
    return localizations?.length ? [offTrack, ...localizations] : localizations
  })

  const languageAtom = atom((get) => {
    const tracks = get(tracksAtom)
    const proposal = get(proposalAtom)
    const proposed = proposal?.isDefaultOn ? proposal.caption?.languageCode : undefined
    const chosen = get(chosenAtom)
    if (!tracks) return chosen ?? proposed
    const isOffered = (code: string | undefined) =>
      tracks.some(({ languageCode }) => languageCode === code)
    if (isOffered(chosen)) return chosen
    return tracks.length === 0 || isOffered(proposed) ? proposed : undefined
  })

  const isLoaded = (episodeId: string) => store.get(loadedAtom)?.id === episodeId

  async function show(episodeId: string) {
    const language = store.get(languageAtom)
    const { localizations, cookies } = store.get(captionsAtom) ?? none
    const proposal = store.get(proposalAtom)
    const own = localizations.find(({ languageCode }) => languageCode === language)
    const isProposed = !own && proposal?.episodeId === episodeId
    const caption = isProposed ? proposal.caption : own
    const url = caption?.languageCode === language ? caption?.url : undefined
    if (url === shownUrl) return
    shownUrl = url
    try {
      const headers = await videoHeaders(app, isProposed ? proposal.cookies : cookies)
      if (!isLoaded(episodeId)) return
      await video.showCaptions(url ? { language: language!, url, headers } : null)
    } catch (error) {
      recordError(app, error, { reason: 'Showing captions', fatal: false })
      if (isLoaded(episodeId)) await video.showCaptions(null)
    }
  }

  function report(episodeId: string) {
    const language = store.get(languageAtom)
    if (language === undefined || language === captionsOff) return
    track.selectContent(app, 'workDetailSelectCaption', episodeId, {
      language: presentCodes.get(language) ?? language,
    })
  }

  function propose(episodeId: string) {
    proposing = { episodeId, answer: defaultCaption(app, episodeId) }
  }

  return {
    tracksAtom,
    languageAtom,
    async select(languageCode) {
      store.set(chosenAtom, languageCode)
      const episode = store.get(loadedAtom)
      if (!episode) return
      report(episode.id)
      await show(episode.id)
    },
    propose,
    async begin(episodeId) {
      shownUrl = undefined
      store.set(captionsAtom, undefined)
      if (isFirst) {
        isFirst = false
        if (proposing?.episodeId !== episodeId) propose(episodeId)
        const proposal = await proposing.answer
        store.set(proposalAtom, proposal && { ...proposal, episodeId })
        if (!isLoaded(episodeId)) return
        await show(episodeId)
      }
      const captions = await availableCaptions(app, episodeId)
      if (!isLoaded(episodeId)) return
      store.set(captionsAtom, captions)
      report(episodeId)
      await show(episodeId)
    },
  }
}

/** In the phone's language, or in another that the back end thinks fit. Undefined when it can't be had. */
async function defaultCaption(app: App, episodeId: string) {
  try {
    const languageCode = new Intl.Locale(app.platform.device.languages()[0] ?? 'ja').language
    return await EpisodeV2RemoteDataSource.getDefaultCaption(app, { episodeId, languageCode })
  } catch {
    return undefined
  }
}

/** The list of languages waits for it. */
const PATIENCE_MS = 15_000

/** None where they can't be had, or where the first file is missing. */
async function availableCaptions(app: App, episodeId: string): Promise<EpisodeCaptions> {
  try {
    const captions = await EpisodeV2RemoteDataSource.getCaptions(app, { episodeId })
    const [first] = captions.localizations
    if (!first) return none
    const headers = await videoHeaders(app, captions.cookies)
    const probe = await app.platform.http.send({
      method: 'GET',
      url: first.url,
      headers,
      timeoutMs: PATIENCE_MS,
    })
    return probe.status === 404 ? none : captions
  } catch (error) {
    app.logger.debug(`[WorkDetailPlaylist] Failed to check caption availability: ${String(error)}`)
    return none
  }
}
