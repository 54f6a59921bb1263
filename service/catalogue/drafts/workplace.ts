import type { Draft } from '../draft'

export const workplace: Draft[] = [
  {
    id: 'customer-care',
    name: ['深夜二時のお客様相談室', 'Customer Care, 2 A.M.'],
    hook: [
      '苦情電話の向こうで、誰かが静かに命を終わらせようとしている。',
      'He calls to complain about a kettle. She hears what he is not saying.',
    ],
    genres: ['workplace', 'suspense'],
    tags: ['night', 'tears', 'healing'],
    cast: [
      ['tamaki', ['相談員・言問 文', 'Fumi Kototoi, call handler']],
      ['keigo', ['声だけの男', 'The voice']],
      ['konatsu', ['新人・星川 らん', 'Ran Hoshikawa, trainee']],
    ],
    director: 'enami',
    writer: 'fukawatase',
    motifs: [
      ['受話器', 'Receiver'],
      ['保留音', 'Hold Music'],
      ['苦情票', 'Complaint Slip'],
      ['自動販売機', 'Vending Machine'],
      ['三番回線', 'Third Line'],
      ['夜食', 'Midnight Snack'],
    ],
    clips: ['office', 'windows'],
    seasons: [
      {
        story: [
          '家電メーカーの深夜窓口に届くのは、故障より孤独の電話。文は説明書どおりの敬語で、泣いている人を朝まで繋ぎとめる。毎晩二時、同じ電気ケトルの苦情を言う男がいた。会社の記録では、その製品は一台しか売れていない。買ったのは十二年前の文自身。贈った相手は、もういないはずの人だった。',
          'Few who call the night line of an appliance maker have an appliance that is broken. In perfect company phrases Fumi keeps strangers on the line until dawn. Every night at two a man complains about the same kettle. The records show that only one was ever sold. Fumi bought it herself, twelve years ago, for somebody who is gone.',
        ],
        episodes: 32,
        titles: {
          1: ['お電話ありがとうございます', 'Thank You for Calling'],
          2: ['冷蔵庫が、母の声で鳴る', 'The Fridge Sounds like Mother'],
          16: ['販売台数、一台', 'Units Sold: One'],
          32: ['ほかにお困りのことは', 'Is There Anything Else?'],
        },
        daysAgo: 79,
        views: [118, 4230],
      },
    ],
  },
  {
    id: 'chairman-trainee',
    name: ['新入社員は会長です', 'The New Hire Is the Chairman'],
    hook: [
      '七十歳の会長、二十二歳の顔で入社初日。最初の仕事は、自分の銅像磨き。',
      'The chairman, 70, starts as a trainee with the face of a boy of 22. His first task: polish his own statue.',
    ],
    genres: ['workplace', 'fantasy'],
    tags: ['laugh', 'secret', 'rebirth'],
    cast: [
      ['yu', ['新入社員・大黒 一郎', 'Ichiro Daikoku, trainee and chairman']],
      ['maria', ['教育係・速水 かえで', 'Kaede Hayami, his supervisor']],
      ['soichiro', ['七十歳の大黒 一郎', 'Ichiro Daikoku at seventy']],
    ],
    director: 'yoroizuka',
    writer: 'sengan',
    motifs: [
      ['銅像', 'Statue'],
      ['社訓', 'Company Motto'],
      ['名刺', 'Business Card'],
      ['社員食堂', 'Cafeteria'],
      ['会長専用トイレ', 'Executive Washroom'],
      ['稟議書', 'Approval Form'],
    ],
    clips: ['office', 'lift', 'ring'],
    seasons: [
      {
        story: [
          '謎の栄養剤で二十二歳に若返った会長の大黒は、正体を隠して自分の会社に入社する。そこで見たのは、自作の社訓に泣く社員たち、三十の判子、会長の誕生日を祝う無給残業。教育係のかえでに叱られながら改革に走る彼に、社長が極秘の辞令を渡す。「会長を解任したい。手伝ってくれないか」。',
          'A dubious tonic turns the chairman into a 22-year-old, so he joins his own company undercover. He finds people weeping over the motto he wrote, forms that need thirty stamps and unpaid overtime in honor of his birthday. Scolded daily by his supervisor, he sets out to mend it. Then the president takes the promising new boy aside: “We mean to remove the chairman. Will you help?”',
        ],
        episodes: 60,
        titles: {
          1: ['入社式で寝たのは私だけ', 'Asleep at My Own Welcome'],
          2: ['その銅像、鼻が違う', 'They Got the Nose Wrong'],
          3: ['判子を三十個ください', 'Thirty Stamps, Please'],
          30: ['会長を解任したい', 'We Mean to Remove the Chairman'],
          60: ['辞令、若返りを命ず', 'You Are Hereby Ordered to Grow Young'],
        },
        daysAgo: 220,
        views: [143, 17200],
        free: 10,
      },
      {
        subtitle: ['社長は小学生', 'The President Is Nine'],
        story: [
          '栄養剤の残りを飲んだのは社長だった。九歳になった社長と二十二歳の会長は、親子を装って株主総会に臨む。敵対的買収、給食、運動会。ランドセルに決裁印を詰めた社長が「会社より楽しいものがある」と言い出したとき、かえでは選択を迫られる。正体を知っているのは、もう彼女だけだ。',
          'The president has drunk the rest of the tonic. Aged nine and twenty-two, the heads of the company go to the shareholders’ meeting as father and son. A hostile bid, school lunch, sports day. When the boy with the company seal in his satchel declares that there are better things than business, everything depends on Kaede, the only one who knows.',
        ],
        episodes: 44,
        titles: {
          1: ['社長、集団登校', 'The President Walks to School'],
          22: ['給食と敵対的買収', 'School Lunch and a Hostile Bid'],
          44: ['定時で帰ります', 'Leaving on Time'],
        },
        daysAgo: 14,
        views: [298, 3550],
        free: 8,
      },
    ],
  },
  {
    id: 'banker-ramen',
    name: ['元銀行員、潰れかけの麺を打つ', 'The Banker Who Saved the Noodle Shop'],
    hook: [
      '融資を断って潰した店の暖簾を、今度は自分がくぐって頭を下げた。',
      'He refused the loan that would have saved the shop. Now he stands at the counter and asks for a job.',
    ],
    genres: ['workplace', 'family'],
    tags: ['food', 'underdog', 'tears'],
    cast: [
      ['shun', ['元銀行員・金森 慧', 'Kei Kanamori, former banker']],
      ['kotono', ['店主の娘・湯川 麦', 'Mugi Yukawa, the owner’s daughter']],
      ['soichiro', ['常連・辰さん', 'Tatsu, a regular']],
    ],
    director: 'nadanami',
    writer: 'hakari',
    motifs: [
      ['暖簾', 'Shop Curtain'],
      ['秘伝の丼', 'Secret Bowl'],
      ['返済計画', 'Repayment Plan'],
      ['割れた丼', 'Cracked Bowl'],
      ['製麺機', 'Noodle Machine'],
      ['常連席', 'Regular’s Seat'],
    ],
    clips: ['counter', 'office', 'lanterns', 'windows'],
    provider: {
      name: { ja: 'のれん映像', en: 'Noren Pictures' },
      description: {
        ja: 'のれん映像の『毒見役、恋に落ちず』も配信中',
        en: 'Also theirs: The Taster Does Not Fall in Love',
      },
      url: 'com.kinso.dorv://workdetail?workid=poison-taster',
    },
    seasons: [
      {
        story: [
          '出世のため老舗ラーメン店の融資を切った慧は、その日に自分も切られた。店主は倒れ、残ったのは借金と、彼を憎む娘の麦。慧は正体を隠して皿を洗い、原価表で店を立て直していく。行列ができた夜、麦は融資却下の書類に彼の署名を見つける。その裏には、店主の字で「あいつに店を任せろ」とあった。',
          'To please his superiors Kei cut off an old noodle shop, and was himself let go the same day. The owner has collapsed; what remains is debt and a daughter who hates the man who signed. Under another name Kei washes bowls and mends the books. On the first night with a line at the door she finds his signature. On the back, in her father’s hand: “Leave the shop to this fellow.”',
        ],
        episodes: 45,
        titles: {
          1: ['却下印と替え玉', 'Rejected, with Extra Noodles'],
          2: ['皿洗い、時給九百円', 'Dishwasher, 900 Yen an Hour'],
          44: ['署名の裏', 'The Back of the Signature'],
          45: ['へい、お待ち', 'Here You Go'],
        },
        daysAgo: 104,
        views: [91, 5590],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'white-coat',
    name: ['白衣を脱いだら負け', 'Never Take Off the White Coat'],
    hook: [
      '天才外科医の正体は、医師免許のない双子の妹。',
      'The star surgeon is brilliant, beloved, and not a doctor. She is his twin sister.',
    ],
    genres: ['workplace', 'suspense', 'romance'],
    tags: ['secret', 'twist', 'betrayal'],
    cast: [
      ['chikage', ['双子・真壁 碧/翠', 'The twins Aoi and Midori Makabe']],
      ['keigo', ['麻酔科医・香月 晶', 'Dr. Akira Kozuki, anesthesiologist']],
      ['sayo', ['院長・桐生院 貴和子', 'Kiwako, head of the hospital']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['白衣', 'White Coat'],
      ['第三手術室', 'Operating Room 3'],
      ['偽の署名', 'Forged Signature'],
      ['縫合糸', 'Suture'],
      ['当直室', 'Night Room'],
      ['双子の写真', 'Photo of Twins'],
    ],
    clips: ['lift', 'office', 'ring'],
    seasons: [
      {
        story: [
          '兄が倒れた朝、双子の妹の翠は髪を切り、兄の白衣で手術室に立った。三週間だけの身代わりのはずだった。元獣医の手つきは誰より正確で、患者は救われ、評判は上がる。気づいているのは麻酔科医の香月だけ。だが兄を眠らせ続けている薬の処方箋には、彼の印があった。次の手術の患者は、兄だ。',
          'The morning her brother collapses, Midori cuts her hair, puts on his coat and walks into the operating room. It was to be for three weeks. She is a vet, her hands are better than his, and the patients live. Only the anesthesiologist has noticed. But it is his stamp on the drug that keeps her brother asleep, and the next name on her list is her brother’s.',
        ],
        episodes: 40,
        titles: {
          1: ['兄の名札', 'My Brother’s Badge'],
          2: ['犬なら百回縫いました', 'I’ve Done It on a Hundred Dogs'],
          39: ['患者、真壁碧', 'Patient: Aoi Makabe'],
          40: ['執刀医の名前を', 'State the Surgeon’s Name'],
        },
        daysAgo: 52,
        views: [226, 6080],
        free: 6,
      },
    ],
  },
]
