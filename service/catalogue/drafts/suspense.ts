import type { Draft } from '../draft'

export const suspense: Draft[] = [
  {
    id: 'room-404',
    name: ['四〇四号室の証人', 'The Witness in Room 404'],
    hook: [
      '殺人を見た少女の証言は完璧だった。ただし、その部屋は存在しない。',
      'The girl’s account of the murder is perfect. The room she saw it from does not exist.',
    ],
    genres: ['suspense'],
    tags: ['twist', 'night', 'chills'],
    cast: [
      ['gaku', ['刑事・鹿島 恭平', 'Kyohei Kashima, detective']],
      ['hibari', ['証人・小鳥遊 みう', 'Miu, the witness']],
    ],
    director: 'nadanami',
    writer: 'ikari',
    motifs: [
      ['覗き穴', 'Peephole'],
      ['間取り図', 'Floor Plan'],
      ['赤い非常灯', 'Red Lamp'],
      ['管理人室', 'Janitor’s Room'],
      ['隣の物音', 'Noise Next Door'],
      ['表札', 'Nameplate'],
    ],
    clips: ['peephole', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '団地で起きた刺殺事件。十歳のみうは、犯人の傷跡から柱時計の時刻まで言い当てた。見た場所は「四〇四号室の窓」。だが四の付く部屋は、縁起を嫌って初めから造られていない。鹿島は三十年前の設計図に、塗り潰された一室を見つける。壁を壊した刑事を待っていたのは、昨日まで誰かが暮らしていた、温かい布団だった。',
          'A man is stabbed in a housing complex. Ten-year-old Miu describes the killer’s scar and the time on the clock. She was watching, she says, from the window of Room 404. No floor there has a room ending in four. In plans thirty years old Detective Kashima finds one, inked out. He has the wall torn down. Behind it stands a bed, still warm.',
        ],
        episodes: 32,
        titles: {
          1: ['四のつく部屋はありません', 'There Is No Room Four'],
          2: ['柱時計は九時十七分', 'The Clock Said 9:17'],
          16: ['壁の向こうの布団', 'The Bed behind the Wall'],
          32: ['証人、あなたの名前は', 'Witness, State Your Name'],
        },
        daysAgo: 88,
        views: [132, 4900],
      },
    ],
  },
  {
    id: 'three-am-voicemail',
    name: ['死者の留守電は午前三時', 'The Dead Call at Three'],
    hook: [
      '亡くなった妻から、毎晩届く留守電。昨夜から、質問に答えるようになった。',
      'His late wife leaves a message every night. Since yesterday she answers questions.',
    ],
    genres: ['suspense', 'horror'],
    tags: ['night', 'betrayal', 'twist'],
    cast: [
      ['toru', ['音響技師・音無 慎', 'Shin Otonashi, sound engineer']],
      ['sayo', ['妻・音無 弥生', 'Yayoi Otonashi, his wife']],
      ['yamato', ['義弟・柏木 直', 'Nao Kashiwagi, her brother']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['留守番電話', 'Answering Machine'],
      ['雑音', 'Static'],
      ['波形', 'Waveform'],
      ['黒電話', 'Black Telephone'],
      ['録音テープ', 'Reel of Tape'],
      ['無言の三秒', 'Silent Second'],
    ],
    clips: ['windows', 'lift', 'letter'],
    seasons: [
      {
        story: [
          '妻を海で亡くした音響技師の慎に、午前三時、妻の声の留守電が届く。合成だと見抜いた慎は、雑音の奥から発信場所を割り出していく。踏切、風鈴、そして自分の寝室の時計の音。声の主は家の中にいる。犯人を待ち伏せた夜、留守電はこう言った。「あなたが私を海に誘ったこと、まだ誰にも話していません」。',
          'Every night at three, the voice of his drowned wife is on the machine. Shin is a sound engineer and knows a fake. Out of the static he filters a railroad crossing, a wind chime, then the clock in his own bedroom. The caller is inside the house. On the night he lies in wait, the message says: “I have told nobody yet whose idea it was to go to the sea.”',
        ],
        episodes: 40,
        titles: {
          1: ['新しいメッセージ、一件', 'One New Message'],
          2: ['雑音の中の風鈴', 'A Wind Chime in the Static'],
          20: ['この音、うちの時計だ', 'That Is Our Clock'],
          40: ['メッセージを消去しますか', 'Delete This Message?'],
        },
        daysAgo: 23,
        views: [268, 3870],
      },
    ],
  },
  {
    id: 'six-chairs',
    name: ['椅子は六つ、票は七枚', 'Six Chairs, Seven Votes'],
    hook: [
      '評議室の椅子は六つ。なのに、票は毎回七つ入っている。',
      'There are six chairs in the jury room. Every ballot counts seven votes.',
    ],
    genres: ['suspense', 'family'],
    tags: ['twist', 'secret'],
    cast: [
      ['tamaki', ['裁判員・保育士 真壁 薫', 'Kaoru Makabe, preschool teacher']],
      ['soichiro', ['裁判長・御堂 正嗣', 'Judge Masatsugu Mido']],
      ['yu', ['被告人・瀬尾 開', 'Kai Seo, the accused']],
    ],
    director: 'nadanami',
    writer: 'fukawatase',
    motifs: [
      ['投票箱', 'Ballot Box'],
      ['評議室', 'Jury Room'],
      ['凶器の写真', 'Photograph'],
      ['空席', 'Empty Chair'],
      ['傍聴券', 'Gallery Ticket'],
      ['法服', 'Robe'],
    ],
    clips: ['office', 'letter', 'lift'],
    seasons: [
      {
        story: [
          '放火殺人の罪に問われた青年を裁く六人の市民。無記名の評決を開くたび、票は七枚ある。七枚目にはいつも同じ筆跡で「無罪」。悪戯か、脅迫か。薫は六人の中に、被告の母を名乗れない女がいると気づく。だが筆跡鑑定が指したのは、六人の誰でもなかった。扉の外で毎朝お茶を配る、あの人だ。',
          'Six citizens must judge a young man for arson and murder. Each secret ballot yields seven slips, and the seventh always reads “not guilty” in the same hand. A prank? A threat? Kaoru is sure that one of the six is the mother he never knew. Then the handwriting is tested, and it belongs to none of them. It belongs to whoever brings the tea.',
        ],
        episodes: 36,
        titles: {
          1: ['七枚目の「無罪」', 'The Seventh “Not Guilty”'],
          2: ['お茶、熱いので気をつけて', 'Careful, the Tea Is Hot'],
          35: ['全員一致', 'Unanimous'],
          36: ['主文', 'The Verdict'],
        },
        daysAgo: 240,
        views: [39, 3620],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'lighthouse-double',
    name: ['灯台守は二度消える', 'The Keeper Who Vanished Twice'],
    hook: [
      '消えた灯台守を捜しに来た男は、島の全員に「お帰り」と言われた。',
      'He came to the island to find a missing man. Everybody there says: welcome back.',
    ],
    genres: ['suspense', 'fantasy'],
    tags: ['memory', 'chills', 'twist'],
    cast: [
      ['yamato', ['保険調査員・沖 誠一', 'Seiichi Oki, insurance investigator']],
      ['kotono', ['島の医師・潮見 凛', 'Rin Shiomi, island doctor']],
    ],
    director: 'yoroizuka',
    writer: 'ikari',
    motifs: [
      ['灯台', 'Lighthouse'],
      ['航海日誌', 'Logbook'],
      ['霧笛', 'Foghorn'],
      ['左利きの手袋', 'Left Glove'],
      ['渡し船', 'Ferry'],
      ['潮見表', 'Tide Table'],
    ],
    clips: ['ferry', 'lanterns'],
    seasons: [
      {
        story: [
          '嵐の夜に消えた灯台守の死亡保険を調べるため、誠一は孤島へ渡る。島民は誰もが彼を灯台守と呼び、日誌の筆跡は自分のもの、制服は寸分違わず体に合う。からかわれているのか、狂わされているのか。次の渡し船が着いた朝、桟橋に降りてきた調査員は、誠一と同じ顔で同じ名刺を差し出した。',
          'Seiichi crosses to a remote island to look into the insurance of a keeper lost in a storm. They all call him by the dead man’s name. The handwriting in the log is his own; the uniform fits to the inch. Is it a joke, or is he going mad? The next ferry lands another investigator, with the same card and the same face.',
        ],
        episodes: 28,
        titles: {
          1: ['お帰り、灯台守', 'Welcome Back, Keeper'],
          2: ['私の字で書かれた日誌', 'A Log in My Own Hand'],
          27: ['二人目の調査員', 'The Second Investigator'],
          28: ['灯を継ぐ', 'Keeping the Light'],
        },
        daysAgo: 71,
        views: [95, 2980],
      },
    ],
  },
]
