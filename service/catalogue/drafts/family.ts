import type { Draft } from '../draft'

export const family: Draft[] = [
  {
    id: 'grandmother-for-hire',
    name: ['祖母、貸します', 'Grandmother for Hire'],
    hook: [
      '一時間三千円の「おばあちゃん」は、依頼人の嘘を必ず叱って帰る。',
      'Three thousand yen an hour buys you a grandmother. The scolding is included.',
    ],
    genres: ['family'],
    tags: ['healing', 'laugh', 'tears'],
    cast: [
      ['tamao', ['貸し祖母・千代田 フク', 'Fuku Chiyoda, grandmother for hire']],
      ['yu', ['配車係の孫・千代田 歩', 'Ayumu, her grandson and driver']],
    ],
    director: 'enami',
    writer: 'hakari',
    motifs: [
      ['割烹着', 'Apron'],
      ['肩たたき券', 'Massage Coupon'],
      ['煮物', 'Pot of Stew'],
      ['予約表', 'Booking Sheet'],
      ['老眼鏡', 'Reading Glasses'],
      ['仏壇', 'Family Altar'],
    ],
    clips: ['windows', 'letter', 'lanterns'],
    seasons: [
      {
        story: [
          '結婚の挨拶に祖母がほしい青年、授業参観に来てほしい少女。フクはどんな家の祖母にもなり、煮物と説教を置いて帰る。孫の歩は、祖母が自分の母にだけは会おうとしないのを知っていた。ある日、予約表に母の名が載る。依頼内容は「一度だけ、母親になってください」。',
          'A young man needs a grandmother to present to his in-laws; a little girl wants somebody for parents’ day. Fuku is anyone’s grandmother, and leaves a pot of stew and a talking-to. The one person she will not see is her own daughter. Then the daughter books her. Service required: “Be my mother, once.”',
        ],
        episodes: 30,
        titles: {
          1: ['初回は説教無料', 'First Scolding Free'],
          2: ['お孫さん、五人目ですね', 'That Makes Five Grandchildren'],
          29: ['予約者の名前', 'The Name on the Booking'],
          30: ['延長、一生分', 'Extended, for Life'],
        },
        daysAgo: 182,
        views: [59, 4640],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'provisional-dad',
    name: ['お父さん(仮)', 'Dad (Provisional)'],
    hook: [
      '「三か月、試用期間です」。七歳の面接官は、母の恋人に採用条件を突きつけた。',
      '“Three-month trial.” The interviewer is seven; the job is her father.',
    ],
    genres: ['family', 'romance'],
    tags: ['laugh', 'healing', 'secret'],
    cast: [
      ['riku', ['応募者・熊谷 一太', 'Ichita Kumagai, applicant']],
      ['hibari', ['面接官・森野 ひより', 'Hiyori Morino, interviewer']],
      ['yukino', ['母・森野 千尋', 'Chihiro Morino, her mother']],
    ],
    director: 'sasame',
    writer: 'sengan',
    motifs: [
      ['採用通知', 'Letter of Offer'],
      ['たまご焼き', 'Rolled Omelet'],
      ['連絡帳', 'School Notebook'],
      ['肩車', 'Piggyback'],
      ['前任者', 'Predecessor'],
      ['補助輪', 'Training Wheel'],
    ],
    clips: ['ferry', 'windows', 'letter'],
    seasons: [
      {
        story: [
          '強面の引っ越し屋・一太が恋人の家で受け取ったのは、娘ひよりの作った「お父さん募集要項」。お弁当、逆上がり、怖い夢の退治。落第を重ねながら迎えた最終面接の日、前任者が帰ってきた。行方不明だった実の父だ。ひよりは二人の父に、同じ質問をする。「わたしの嫌いな食べ物は?」。',
          'Ichita moves furniture and frightens children. His girlfriend’s daughter hands him a job description: packed lunches, handstands, removal of nightmares. He fails most of it. On the day of the final interview the previous holder of the post comes home, the father who disappeared. Hiyori asks both men the same question: “What is the food I hate most?”',
        ],
        episodes: 36,
        titles: {
          1: ['志望動機をどうぞ', 'Why Do You Want This Job?'],
          2: ['お弁当が茶色い', 'The Lunch Is Brown'],
          35: ['前任者、出社', 'The Predecessor Returns'],
          36: ['採用', 'Hired'],
        },
        daysAgo: 21,
        views: [194, 3290],
        free: 6,
      },
    ],
  },
  {
    id: 'cat-inherits',
    name: ['遺産はすべて猫に', 'Everything to the Cat'],
    hook: [
      '遺産三十億円の相続人は黒猫。世話係に選ばれた者だけが、屋敷に残れる。',
      'Three billion yen go to the cat. Whoever it chooses may stay in the house.',
    ],
    genres: ['family', 'suspense'],
    tags: ['laugh', 'rich', 'twist'],
    cast: [
      ['ito', ['家政婦・鈴木 さち', 'Sachi Suzuki, housekeeper']],
      ['shun', ['長男・大鳳 司', 'Tsukasa, the eldest son']],
      ['maria', ['長女・大鳳 つばさ', 'Tsubasa, the eldest daughter']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['遺言状', 'Will'],
      ['銀の皿', 'Silver Dish'],
      ['猫の鈴', 'Cat’s Bell'],
      ['隠し扉', 'Hidden Door'],
      ['肖像画', 'Portrait'],
      ['またたび', 'Catnip'],
    ],
    clips: ['cat', 'letter', 'ring', 'lanterns'],
    seasons: [
      {
        story: [
          '大富豪が遺したのは一匹の黒猫と、奇妙な遺言。「猫が百日なついた者に、すべてを任せる」。またたびを焚く長男、着ぐるみの長女、猫アレルギーの次男。誰にも近づかない猫は、なぜか家政婦のさちの膝で眠る。九十九日目、獣医が首を傾げた。「この子、先月から別の猫ですよ」。',
          'A tycoon leaves a black cat and a strange will: whoever the cat has loved for a hundred days shall manage everything. The eldest son burns catnip, the daughter wears a costume, the youngest is allergic. The cat sleeps in the housekeeper’s lap. On day ninety-nine the vet looks puzzled. “Since last month,” he says, “this has been a different cat.”',
        ],
        episodes: 28,
        titles: {
          1: ['相続人、四本足', 'The Heir Has Four Legs'],
          2: ['長男、爪を切られる', 'The Eldest Gets Scratched'],
          27: ['この猫、別人です', 'This Cat Is Somebody Else'],
          28: ['百日目の膝', 'The Hundredth Lap'],
        },
        daysAgo: 68,
        views: [136, 3970],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'forty-nine-lunches',
    name: ['あと四十九個のお弁当', 'Forty-Nine Lunchboxes'],
    hook: [
      '亡くなった母から、毎朝お弁当が届く。四十九日まで。',
      'Their mother died on Sunday. On Monday her packed lunch stands on the table.',
    ],
    genres: ['family', 'fantasy'],
    tags: ['food', 'tears', 'healing'],
    cast: [
      ['kotono', ['長女・早乙女 つむぎ', 'Tsumugi, the elder sister']],
      ['minato', ['弟・早乙女 とき', 'Toki, her brother']],
      ['sayo', ['母・早乙女 よしの', 'Yoshino, their mother']],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['お弁当', 'Lunchbox'],
      ['梅干し', 'Pickled Plum'],
      ['書き置き', 'Note on the Table'],
      ['三角巾', 'Headscarf'],
      ['冷凍庫', 'Freezer'],
      ['母の席', 'Mother’s Chair'],
    ],
    clips: ['lunch', 'letter', 'lanterns', 'ferry'],
    seasons: [
      {
        story: [
          '葬儀の翌朝、台所に母の字のメモと温かいお弁当が二つ。口をきかなかった姉弟は、毎日違うおかずに込められた母の伝言を読み解いていく。父の居場所、弟の夢、姉がついた嘘。四十九個目の蓋を開けるのが怖くて、二人は初めて一緒に台所に立った。中身は空っぽ。メモには「今度は、あなたたちが」。',
          'The morning after the funeral there are two warm lunches and a note in her hand. Brother and sister, who have not spoken for a year, begin to read the messages in the food: where their father is, what he dreams of, the lie she told. Neither dares to open the forty-ninth. When they do, it is empty. “Your turn,” says the note.',
        ],
        episodes: 49,
        titles: {
          1: ['一日目 たまご焼き', 'Day 1: Rolled Omelet'],
          2: ['二日目 たこの足が五本', 'Day 2: An Octopus with Five Legs'],
          7: ['七日目 焦げた唐揚げ', 'Day 7: Burned Chicken'],
          25: ['二十五日目 嫌いな人参', 'Day 25: The Hated Carrot'],
          49: ['四十九日目 からっぽ', 'Day 49: Nothing'],
        },
        daysAgo: 3,
        views: [362, 1180],
        free: 7,
      },
    ],
  },
]
