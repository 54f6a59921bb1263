import type { Draft } from '../draft'

export const horror: Draft[] = [
  {
    id: 'thirteenth-stair',
    name: ['十三段目の家族', 'The Family on the Thirteenth Stair'],
    hook: [
      '中古の家の階段は十二段。夜だけ、一段増える。',
      'There are twelve steps in the house they bought. At night there are thirteen.',
    ],
    genres: ['horror', 'family'],
    tags: ['chills', 'night', 'twist'],
    cast: [
      ['yukino', ['母・三芳 奈緒', 'Nao Miyoshi, the mother']],
      ['yamato', ['父・三芳 健', 'Ken Miyoshi, the father']],
      ['hibari', ['娘・三芳 こと', 'Koto, the daughter']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['階段', 'Staircase'],
      ['五人目の茶碗', 'Fifth Rice Bowl'],
      ['柱の傷', 'Mark on the Post'],
      ['屋根裏', 'Attic'],
      ['家族写真', 'Family Photo'],
      ['子ども部屋', 'Nursery'],
    ],
    clips: ['stairs', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '格安の一軒家に越した三人家族。夜の階段は一段多く、食卓には茶碗がひとつ増える。娘は「おにいちゃんが座ってる」と笑う。奈緒は柱の傷に刻まれた成長記録を見つけた。一番上の日付は、明日。この家は家族を欲しがっているのではない。自分たちこそ、前の家族に呼ばれた「十三段目」だった。',
          'Three people move into a house that was far too cheap. At night the stairs have one step more, and the table one bowl more. “My brother is sitting there,” says the little girl. On a post Nao finds a child’s height marked year by year. The highest line bears tomorrow’s date. The house is not being haunted. They are the ones who came up the stairs.',
        ],
        episodes: 24,
        titles: {
          1: ['数えてはいけない', 'Do Not Count Them'],
          2: ['お茶碗、ひとつ多いよ', 'One Bowl Too Many'],
          23: ['明日の日付', 'Tomorrow’s Date'],
          24: ['ただいま', 'We’re Home'],
        },
        daysAgo: 142,
        views: [109, 6710],
      },
    ],
  },
  {
    id: 'after-school-name',
    name: ['放課後、名前を呼ばないで', 'After School, Don’t Say My Name'],
    hook: [
      '校内放送で呼ばれた生徒は、翌朝、全員の記憶から消えている。',
      'When the school speakers call your name, by morning nobody remembers you.',
    ],
    genres: ['horror', 'youth', 'suspense'],
    tags: ['school', 'chills', 'memory'],
    cast: [
      ['ito', ['放送部・綴 ひなの', 'Hinano Tsuzuri, broadcasting club']],
      ['riku', ['転校生・名無', 'The transfer student without a name']],
      ['kotono', ['親友・深町 あや', 'Aya Fukamachi, best friend']],
    ],
    director: 'mizushi',
    writer: 'kahyo',
    motifs: [
      ['放送室', 'Broadcast Room'],
      ['出席簿', 'Register'],
      ['空の机', 'Empty Desk'],
      ['古いマイク', 'Old Microphone'],
      ['下校の鐘', 'Evening Chime'],
      ['卒業写真', 'Class Photo'],
    ],
    clips: ['lift', 'platform', 'office'],
    seasons: [
      {
        story: [
          '午後六時の校内放送が名前を読み上げると、その生徒は机ごと消える。覚えているのは放送部のひなのだけ。ノートに名前を書き留めて抗う彼女の前に、名前を持たない転校生が現れた。呼ばれようのない彼だけが、放送室の扉を開けられる。マイクの前に座っていたのは、ひなのが最初に忘れた親友だった。',
          'At six the speakers read out a name, and that student is gone, desk and all. Only Hinano of the broadcasting club remembers, because she writes them down. Then a boy transfers in who has no name at all. He cannot be called, so only he can open the studio door. At the microphone sits the best friend whom Hinano was the first to forget.',
        ],
        episodes: 36,
        titles: {
          1: ['二年三組、二十九名', 'Class 2-3, Twenty-Nine Students'],
          2: ['二年三組、二十八名', 'Class 2-3, Twenty-Eight Students'],
          18: ['名前のない転校生', 'The Boy without a Name'],
          36: ['下校の時刻です', 'It Is Time to Go Home'],
        },
        daysAgo: 7,
        views: [333, 1490],
        free: 6,
      },
    ],
  },
  {
    id: 'doll-repairs',
    name: ['人形修理、承ります', 'Dolls Repaired Here'],
    hook: [
      '直した人形は持ち主のもとへ帰る。捨てた持ち主のもとへも。',
      'Every mended doll goes home to its owner, even to the ones who threw it away.',
    ],
    genres: ['horror'],
    tags: ['chills', 'night'],
    cast: [
      ['sayo', ['人形師・黒髪 縁', 'Yukari Kurokami, doll maker']],
      ['minato', ['弟子・蓮', 'Ren, apprentice']],
    ],
    director: 'nadanami',
    writer: 'ikari',
    motifs: [
      ['硝子の目', 'Glass Eye'],
      ['裁縫箱', 'Sewing Box'],
      ['修理台帳', 'Repair Book'],
      ['赤い着物', 'Red Kimono'],
      ['人形の髪', 'Doll’s Hair'],
      ['戻り箱', 'Returned Box'],
    ],
    clips: ['doll', 'letter', 'windows', 'lift'],
    isKorea19: true,
    seasons: [
      {
        story: [
          '裏通りの修理店に、傷んだ人形が一夜ごとに持ち込まれる。店主の縁は直しながら、人形が見てきたことを静かに語る。置き去りの娘、埋められた宝石、鳴りやまない子守唄。弟子の蓮は、台帳に同じ受付番号が毎年記されているのに気づく。品名「男の子」。持ち主の欄には、自分の母の名があった。',
          'Each night somebody brings a damaged doll to a shop in a back street. While Yukari sews, she tells what the doll has seen: a daughter left behind, jewels in the ground, a lullaby that will not end. Her apprentice notices one entry repeated every year. Item: “boy”. Owner: his mother’s name.',
        ],
        episodes: 20,
        titles: {
          1: ['右の目をなくした子', 'The One Who Lost Her Right Eye'],
          10: ['髪が伸びるのは仕様です', 'The Hair Is Meant to Grow'],
          20: ['品名、男の子', 'Item: Boy'],
        },
        daysAgo: 330,
        views: [52, 4870],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'basement-seven',
    name: ['地下七階へ参ります', 'Going Down to B7'],
    hook: [
      '百貨店の地下は三階まで。閉店後のエレベーターだけが、その下を知っている。',
      'The department store has three basements. After closing time the elevator goes farther.',
    ],
    genres: ['horror', 'workplace'],
    tags: ['night', 'chills'],
    cast: [
      ['nagi', ['エレベーター係・丸地 梢', 'Kozue Maruchi, elevator operator']],
      ['soichiro', ['夜警・古橋', 'Furuhashi, night watchman']],
    ],
    director: 'mizushi',
    writer: 'fukawatase',
    motifs: [
      ['昇降機', 'Elevator'],
      ['白手袋', 'White Glove'],
      ['閉店放送', 'Closing Song'],
      ['迷子札', 'Lost-Child Tag'],
      ['地下売場', 'Basement Floor'],
      ['非常釦', 'Alarm Button'],
    ],
    clips: ['lift'],
    seasons: [
      {
        story: [
          '老舗百貨店の最後のエレベーター係・梢。閉店後、無人の籠が勝手に動き、行き先表示は「地下四階」を灯す。死者が買い物を楽しむ売場、迷子の呼び出しが終わらない階。一階降りるごとに、梢の白手袋の指が一本ずつ軽くなる。地下七階の扉が開くと、開店を待つ客の列の先頭に、昨日の自分が立っていた。',
          'Kozue is the last elevator operator of a grand old store. After closing the empty car moves by itself and the dial lights up at B4. On one floor the dead go shopping; on another a lost child is called for without end. With each floor a finger of her white glove goes slack. At B7 a line is waiting for the doors to open, and at the head of it stands Kozue, as she was yesterday.',
        ],
        episodes: 18,
        titles: {
          1: ['下へ参ります', 'Going Down'],
          2: ['地下四階、お悔やみ用品', 'B4: Condolences'],
          18: ['地下七階、開店です', 'B7: Now Open'],
        },
        daysAgo: 27,
        views: [241, 2670],
      },
    ],
  },
]
