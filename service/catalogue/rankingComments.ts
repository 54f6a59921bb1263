import type { LocalText } from './types'

const comment = (ja: string, en: string): LocalText => ({ ja, en })

/** What the editors say of seasons that stand high in a ranking. */
export const rankingComments: Readonly<Record<string, LocalText>> = {
  'after-school-name-1': comment('聞こえても、返事をしないで。', 'If you hear it, don’t answer.'),
  'banker-ramen-1': comment(
    '深夜に見ると、必ず一杯。',
    'Watch at night, and you will want a bowl.',
  ),
  'basement-seven-1': comment('もうエレベーターに乗れません。', 'We take the stairs now.'),
  'chairman-trainee-1': comment('月曜の朝に効きます。', 'Good for a Monday morning.'),
  'chairman-trainee-2': comment(
    '会議室で笑いをこらえました。',
    'We had to leave the meeting, laughing.',
  ),
  'copy-of-me-1': comment('どちらの「私」を応援しますか。', 'Which of the two are you for?'),
  'divorce-day-1': comment(
    '1話の最後の一言で、全員が続きを押しました。',
    'One line at the end of episode 1, and everybody pressed “next”.',
  ),
  'dragon-accountant-1': comment('残業した日に見る一本。', 'For the day you stayed late.'),
  'dragon-accountant-2': comment(
    '税務署がこんなに怖いとは。',
    'Who knew that tax could be this scary?',
  ),
  'dragon-accountant-3': comment(
    '笑って最後の2話でハンカチ。',
    'Laughter, until two episodes before the end.',
  ),
  'eight-minutes-1': comment('八分後、もう一度泣きます。', 'Eight minutes later you cry again.'),
  'exchange-diary-1': comment('差出人の予想、当たりません。', 'You won’t guess who writes back.'),
  'exchange-diary-2': comment(
    '一行だけの返事に息が止まる。',
    'One line, and we forgot to breathe.',
  ),
  'false-heiress-1': comment('電卓がこんなに格好いいなんて。', 'Never was a calculator this cool.'),
  'five-minute-witch-1': comment('六分目の答えを見届けて。', 'Stay for the sixth minute.'),
  'forty-nine-lunches-1': comment('朝の電車では見ないでください。', 'Not for the morning train.'),
  'fourth-runner-1': comment('最終話、立ち上がって応援。', 'We stood up for the last episode.'),
  'fox-magistrate-1': comment(
    '油揚げ半分で泣くとは思いませんでした。',
    'We did not expect to cry over half a tofu.',
  ),
  'hot-spring-saint-1': comment('見終わったら、お風呂へ。', 'Run a bath for afterwards.'),
  'last-train-1': comment('乗り過ごし注意。', 'You may miss your stop.'),
  'march-wife-1': comment(
    '30話で、すべての場面の意味が変わります。',
    'Episode 30 changes what you have seen so far.',
  ),
  'memory-pawnshop-1': comment('あなたなら、何を預けますか。', 'What would you leave there?'),
  'memory-pawnshop-2': comment('思い出を疑いたくなる夜に。', 'You will doubt your own holidays.'),
  'moon-inn-1': comment(
    '一話ごとに、誰かに電話したくなる。',
    'After each episode you want to call somebody.',
  ),
  'poison-taster-1': comment(
    '「美味いか」の一言が甘すぎる。',
    'Never was “Is it good?” this sweet.',
  ),
  'poison-taster-2': comment('十二の椀から目が離せない。', 'Keep your eyes on the twelve bowls.'),
  'provisional-dad-1': comment('七歳の面接官が手ごわい。', 'The interviewer is seven, and tough.'),
  'rainy-husband-1': comment('雨予報が待ち遠しくなります。', 'You will hope for rain.'),
  'ronin-nursemaid-1': comment('最強の剣士、寝かしつけに敗北。', 'Undefeated, until bedtime.'),
  'seven-keys-1': comment(
    '七つ目の扉は、明るい部屋で。',
    'Leave the light on for the seventh door.',
  ),
  'seven-keys-2': comment(
    '元妻七人の作戦会議が痛快。前作未見でも大丈夫。',
    'Seven ex-wives and a plan. You need not have seen the first season.',
  ),
  'thirteenth-stair-1': comment('今夜、階段を数えないで。', 'Don’t count your stairs tonight.'),
  'three-am-voicemail-1': comment('イヤホン推奨。覚悟も推奨。', 'Wear earphones, if you dare.'),
  'three-chords-1': comment('音痴なのに、いちばん泣ける歌。', 'Out of tune, and still we cried.'),
}
