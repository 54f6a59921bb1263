/*
 * Holds the spoken names of controls in four languages and picks the set for the current locale.
 * Unlike the texts that `tables` imports on demand, these are all present as soon as the module
 * is, so a change of language needs no further loading here.
 */
import { useAtomValue } from 'jotai'

import { localeAtom, type Locale } from './locale'

/**
 * The English object sets the shape for the others. Its values have the type string, not their
 * literal wording, which leaves translations free to differ.
 */
const en = {
  loading: 'Loading',
  play: 'Play',
  pause: 'Pause',
  fiveSecondsBack: '5 seconds back',
  fiveSecondsOn: '5 seconds on',
  position: 'Position',
  soundOn: 'Sound on',
  soundOff: 'Sound off',
  fullScreen: 'Full screen',
  leaveFullScreen: 'Leave full screen',
  showControls: 'Show the controls',
  unreadNews: 'Unread news',
  costsCoins: 'Costs coins',
  watched: 'Watched',
  banner: 'Banner',
  previousClip: 'Previous video',
  nextClip: 'Next video',
}

/**
 * A language or a name left out here is a type error, so a new name needs an entry in all four.
 */
const names: Record<Locale, typeof en> = {
  en,
  ja: {
    loading: '読み込み中',
    play: '再生',
    pause: '一時停止',
    fiveSecondsBack: '5秒戻る',
    fiveSecondsOn: '5秒進む',
    position: '再生位置',
    soundOn: '音声をオン',
    soundOff: '音声をオフ',
    fullScreen: '全画面表示',
    leaveFullScreen: '全画面表示を終了',
    showControls: '操作ボタンを表示',
    unreadNews: '未読のお知らせあり',
    costsCoins: 'コインが必要',
    watched: '視聴済み',
    banner: 'バナー',
    previousClip: '前の動画',
    nextClip: '次の動画',
  },
  ko: {
    loading: '로딩 중',
    play: '재생',
    pause: '일시정지',
    fiveSecondsBack: '5초 뒤로',
    fiveSecondsOn: '5초 앞으로',
    position: '재생 위치',
    soundOn: '소리 켜기',
    soundOff: '소리 끄기',
    fullScreen: '전체 화면',
    leaveFullScreen: '전체 화면 종료',
    showControls: '컨트롤 표시',
    unreadNews: '읽지 않은 공지 있음',
    costsCoins: '코인 필요',
    watched: '시청 완료',
    banner: '배너',
    previousClip: '이전 동영상',
    nextClip: '다음 동영상',
  },
  zh: {
    loading: '載入中',
    play: '播放',
    pause: '暫停',
    fiveSecondsBack: '倒轉 5 秒',
    fiveSecondsOn: '快轉 5 秒',
    position: '播放位置',
    soundOn: '開啟聲音',
    soundOff: '關閉聲音',
    fullScreen: '全螢幕',
    leaveFullScreen: '結束全螢幕',
    showControls: '顯示控制項',
    unreadNews: '有未讀公告',
    costsCoins: '需要金幣',
    watched: '已觀看',
    banner: '橫幅',
    previousClip: '上一部影片',
    nextClip: '下一部影片',
  },
}

/** What screen readers call the controls that show no text: `const { play, pause } = useSpokenNames()`. */
export function useSpokenNames(): typeof en {
  // Before any texts are shown `localeAtom` gives "en", so this works where `useTexts` can't yet.
  // Components using it are drawn again when the locale changes.
  return names[useAtomValue(localeAtom)]
}
