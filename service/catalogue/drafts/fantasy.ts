/*
 * Holds the fantasy dramas as drafts for `workOf`, with wordings that give Japanese first and
 * English second. Cast, motifs and clips belong to the work and are shared by its seasons, while
 * story, titles, views and free episodes are set for each season. Position in `seasons` makes the
 * number, so the three of `dragon-accountant` run from the oldest to the newest and a further one
 * belongs at the end. A subtitle is joined to the work's name, giving “Reborn as the Dragon’s
 * Accountant: The Tax Inspection” for the second; the first has none and keeps the bare name.
 */
import type { Draft } from '../draft'

/**
 * Clips repeat in list order and start afresh with each season. `hot-spring-saint` has two, so odd
 * episodes play `snow` and even ones `lanterns`; with four stills each, that makes eight
 * thumbnails before episode 9 looks like episode 1 again. Where `free` is left out it is 5: in
 * `moon-inn`, group A has 1 to 5 free, ads open 6 to 18, and 19 to 24 take coins. The first
 * `dragon-accountant` season has 60 episodes and 10 free, so for group A waiting or ads open 11 to
 * 30, waiting alone 31 to 54, and coins the last six.
 */
export const fantasy: Draft[] = [
  {
    id: 'dragon-accountant',
    name: ['竜の会計士に転生しました', 'Reborn as the Dragon’s Accountant'],
    hook: [
      '過労死した経理部員の転生先は、財宝を数えられない最強の竜の巣穴だった。',
      'Worked to death in accounts, she is reborn in the lair of a mighty dragon who cannot count.',
    ],
    genres: ['fantasy', 'workplace'],
    tags: ['rebirth', 'laugh', 'underdog'],
    cast: [
      ['konatsu', ['会計士・帳 まどか', 'Madoka Tobari, accountant']],
      ['renji', ['黒竜ヴァルグ(人の姿)', 'Valg, the black dragon']],
      ['amane', ['勇者・ルシアン', 'Lucian, the hero']],
    ],
    director: 'enami',
    writer: 'sengan',
    motifs: [
      ['金貨の山', 'Heap of Gold'],
      ['帳簿', 'Ledger'],
      ['竜の鱗', 'Dragon Scale'],
      ['王国の借用書', 'Royal IOU'],
      ['呪いの算盤', 'Cursed Abacus'],
      ['巣穴', 'Lair'],
    ],
    clips: ['ledger', 'lanterns', 'snow', 'letter'],
    seasons: [
      {
        story: [
          '決算前夜に倒れたまどかが目を覚ますと、金貨の山の上に黒竜がいた。「数えろ。さもなくば食う」。三日で棚卸しを終えた彼女は、財宝の半分が王国への貸付金だと突き止める。利息、三百年分。竜を討ちに来る勇者たちに請求書を手渡す日々の中、帳簿の最後の頁に、まどか自身の名前が「担保」として記されていた。',
          'Madoka collapses the night before year-end and wakes on a mountain of gold. “Count it,” says the dragon, “or I eat you.” Three days later the inventory is done, and half the hoard turns out to be a loan to the kingdom, three centuries overdue. She hands invoices to the heroes who come to slay him. Then she turns to the last page, where her own name is entered as collateral.',
        ],
        episodes: 60,
        titles: {
          1: ['勤務地、竜の巣穴', 'Place of Work: Lair'],
          2: ['棚卸しは命がけ', 'Taking Stock for Dear Life'],
          3: ['勇者様、宛名はどうされますか', 'Invoice to Whom, Sir Hero?'],
          30: ['王国、利息を忘れる', 'The Kingdom Forgot the Interest'],
          60: ['担保物件、まどか', 'Collateral: Madoka'],
        },
        daysAgo: 480,
        views: [102, 21300],
        free: 10,
      },
      {
        subtitle: ['税務調査編', 'The Tax Inspection'],
        story: [
          '竜の巣穴に、天界の税務署がやって来た。調査官は翼の生えた元上司。前世でまどかを過労に追い込んだ男は、三百年分の申告漏れを告げ、竜の心臓を差し押さえる。期限は次の満月。まどかは勇者と魔王を臨時雇いにして、史上最大の確定申告に挑む。',
          'Heaven’s tax office arrives at the lair, and the inspector with the wings is Madoka’s old boss, the one who worked her to death. Three hundred years undeclared; he seizes the dragon’s heart until the next full moon. Madoka hires a hero and a demon king as temps and sits down to the greatest tax return of all time.',
        ],
        episodes: 52,
        titles: {
          1: ['お迎えではなく、査察です', 'Not Your Time. An Audit.'],
          2: ['魔王、時給で働く', 'The Demon King, Hourly Rate'],
          52: ['還付される心臓', 'A Heart Refunded'],
        },
        daysAgo: 190,
        views: [121, 9400],
        free: 8,
      },
      {
        subtitle: ['株式公開編', 'Going Public'],
        story: [
          '巣穴、上場。王も勇者も魔女も、竜の株を欲しがる空前の好景気の裏で、誰かが金貨を一枚ずつ溶かしている。犯人を追うまどかの指先が、ある朝、金色に固まりはじめた。彼女を買い占めれば、世界が買える。竜は生まれて初めて、数えられないものを守ると決めた。',
          'The lair goes public. Kings, heroes and witches all want a share of the dragon, and somebody is quietly melting the gold, coin by coin. On the trail of the thief Madoka wakes with her fingertips turned to metal. Whoever owns her owns the world. For the first time the dragon has something to guard that cannot be counted.',
        ],
        episodes: 44,
        titles: {
          1: ['初値、騎士団ひとつ分', 'Opening Price: One Order of Knights'],
          22: ['金色の指', 'Fingers of Gold'],
          44: ['数えられないもの', 'What Cannot Be Counted'],
        },
        daysAgo: 12,
        views: [377, 3010],
        free: 8,
      },
    ],
  },
  {
    id: 'hot-spring-saint',
    name: ['解雇聖女、辺境で温泉を掘る', 'The Fired Saint Digs a Hot Spring'],
    hook: [
      '「祈りが地味だ」と解雇された聖女。彼女が守っていたのは王国ではなく、源泉だった。',
      'Dismissed for dull prayers, the saint goes to the frontier and digs. Something warm answers.',
    ],
    genres: ['fantasy', 'romance'],
    tags: ['healing', 'underdog', 'laugh'],
    cast: [
      ['hibari', ['元聖女・セレネ', 'Selene, former saint']],
      ['gaku', ['辺境伯・ガルド', 'Gard, lord of the frontier']],
      ['maria', ['新聖女・ミラベル', 'Mirabel, the new saint']],
    ],
    director: 'enami',
    writer: 'hakari',
    motifs: [
      ['聖女の杖', 'Saint’s Staff'],
      ['湯けむり', 'Steam'],
      ['解雇通知', 'Notice of Dismissal'],
      ['つるはし', 'Pickaxe'],
      ['露天風呂', 'Open-Air Bath'],
      ['雪狼', 'Snow Wolf'],
    ],
    clips: ['snow', 'lanterns'],
    seasons: [
      {
        story: [
          '十年祈り続けた聖女セレネは、見栄えのする後任に職を奪われ、雪と魔物の辺境へ送られる。杖をつるはしに持ち替えて掘り当てたのは、傷も呪いも癒やす温泉。無口な辺境伯と始めた湯宿は大繁盛するが、王都の井戸は次々に凍りついていく。彼女が祈りで温めていたのは、王国そのものだった。',
          'After ten years of prayer Selene loses her post to someone prettier and is sent to the snowbound frontier. She trades her staff for a pickaxe and strikes a spring that heals wounds and curses. The inn she opens with a silent lord is full every night. Meanwhile the wells of the capital are freezing, one by one. It was her prayers that had kept the kingdom warm.',
        ],
        episodes: 52,
        titles: {
          1: ['祈りが地味、とのことです', 'They Say My Prayers Are Dull'],
          2: ['辺境手当は出ますか', 'Is There a Frontier Allowance?'],
          3: ['掘ったら、出ました', 'I Dug, and There It Was'],
          26: ['王子、入浴料を払う', 'The Prince Pays at the Door'],
          52: ['源泉の名は', 'The Name of the Spring'],
        },
        daysAgo: 41,
        views: [289, 7650],
        free: 8,
      },
    ],
  },
  {
    id: 'moon-inn',
    name: ['月裏旅館のお客さま', 'Guests of the Far-Side Inn'],
    hook: [
      '月の裏側の旅館。宿代は、いちばん言えなかった一言。',
      'There is an inn behind the moon. You pay with the words you never managed to say.',
    ],
    genres: ['fantasy', 'family'],
    tags: ['healing', 'tears', 'night'],
    cast: [
      ['kotono', ['仲居・宵待 すず', 'Suzu Yoimachi, maid at the inn']],
      ['amane', ['若旦那・朔', 'Saku, the young master']],
      ['tamao', ['女将', 'The landlady']],
    ],
    director: 'sasame',
    writer: 'kahyo',
    motifs: [
      ['宿帳', 'Guest Book'],
      ['月見窓', 'Moon Window'],
      ['兎の提灯', 'Rabbit Lantern'],
      ['帰りの切符', 'Return Ticket'],
      ['冷めたお茶', 'Cold Tea'],
      ['十三番の間', 'Thirteenth Room'],
    ],
    clips: ['lanterns', 'orbit', 'windows'],
    isCaptionDefault: true,
    seasons: [
      {
        story: [
          '満月の夜だけ灯る旅館で、記憶のないすずは仲居として働く。訪れるのは、誰かに言えなかった言葉を抱えた客ばかり。妻に謝れなかった老人、母に好きと言えなかった少女。一言を置いて客は地上へ帰る。ある満月、宿帳にすずの母が名を記した。支払いの欄には「娘に、行ってらっしゃいを」。',
          'At an inn that lights its lamps only at full moon works Suzu, who remembers nothing. Her guests are an old man who never apologized, a girl who never said “I love you, Mom”. They leave the words behind and go home lighter. One night a woman signs the book, and in the column for payment writes: “To my daughter: have a good journey.”',
        ],
        episodes: 24,
        titles: {
          1: ['お代は、一言いただきます', 'One Sentence, Please'],
          2: ['ごめんと言えなかった客', 'The Guest Who Never Said Sorry'],
          12: ['兎は泣かない', 'Rabbits Do Not Cry'],
          24: ['行ってらっしゃい', 'Have a Good Journey'],
        },
        daysAgo: 115,
        views: [64, 5020],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'five-minute-witch',
    name: ['魔女は五分だけ巻き戻す', 'The Witch Who Rewinds Five Minutes'],
    hook: [
      '一日一度、五分だけ時を戻せる。彼を救うには、六分必要だった。',
      'Once a day she can turn back five minutes. To save him she needs six.',
    ],
    genres: ['fantasy', 'romance', 'suspense'],
    tags: ['time', 'twist', 'tears'],
    cast: [
      ['ito', ['時計職人・九重 まほろ', 'Mahoro Kokonoe, watchmaker']],
      ['minato', ['配達員・碓氷 蒼', 'Ao Usui, courier']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['懐中時計', 'Pocket Watch'],
      ['六分目', 'Sixth Minute'],
      ['交差点', 'Crossing'],
      ['黒猫', 'Black Cat'],
      ['秒針', 'Second Hand'],
      ['配達票', 'Delivery Slip'],
    ],
    clips: ['rewind', 'ring', 'platform', 'letter'],
    seasons: [
      {
        story: [
          '魔女の末裔まほろは、割れた皿や言い間違いを五分だけ巻き戻して暮らしている。だが店に通う配達員の蒼が事故に遭ったのは、彼女が気づく六分前だった。何度戻しても届かない一分を埋めるため、まほろは他人の時間を買いはじめる。代金は自分の未来。四十人目の売り手の顔を見て、彼女は息をのむ。年老いた自分だった。',
          'Mahoro, last of a line of witches, rewinds broken plates and clumsy words. When the courier she loves is run over, the news reaches her one minute too late. To make up the missing minute she begins to buy time from strangers, and pays with her own future. The fortieth seller lifts her hood. It is Mahoro herself, old.',
        ],
        episodes: 40,
        titles: {
          1: ['割れた皿は、割れていない', 'The Plate Is Not Broken'],
          2: ['五分前の告白', 'A Confession, Five Minutes Ago'],
          20: ['一分、売ってください', 'Sell Me a Minute'],
          40: ['六分目のふたり', 'The Two of Us, Minute Six'],
        },
        daysAgo: 2,
        views: [305, 860],
        free: 6,
      },
    ],
  },
]
