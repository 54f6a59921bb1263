/*
 * Tells the app about an episode, its playback, the one after it and its captions. The routes find
 * the episode by the id in the path, and an unknown id ends the request with 404. Playback and
 * captions put an end one hour ahead into their answer and pass it to `mediaAccess.grant` with the
 * folder that the files are in. Playback gets that far only after the release and the viewer's
 * right to play have been checked.
 */
import {
  belonging,
  clipOf,
  type EpisodeOfWork,
  episodesById,
  inLanguage,
} from '../catalogue/catalogue'
import type { Language, PricingGroup } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Call, Caller, Domain } from '../domain'
import { hour } from '../durations'
import { captionFolder, videoFolder } from '../media'
import { Refusal } from '../refusal'
import { isPlayable, playabilityOf } from '../rules/playability'
import { pricingGroupOf } from '../rules/pricing'
import { releaseOf } from '../rules/release'
import { adTicketsLeft, waitTicketOf } from '../rules/tickets'

/** Long enough for every episode; whoever pauses longer asks again. */
const grantMs = hour

/** All that the player asks of one episode. */
export const episodes = (backend: Backend): Domain => ({
  rest: {
    'GET /v2/episodes/:id'(call) {
      const { language, media, query } = call
      const { episode, season, work } = find(call)
      // Price and `isFree` depend on the pricing group, which the `variant` of the request
      // selects.
      const { price, isFree } = episode.offers[pricingGroupOf(query('variant'))]
      const clip = clipOf(episode)
      return {
        ...belonging(season, language),
        digestVideoUrl: media(clip.hls),
        id: episode.id,
        isFree,
        isPortrait: clip.isPortrait,
        isPortraitVideo: clip.isPortrait,
        loadingImageUrl: media(clip.loadingImage),
        name: inLanguage(episode.name, language),
        number: episode.number,
        price,
        releaseAt: releaseOf(backend, episode),
        thumbnailUrl: media(episode.thumbnail),
        videoLength: episode.videoLength,
        videoUrl: videoUrl(episode.id, call),
        workProvider: work.provider ? inLanguage(work.provider.name, language) : 'DORV',
      }
    },

    'GET /v2/episodes/:id/playback'(call) {
      // Comes first, so somebody without an account is refused before the episode is looked up.
      const viewer = call.viewer()
      const found = find(call)
      const group = pricingGroupOf(call.query('variant'))
      const playability = playabilityOf(backend, viewer, found, group)
      // Has to stand before the 402 below, which asks for a purchase: an episode that isn't out
      // can't be bought yet.
      if (playability === 'NOT_RELEASED_YET')
        throw new Refusal(400, playability, 'This episode is not released yet.')
      // Worked out before the branch because both answers carry it, the refusal as well as the
      // grant.
      const userState = userStateOf(viewer, found, group, backend.now())
      // Answered by hand instead of with a `Refusal`, since the app also needs `userState` to
      // offer the tickets that would open the episode.
      if (!isPlayable(playability))
        return Response.json(
          {
            error: 'REQUIRES_PURCHASE',
            message: 'This episode has to be unlocked first.',
            userState,
          },
          { status: 402 },
        )
      // Counted from the service's clock, so it moves along when the controls set that ahead:
      // asked at 12:00, it ends at 13:00. The same moment goes into the body and into the grant,
      // and the two must agree for the app to know when to ask again.
      const expiresAt = new Date(backend.now().getTime() + grantMs)
      const body = {
        expiresAt,
        playabilityReason: playability,
        userState,
        videoUrl: videoUrl(found.episode.id, call),
      }
      // The grant names the episode's folder, not the manifest alone, because a player goes on to
      // load the pieces that a manifest lists.
      return backend.mediaAccess.grant(body, videoFolder(found.episode.id), expiresAt)
    },

    'GET /v2/episodes/:id/next'(call) {
      const { episode, season } = find(call)
      // `indexOf` compares objects, so `episode` has to be the very one in `season.episodes`.
      // Behind the last episode the index points past the end and gives undefined, which becomes
      // the 404 below.
      const next = season.episodes[season.episodes.indexOf(episode) + 1]
      if (!next)
        throw new Refusal(
          404,
          'NO_NEXT_EPISODE_IN_SEASON',
          'This is the last episode of its season.',
        )
      return { id: next.id }
    },

    'GET /v2/episodes/:id/captions'(call) {
      const { id } = find(call).episode
      const expiresAt = new Date(backend.now().getTime() + grantMs)
      // Lists a caption for each language; one grant for the folder serves them all.
      const body = {
        captionId: `${id}-captions`,
        expiresAt,
        localizations: captionLanguages.map((language) => captionOf(id, language, call)),
      }
      return backend.mediaAccess.grant(body, captionFolder(id), expiresAt)
    },

    'GET /v2/episodes/:id/captions/default'(call) {
      const { episode, work } = find(call)
      // Without a `language_code` the request counts as Japanese.
      const wanted = call.query('language_code') ?? 'ja'
      // Everybody in the films speaks Japanese.
      if (!work.isCaptionDefault && wanted === 'ja') return { isDefaultOn: false }
      // Compares short codes, so `zh` finds `zh-Hant`. A language without captions, such as `fr`,
      // falls back to English.
      const language = captionLanguages.find((other) => codeOf(other) === wanted) ?? 'en'
      const body = {
        caption: captionOf(episode.id, language, call),
        isDefaultOn: true,
      }
      const expiresAt = new Date(backend.now().getTime() + grantMs)
      return backend.mediaAccess.grant(body, captionFolder(episode.id), expiresAt)
    },
  },
})

/**
 * Returns the episode together with its season and work, so the routes need no second lookup.
 */
function find({ param }: Call): EpisodeOfWork {
  const found = episodesById.get(param('id'))
  if (!found) throw new Refusal(404, 'EPISODE_NOT_FOUND', 'There is no such episode.')
  return found
}

/**
 * Builds the address and nothing more; the playback route is where a grant goes with it.
 */
export const videoUrl = (episodeId: string, { media }: Caller): string =>
  media(`${videoFolder(episodeId)}manifest.mpd`)

/** Which tickets could open the episode now. */
function userStateOf(
  viewer: Account,
  { episode, season }: EpisodeOfWork,
  group: PricingGroup,
  now: Date,
) {
  // The offer comes first: where the group's offer doesn't allow a kind of ticket, the answer is
  // false however many the viewer has, and the tickets aren't counted.
  const { isWaitFree, isCommercialFree } = episode.offers[group]
  return {
    isCommercialFreeTicketAvailable: isCommercialFree && adTicketsLeft(viewer, season, now) > 0,
    isWaitFreeTicketAvailable: isWaitFree && waitTicketOf(viewer, season, now).availableCounts > 0,
  }
}

/**
 * The type demands a name for each `Language`, so adding one there won't compile until it is named
 * here. The order of the entries is also the order in which captions are listed.
 */
const languageNames: Record<Language, string> = {
  ja: '日本語',
  en: 'English',
  ko: '한국어',
  'zh-Hant': '繁體中文',
}
/**
 * `Object.keys` is typed as plain strings, hence the cast; the keys are exactly those of the
 * record above.
 */
const captionLanguages = Object.keys(languageNames) as Language[]

/** Clients name a language without its script or region. */
const codeOf = (language: Language) => language.slice(0, 2)

/**
 * The file goes by the full language and the client by the short code: `zh-Hant` gives a file
 * `zh-Hant.vtt` with the `languageCode` `zh`.
 */
const captionOf = (episodeId: string, language: Language, { media }: Caller) => ({
  displayText: languageNames[language],
  languageCode: codeOf(language),
  url: media(`${captionFolder(episodeId)}${language}.vtt`),
})
