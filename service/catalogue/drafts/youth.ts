import type { Draft } from '../draft'

export const youth: Draft[] = [
  {
    id: 'fourth-runner',
    name: ['第四走者が来ない', 'The Fourth Runner Isn’t Coming'],
    hook: [
      '決勝のバトンを受け取るはずの彼は、三日前に退学届を出していた。',
      'The final is on, the baton is coming, and the last runner left school three days ago.',
    ],
    genres: ['youth'],
    tags: ['school', 'tears', 'underdog'],
    cast: [
      ['minato', ['第三走者・早瀬 岬', 'Misaki Hayase, third leg']],
      ['riku', ['第四走者・鐘ヶ江 大地', 'Daichi Kanegae, fourth leg']],
      ['ito', ['マネージャー・芹沢 茜', 'Akane Serizawa, manager']],
    ],
    director: 'enami',
    writer: 'hakari',
    motifs: [
      ['バトン', 'Baton'],
      ['第四レーン', 'Fourth Lane'],
      ['壊れたスパイク', 'Broken Spike'],
      ['部室の鍵', 'Clubroom Key'],
      ['記録会', 'Time Trial'],
      ['雨のトラック', 'Wet Track'],
    ],
    clips: ['relay', 'platform', 'ferry'],
    seasons: [
      {
        story: [
          '四人しかいない陸上部が、奇跡の決勝進出。なのに最終走者の大地は姿を消した。岬たちは三日で彼を捜し、代わりの走者を捜し、自分が走る理由を捜す。たどり着いた造船所で、大地は片足を引きずっていた。「お前らに言えるかよ」。決勝当日、四走の位置に立ったのは、誰も予想しなかった一人だった。',
          'A club of four has reached the final by a miracle, and its anchor has vanished. The other three have as many days to find him, or a stand-in, or a reason to run. They track him down at the shipyard, dragging one leg. “How could I tell you?” On the day, somebody is standing in the fourth lane, and it is nobody they asked.',
        ],
        episodes: 24,
        titles: {
          1: ['四引く一', 'Four Minus One'],
          12: ['造船所の足音', 'Footsteps at the Shipyard'],
          23: ['オン・ユア・マーク', 'On Your Marks'],
          24: ['第四走者', 'The Fourth Runner'],
        },
        daysAgo: 134,
        views: [44, 3120],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'three-chords',
    name: ['音痴な天使とスリーコード', 'Three Chords and a Tone-Deaf Angel'],
    hook: [
      '文化祭まで十四日。空から落ちてきたボーカルは、絶望的に音痴だった。',
      'Fourteen days to the school festival. A singer falls from the sky, and she cannot hold a note.',
    ],
    genres: ['youth', 'fantasy'],
    tags: ['school', 'laugh', 'healing'],
    cast: [
      ['maria', ['天使・ソラ', 'Sora, an angel']],
      ['yu', ['ギター・弦巻 奏', 'Kanade Tsurumaki, guitar']],
      ['konatsu', ['ドラム・鼓 響', 'Hibiki Tsuzumi, drums']],
    ],
    director: 'enami',
    writer: 'sengan',
    motifs: [
      ['ギター', 'Guitar'],
      ['片方の翼', 'Single Wing'],
      ['屋上', 'Rooftop'],
      ['歌詞ノート', 'Lyric Book'],
      ['音叉', 'Tuning Fork'],
      ['文化祭', 'Festival'],
    ],
    clips: ['chords', 'windows', 'lanterns'],
    isCaptionDefault: true,
    seasons: [
      {
        story: [
          'ボーカルに逃げられた軽音部の屋上に、片翼の天使が落ちてきた。歌で人を救う試験に落第し、地上で一曲成功させないと消えてしまうという。問題は、彼女の歌で鳥が落ちること。奏はたった三つのコードで、彼女にしか歌えない歌を書く。本番前夜、ソラは気づく。その歌詞は、奏が亡くした姉への手紙だった。',
          'The band has lost its singer. Then an angel with one wing crashes on the school roof: she failed her exam, and unless she can move one audience she will cease to be. The trouble is that birds drop when she sings. Kanade writes her a song of three chords that nobody else could sing. The night before the show she understands the words. They are a letter to his dead sister.',
        ],
        episodes: 30,
        titles: {
          1: ['落ちてきた新入部員', 'The New Member Fell In'],
          2: ['鳥が落ちる歌声', 'A Voice That Fells Birds'],
          15: ['C、G、そして君', 'C, G and You'],
          30: ['アンコールは一度だけ', 'One Encore Only'],
        },
        daysAgo: 37,
        views: [158, 3740],
      },
    ],
  },
  {
    id: 'exchange-diary',
    name: ['交換日記は十年後から', 'The Exchange Diary from Ten Years On'],
    hook: [
      '机の中のノートに返事が来た。差出人は、十年後の「私の夫」。',
      'Somebody answers in the notebook in her desk. He signs himself: your husband, ten years from now.',
    ],
    genres: ['youth', 'romance', 'scifi'],
    tags: ['time', 'school', 'twist'],
    cast: [
      ['hibari', ['高校生・結城 いろは', 'Iroha Yuki, schoolgirl']],
      ['amane', ['十年後の夫', 'The husband from the future']],
      ['riku', ['幼なじみ・三宅 光', 'Hikaru Miyake, childhood friend']],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['日記', 'Diary'],
      ['十年後の切手', 'Future Stamp'],
      ['窓際の席', 'Window Seat'],
      ['伏せ字', 'Blacked-Out Name'],
      ['夏服', 'Summer Uniform'],
      ['図書室', 'Library'],
    ],
    clips: ['letter', 'platform', 'windows'],
    seasons: [
      {
        story: [
          '転校ばかりのいろはが机で見つけた古いノート。書き込むと、翌朝には十年後の夫から返事が来る。名前だけは黒く塗られたまま、彼は明日の小テストも、告白の失敗も言い当てる。相手は誰か。候補は三人。だが最後の頁に貼られた結婚写真で、いろはの隣に立っていたのは、十年前に死んだはずの少年だった。',
          'Iroha has changed schools too often to have friends. In her desk lies a notebook, and what she writes in it is answered overnight by her husband, ten years from now. He knows tomorrow’s test and her next humiliation, but his name is always blacked out. There are three candidates. Then a wedding photograph appears between the pages, and the groom is a boy who drowned as a child.',
        ],
        episodes: 40,
        titles: {
          1: ['拝啓、十年前の妻へ', 'To My Wife, Ten Years Ago'],
          2: ['小テストの答えは教えない', 'No Test Answers'],
          20: ['候補者、三名', 'Three Candidates'],
          40: ['黒塗りの下の名前', 'The Name under the Ink'],
        },
        daysAgo: 268,
        views: [71, 8150],
      },
      {
        subtitle: ['返事のない春', 'A Spring without Answers'],
        story: [
          '十八歳の春、日記の返事が途絶えた。未来が変わったのだ。いろはは白紙の頁に毎日書き続ける。ある夜、見知らぬ筆跡が一行だけ返す。「彼はもう、あなたを知りません」。差出人は、十年後の彼の妻。奪い返すか、祝福するか。いろはは生まれて初めて、未来に嘘を書いた。',
          'In the spring she turns eighteen the answers stop. The future has changed. Iroha goes on writing to an empty page until one night a strange hand replies: “He does not know you anymore.” It is signed by his wife. Fight for him or wish them well? For the first time Iroha writes the future a lie.',
        ],
        episodes: 32,
        titles: {
          1: ['白い頁', 'A White Page'],
          16: ['十年後の妻より', 'From His Wife'],
          32: ['敬具', 'Yours'],
        },
        daysAgo: 30,
        views: [176, 2480],
      },
    ],
  },
  {
    id: 'summer-ferry',
    name: ['最終便、夏行き', 'Last Ferry to Summer'],
    hook: [
      '島の高校、最後の卒業生は一人。送る先生も、一人。',
      'The island school has one last student, and one last teacher to see her off.',
    ],
    genres: ['youth', 'family'],
    tags: ['tears', 'healing', 'school'],
    cast: [
      ['konatsu', ['卒業生・汐 みなみ', 'Minami Ushio, the last student']],
      ['yamato', ['教師・浜田 徹', 'Toru Hamada, the last teacher']],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['連絡船', 'Ferry'],
      ['黒板', 'Blackboard'],
      ['紙テープ', 'Paper Streamer'],
      ['麦わら帽', 'Straw Hat'],
      ['防波堤', 'Breakwater'],
      ['校歌', 'School Song'],
    ],
    clips: ['ferry', 'letter'],
    seasons: [
      {
        story: [
          '夏で閉校する島の高校。たった一人の生徒みなみは、東京行きの切符を三度も海に捨てた。先生の徹は毎朝、誰もいない教室で出席を取る。島を出たい少女と、出られなかった大人。最後の授業の日、徹は黒板に一行だけ書いて、自分の船に乗った。卒業するのは、どちらだったのか。',
          'At the end of summer the island school will close. Its only student has thrown her ticket to Tokyo into the sea three times. Her teacher takes attendance each morning in an empty room. One longs to leave and is afraid; the other never dared. On the last day he writes a single line on the blackboard and boards the boat himself.',
        ],
        episodes: 12,
        titles: {
          1: ['出席一名', 'Present: One'],
          2: ['海に落ちた切符', 'A Ticket in the Sea'],
          11: ['最後の授業', 'The Last Lesson'],
          12: ['夏行き', 'Bound for Summer'],
        },
        daysAgo: 168,
        views: [33, 2760],
        free: 12,
      },
    ],
  },
]
