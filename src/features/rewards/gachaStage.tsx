import type { App } from '../../core/app'
import { appRunStateAtom, isAwayAtom, whenThere } from '../../core/runState'
import { interceptBack, openOverlay } from '../../navigation/stack'
import type { DailyBonusResult } from '../../net/sources/dailyBonus'
import type { VideoPlayer } from '../../platform/video'
import { GachaMovie } from './GachaMovie'

/** The coins for which there is a film. */
export const gachaMovieCoins: readonly number[] = [3, 5, 10, 100, 500]
const PATIENCE_MS = 10_000

export const hasGachaMovie = ({ bonusType, coin }: DailyBonusResult): boolean =>
  bonusType === 'gacha' && gachaMovieCoins.includes(coin)

const gachaMovieUrl = ({ environment }: App, coins: number) =>
  `${environment.resourceOrigin}/client_app_resources/daily_bonus_gacha_${coins}coin.mp4`

export interface GachaStage {
  /**
   * Shows the film of a draw over everything, from its first picture on, and settles when it has gone. A
   * film that can't be had in time is left out, and so is one that nobody waits for any more.
   */
  play(coins: number, isWanted: () => boolean): Promise<void>
  /** Frees the player, unless it has played: then it goes with its film. */
  close(): void
}

/** Gets a player ready, which takes a slow phone a while, so that the film follows the draw at once. */
export function openGachaStage(app: App): GachaStage {
  const video = app.platform.video.createPlayer()
  let isTaken = false
  return {
    async play(coins, isWanted) {
      isTaken = true
      await whenThere(app)
      const isReady = isWanted() && (await load(app, video, gachaMovieUrl(app, coins)))
      if (isReady && isWanted()) await show(app, video)
      else video.dispose()
    },
    close() {
      if (!isTaken) video.dispose()
    },
  }
}

function load({ clock }: App, video: VideoPlayer, url: string): Promise<boolean> {
  return new Promise((resolve) => {
    let isSilent = false
    const stopWaiting = clock.after(PATIENCE_MS, () => resolve(false))
    video.listen((event) => {
      if (event === 'soundRefused' && !isSilent) {
        isSilent = true
        video.setMuted(true)
        return video.play()
      }
      // A phone that saves power refuses silent films, too.
      if (event !== 'firstFrame' && event !== 'error' && event !== 'soundRefused') return
      stopWaiting()
      resolve(event === 'firstFrame')
    })
    video.load({ url })
    // iPhones fetch no picture before.
    video.play()
  })
}

/** Once the film is over it waits for a tap or Back. One that fails or stands still closes by itself. */
async function show(app: App, video: VideoPlayer): Promise<void> {
  const { store, clock } = app
  let hasEnded = false
  let stopWaiting = () => {}
  const isAway = () => store.get(isAwayAtom)
  const leave = () => {
    if (hasEnded) movie.close()
  }
  const movie = openOverlay(app, {
    name: 'gachaMovie',
    // Below another page the film would go on sounding.
    staysBelow: [],
    render: () => <GachaMovie video={video} onTap={leave} />,
  })

  function wait() {
    stopWaiting()
    if (!hasEnded && !isAway()) stopWaiting = clock.after(PATIENCE_MS, () => movie.close())
  }

  function follow() {
    if (isAway()) video.pause()
    else if (!hasEnded) video.play()
    wait()
  }

  const stops = [
    interceptBack(app, movie.id, leave),
    store.sub(appRunStateAtom, follow),
    video.listen((event) => {
      if (event === 'error') movie.close()
      if (event === 'ended') hasEnded = true
      if (event === 'ended' || event === 'progress') wait()
    }),
  ]
  follow()
  await movie.result
  stops.forEach((stop) => stop())
  stopWaiting()
  video.pause()
}
