/*
 * Keeps short editors' remarks, looked up by season id. Each entry is built by comment(), which
 * puts the Japanese and the English text under their language keys. The ids join a work's id and a
 * season number, so two seasons of one work have separate remarks, as with exchange-diary-1 and
 * exchange-diary-2. A season without an entry gives undefined, although the record's type does not
 * say so, and a reader of the table has to allow for that.
 */
import type { LocalText } from './types'

/**
 * The order of the arguments is all that tells the languages apart: both are strings, so a swapped
 * pair compiles and shows Japanese to English readers. Korean and traditional Chinese are left out
 * of the result, which means that whoever displays a remark in those languages needs another text
 * to fall back on. Some remarks speak of a certain episode, such as episode 30 for march-wife-1,
 * and hold only as long as the season keeps that numbering.
 */
const comment = (ja: string, en: string): LocalText => ({ ja, en })

/** What the editors say of seasons that stand high in a ranking. */
export const rankingComments: Readonly<Record<string, LocalText>> = {
  'after-school-name-1': comment('聞こえても、返事をしないで。', 'If you hear it, don’t answer.'),
  'banker-ramen-1': comment(
    '深夜に見ると、必ず一杯。',
    'Watch it at night and you’ll want a bowl.',
  ),
  'basement-seven-1': comment('もうエレベーターに乗れません。', 'We take the stairs now.'),
  'chairman-trainee-1': comment('月曜の朝に効きます。', 'Good for a Monday morning.'),
  'chairman-trainee-2': comment(
    '会議室で笑いをこらえました。',
    'We had to leave the meeting, laughing.',
  ),
  'copy-of-me-1': comment('どちらの「私」を応援しますか。', 'Which of the two do you root for?'),
  'divorce-day-1': comment(
    '1話の最後の一言で、全員が続きを押しました。',
    'The last line of episode 1, and we all pressed “next.”',
  ),
  'dragon-accountant-1': comment('残業した日に見る一本。', 'For the days you work late.'),
  'dragon-accountant-2': comment(
    '税務署がこんなに怖いとは。',
    'Who knew taxes could be this scary?',
  ),
  'dragon-accountant-3': comment(
    '笑って最後の2話でハンカチ。',
    'All laughs, until the last two episodes.',
  ),
  'eight-minutes-1': comment(
    '八分後、もう一度泣きます。',
    'Eight minutes later, you’ll cry again.',
  ),
  'exchange-diary-1': comment('差出人の予想、当たりません。', 'You won’t guess who writes back.'),
  'exchange-diary-2': comment(
    '一行だけの返事に息が止まる。',
    'One line, and we forgot to breathe.',
  ),
  'false-heiress-1': comment(
    '電卓がこんなに格好いいなんて。',
    'No calculator has ever been this cool.',
  ),
  'five-minute-witch-1': comment('六分目の答えを見届けて。', 'Stay for the sixth minute.'),
  'forty-nine-lunches-1': comment('朝の電車では見ないでください。', 'Not for the morning train.'),
  'fourth-runner-1': comment('最終話、立ち上がって応援。', 'We cheered through the finale.'),
  'fox-magistrate-1': comment(
    '油揚げ半分で泣くとは思いませんでした。',
    'We never thought we’d cry over fried tofu.',
  ),
  'hot-spring-saint-1': comment('見終わったら、お風呂へ。', 'You’ll want a bath afterward.'),
  'last-train-1': comment('乗り過ごし注意。', 'You may miss your stop.'),
  'march-wife-1': comment(
    '30話で、すべての場面の意味が変わります。',
    'Episode 30 changes everything you’ve seen.',
  ),
  'memory-pawnshop-1': comment('あなたなら、何を預けますか。', 'What would you leave there?'),
  'memory-pawnshop-2': comment('思い出を疑いたくなる夜に。', 'You’ll doubt your own memories.'),
  'moon-inn-1': comment(
    '一話ごとに、誰かに電話したくなる。',
    'You’ll want to call someone after every episode.',
  ),
  'poison-taster-1': comment(
    '「美味いか」の一言が甘すぎる。',
    '“Is it good?” has never sounded this sweet.',
  ),
  'poison-taster-2': comment('十二の椀から目が離せない。', 'Keep your eyes on the twelve bowls.'),
  'provisional-dad-1': comment('七歳の面接官が手ごわい。', 'The interviewer is seven, and tough.'),
  'rainy-husband-1': comment('雨予報が待ち遠しくなります。', 'You’ll start hoping for rain.'),
  'ronin-nursemaid-1': comment('最強の剣士、寝かしつけに敗北。', 'Undefeated, until bedtime.'),
  'seven-keys-1': comment(
    '七つ目の扉は、明るい部屋で。',
    'Leave the light on for the seventh door.',
  ),
  'seven-keys-2': comment(
    '元妻七人の作戦会議が痛快。前作未見でも大丈夫。',
    'Seven ex-wives, one plan. No need to have seen season one.',
  ),
  'thirteenth-stair-1': comment('今夜、階段を数えないで。', 'Don’t count your stairs tonight.'),
  'three-am-voicemail-1': comment('イヤホン推奨。覚悟も推奨。', 'Wear earphones, if you dare.'),
  'three-chords-1': comment('音痴なのに、いちばん泣ける歌。', 'Out of tune, and we cried anyway.'),
}
