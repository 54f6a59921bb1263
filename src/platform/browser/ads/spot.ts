/*
 * Plays a film as an ad over the app and reports how it went. `prepareSpot` fetches the film's
 * beginning beforehand; the function it gives draws the layer, fills the video and settles once
 * the layer is closed. Events of the video drive the texts, the progress bar and the play button.
 * `onEarned` alone tells of the reward: the promise resolves both after the whole film and when
 * the viewer closes it early, and rejects when the film can't be fetched or played.
 */
import type { AdListener } from '../../rewardedAds'
import { takeVideo } from '../touchedVideos'
import { draw, drawClose, drawIcon, inPhoneLanguage, openVendorLayer } from '../vendorLayer'
import { openFilm, type Film } from './film'
import type { PrepareSpot } from './rewardedAds'

const triangle = 'M8 5v14l11-7z'
/** So that the viewer sees that it counted. */
const FAREWELL_MS = 700

/** The films are lettered in Japanese: who reads another language gets captions. */
const texts = {
  ja: {
    captions: '',
    ad: '広告',
    // A function, since the number's place in the sentence differs between languages.
    left: (seconds: number) => `あと${seconds}秒で特典獲得`,
    earned: '特典を獲得しました',
    close: '特典なしで閉じる',
    play: '再生',
  },
  en: {
    captions: 'en',
    ad: 'Ad',
    left: (seconds: number) => `Reward in ${seconds} s`,
    earned: 'Reward earned',
    close: 'Close without reward',
    play: 'Play',
  },
  ko: {
    captions: 'ko',
    ad: '광고',
    left: (seconds: number) => `${seconds}초 후 보상 획득`,
    earned: '보상을 획득했습니다',
    close: '보상 없이 닫기',
    play: '재생',
  },
  zh: {
    captions: 'zh-Hant',
    ad: '廣告',
    left: (seconds: number) => `${seconds} 秒後獲得獎勵`,
    earned: '已獲得獎勵',
    close: '放棄獎勵並關閉',
    play: '播放',
  },
}

export const prepareSpot: PrepareSpot = async (url) => {
  const film = await openFilm(url, inPhoneLanguage(texts).captions)
  return (listener) => play(film, listener)
}

function play(film: Film, { onShown, onEarned }: AdListener): Promise<void> {
  return new Promise((resolve, reject) => {
    const text = inPhoneLanguage(texts)
    const video = takeVideo()
    if (film.captions) video.append(captionTrack(film.captions))
    const left = draw('p', 'left', text.left(Math.ceil(film.seconds)))
    const progress = draw('i', 'progress')
    const close = drawClose(text.close)
    const goOn = draw('button', 'goOn', drawIcon(triangle))
    goOn.ariaLabel = text.play
    // It shows only while the film stands still: after a pause that isn't the end, or when even
    // silent playing was refused.
    goOn.hidden = true
    const bar = draw('header', '', draw('b', '', text.ad), left, close)
    const layer = openVendorLayer(text.ad, style, [video, goOn, bar, progress], end)
    let isEarned = false

    function leave() {
      document.removeEventListener('visibilitychange', follow)
      // Taken off first, so that nothing from the teardown reaches `fail`. Emptying the video also
      // closes its media source, by which `attach` notices that it should stop.
      video.onerror = null
      video.removeAttribute('src')
      video.load()
      layer.close()
    }
    function end() {
      leave()
      resolve()
    }
    function fail(error: unknown) {
      leave()
      reject(error)
    }
    /** Without a fresh touch a browser plays only silent films, and a phone that saves power none. */
    async function start() {
      try {
        await video.play()
      } catch (error) {
        // A pause or the teardown breaks off a pending `play()` with an AbortError, which needs no
        // answer; a film that can't be decoded comes through `onerror`.
        if ((error as Error).name !== 'NotAllowedError') return
        // When sound is refused, the film is muted and tried again; refused once more, it waits
        // for a tap on `goOn`, which brings the sound back.
        if (video.muted) goOn.hidden = false
        else {
          video.muted = true
          void start()
        }
      }
    }
    /** Whoever looks elsewhere doesn't watch. */
    function follow() {
      // Playing an ended film would start it from the beginning, so nothing resumes during the
      // farewell.
      if (document.hidden) video.pause()
      else if (!isEarned) void start()
    }

    close.onclick = end
    goOn.onclick = () => {
      video.muted = false
      void start()
    }
    // Perhaps by a call.
    video.onpause = () => (goOn.hidden = video.ended)
    video.onplay = () => (goOn.hidden = true)
    video.playsInline = true
    video.disableRemotePlayback = true
    video.onerror = () => fail(video.error)
    video.ontimeupdate = () => {
      // Of 15.5 seconds, 3.2 played leave 12.3, shown as 13. It never falls below 1, so the text
      // can't count down to 0 before `ended` has come.
      const seconds = Math.max(1, Math.ceil(film.seconds - video.currentTime))
      if (!isEarned) left.textContent = text.left(seconds)
      progress.style.scale = `${Math.min(1, video.currentTime / film.seconds)} 1`
    }
    video.onended = () => {
      isEarned = true
      onEarned()
      left.textContent = text.earned
      left.classList.add('earned')
      setTimeout(end, FAREWELL_MS)
    }
    document.addEventListener('visibilitychange', follow)
    // `attach` sets `src` before its first await, so `follow` below already has something to play.
    film.attach(video).catch(fail)
    follow()
    onShown()
  })
}

function captionTrack(captions: string) {
  const track = document.createElement('track')
  // Shows the captions without the viewer having to turn them on.
  track.default = true
  track.src = URL.createObjectURL(new Blob([captions], { type: 'text/vtt' }))
  track.onload = () => URL.revokeObjectURL(track.src)
  return track
}

const style = `
dialog { background: #000; color: #fff; }
video { width: 100%; height: calc(100% - 12px); object-fit: contain; }
::cue { background: rgb(0 0 0 / 70%); font: 600 1rem/1.5 system-ui; }
header {
  position: absolute; inset: 0 0 auto; display: flex; align-items: center; gap: 10px;
  padding: max(8px, env(safe-area-inset-top)) 8px 28px 16px;
  background: linear-gradient(rgb(0 0 0 / 70%), transparent);
}
b { padding: 1px 7px; border-radius: 4px; background: #ffd34d; color: #23262e; font-size: 0.75rem; white-space: nowrap; }
.left { font-size: 0.875rem; font-variant-numeric: tabular-nums; }
.earned { color: #8af0a6; font-weight: 700; }
.close { display: grid; place-items: center; width: 48px; height: 48px; margin-left: auto; }
.close svg { width: 34px; height: 34px; padding: 7px; border-radius: 50%; background: rgb(0 0 0 / 55%); }
.goOn {
  position: absolute; inset: 0; width: 72px; height: 72px; margin: auto; border-radius: 50%;
  background: rgb(0 0 0 / 55%);
}
.goOn svg { width: 40px; margin: auto; }
.goOn path { fill: currentColor; }
.progress {
  position: absolute; inset: auto 0 0; height: 4px; background: #ffd34d; scale: 0 1;
  transform-origin: left; transition: scale 0.25s linear;
}
`
