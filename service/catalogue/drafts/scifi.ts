import type { Draft } from '../draft'

export const scifi: Draft[] = [
  {
    id: 'memory-pawnshop',
    name: ['記憶質屋', 'The Memory Pawnshop'],
    hook: [
      '初恋は八万円、母の顔は二百万円。流れた記憶は、誰かに売られる。',
      'First love: 80,000 yen. Your mother’s face: two million. What you don’t redeem, we sell.',
    ],
    genres: ['scifi', 'suspense'],
    tags: ['memory', 'twist', 'night'],
    cast: [
      ['sakuya', ['質屋・忘田 零', 'Rei Wasuda, pawnbroker']],
      ['chikage', ['客・四谷 ゆかり', 'Yukari Yotsuya, customer']],
      ['amane', ['収集家・エス', 'S, the collector']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['質札', 'Pawn Ticket'],
      ['記憶の小瓶', 'Memory Vial'],
      ['青い看板', 'Blue Neon'],
      ['初恋', 'First Love'],
      ['査定機', 'Appraiser'],
      ['流れ品', 'Unclaimed Item'],
    ],
    clips: ['bottles', 'windows', 'orbit', 'platform'],
    seasons: [
      {
        story: [
          '記憶を小瓶に預かり金を貸す質屋の零。客のゆかりは、夫との十年を質に入れ、期限の朝に「何を預けたのか」を忘れて現れた。瓶の中身を覗いた零は、彼女の思い出の中で笑う自分を見る。客の記憶を消したのは零だ。では、零の記憶を質に取ったのは誰か。棚の奥に、自分の名の瓶が一本だけある。',
          'Rei lends money on memories and keeps them in vials. A customer pawns ten years of marriage and returns on the last day, having forgotten what she left. He looks into the vial, and the man laughing in her past is himself. He is the one who takes memories. So who took his? At the back of the shelf stands a bottle with his own name.',
        ],
        episodes: 40,
        titles: {
          1: ['初恋、査定八万円', 'First Love, Valued at 80,000'],
          2: ['母の顔は、流れました', 'Your Mother’s Face Has Been Sold'],
          20: ['瓶の中の僕', 'The Man in the Vial'],
          40: ['請け出し', 'Redeemed'],
        },
        daysAgo: 310,
        views: [84, 10400],
      },
      {
        subtitle: ['偽の思い出', 'Counterfeit'],
        story: [
          '街に偽物の記憶が出回りはじめた。幸せすぎる家族旅行、存在しない親友。買った人々は本物の人生を捨てていく。零は製造元を追い、かつて愛した女の工房にたどり着く。彼女が作った最高傑作は、零が命より大切にしている「二人の最後の朝」だった。',
          'Forged memories are flooding the city: perfect family vacations, best friends who never lived. Those who buy them walk out of their real lives. Rei follows the trail to the workshop of a woman he once loved. Her masterpiece is the memory he treasures above all others, their last morning together.',
        ],
        episodes: 36,
        titles: {
          1: ['幸せすぎる家族旅行', 'A Vacation Too Happy'],
          18: ['存在しない親友', 'The Best Friend Who Never Was'],
          36: ['本物の朝', 'A Genuine Morning'],
        },
        daysAgo: 25,
        views: [232, 3120],
      },
    ],
  },
  {
    id: 'last-teacher',
    name: ['人間の先生、最後の一人', 'The Last Human Teacher'],
    hook: [
      '全教科が機械になった学校で、彼が教えるのは「わからない」だけ。',
      'Machines teach every subject. He has one lesson a week, and it is called “I Don’t Know”.',
    ],
    genres: ['scifi', 'youth', 'family'],
    tags: ['school', 'tears', 'underdog'],
    cast: [
      ['yamato', ['教師・余白 学', 'Manabu Yohaku, teacher']],
      ['ito', ['首席・栞', 'Shiori, top of the class']],
    ],
    director: 'enami',
    writer: 'fukawatase',
    motifs: [
      ['白墨', 'Chalk'],
      ['空白の答案', 'Blank Answer'],
      ['教師人形', 'Teaching Machine'],
      ['落書き', 'Doodle'],
      ['補習室', 'Detention Room'],
      ['壊れた時計', 'Broken Clock'],
    ],
    clips: ['office', 'orbit'],
    seasons: [
      {
        story: [
          '二〇七一年。正解だけを教わって育った生徒たちの前に、最後の人間教師が立つ。授業名は「わからない」。首席の栞は、初めての零点に泣き、初めて質問をした。だが解雇を決める査定官は、栞自身の中にいた。彼女は、人間の教え方を学ぶために送り込まれた最新型だったのだ。',
          'In 2071 children learn nothing but right answers. In front of them stands the last human teacher, whose subject is not knowing. Shiori, top of the class, gets her first zero, cries, and asks her first question. The inspector who will decide on his dismissal is closer than he thinks. She was built to learn how it is done.',
        ],
        episodes: 24,
        titles: {
          1: ['科目名「わからない」', 'Subject: I Don’t Know'],
          12: ['はじめての零点', 'My First Zero'],
          24: ['質問はありますか', 'Any Questions?'],
        },
        daysAgo: 149,
        views: [29, 2040],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'eight-minutes',
    name: ['八分遅れの恋人', 'Eight Minutes Away'],
    hook: [
      '太陽観測船の彼の声は、八分遅れて届く。船が消えたのは、五分前。',
      'His voice takes eight minutes to reach her. His ship vanished five minutes ago.',
    ],
    genres: ['scifi', 'romance'],
    tags: ['tears', 'time', 'night'],
    cast: [
      ['miori', ['管制官・天野 澄', 'Sumi Amano, ground control']],
      ['renji', ['飛行士・真昼 航', 'Wataru Mahiru, astronaut']],
    ],
    director: 'sasame',
    writer: 'ikari',
    motifs: [
      ['通信記録', 'Call Log'],
      ['太陽風', 'Solar Wind'],
      ['管制室', 'Control Room'],
      ['宇宙服', 'Space Suit'],
      ['三分間', 'Three Minutes'],
      ['帰還軌道', 'Way Home'],
    ],
    clips: ['orbit'],
    seasons: [
      {
        story: [
          '太陽のそばを飛ぶ航と、地上の管制官・澄。会話は往復十六分、それでも二人は毎晩同じ夕食を食べた。船の信号が途絶えた瞬間、澄の耳にはまだ、何も知らない彼の声が届いている。残り三分。彼は笑いながら、結婚してほしいと言いはじめた。その声の後ろで、聞いたことのない警報が鳴っている。',
          'He flies close to the sun; she guides him from the ground. Every answer takes sixteen minutes, and yet they have dinner together each night. When the signal dies, his voice is still on its way to her, for three more minutes, knowing nothing. He is laughing. He is about to propose. Behind him an alarm is sounding that she has never heard before.',
        ],
        episodes: 20,
        titles: {
          1: ['いただきます、八分後', 'Enjoy Your Meal, in Eight Minutes'],
          10: ['残り三分の声', 'Three Minutes of Voice'],
          20: ['返事は、光の速さで', 'An Answer at the Speed of Light'],
        },
        daysAgo: 61,
        views: [125, 3480],
      },
    ],
  },
  {
    id: 'copy-of-me',
    name: ['複製された私へ', 'To the Copy of Me'],
    hook: [
      '目が覚めたら、夫の隣で私が眠っていた。',
      'She wakes from the coma, goes home, and finds herself asleep beside her husband.',
    ],
    genres: ['scifi', 'suspense', 'revenge'],
    tags: ['twist', 'betrayal', 'chills'],
    cast: [
      ['tamaki', ['一人目と二人目の有栖川 鏡子', 'Kyoko, and Kyoko']],
      ['keigo', ['夫・有栖川 聡', 'Satoshi, her husband']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['合わせ鏡', 'Double Mirror'],
      ['培養槽', 'Tank'],
      ['指紋錠', 'Fingerprint Lock'],
      ['二人分の朝食', 'Second Breakfast'],
      ['同意書', 'Consent Form'],
      ['左右逆の黒子', 'Mole on the Wrong Side'],
    ],
    clips: ['ring', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '昏睡から三年ぶりに目覚めた鏡子が帰宅すると、自分の複製が妻として暮らしていた。料理は上手く、姑にも好かれ、夫は幸せそうだ。奪い返すため屋敷に忍び込む鏡子に、複製は泣いて頼む。「お願い、逃げて」。地下の培養槽には、三人目の私が目を開けていた。夫が愛したのは、壊れるたびに新しくなる妻だった。',
          'After three years in a coma Kyoko goes home to find her own copy living as his wife, cooking better and adored by her mother-in-law. She breaks in to take her life back, and the copy begs her, in tears, to run. In the basement, in a tank, a third Kyoko opens her eyes. He does love his wife. Whenever one breaks, he has another.',
        ],
        episodes: 36,
        titles: {
          1: ['おかえりなさい、私', 'Welcome Home, Me'],
          2: ['左右逆の黒子', 'A Mole on the Wrong Side'],
          18: ['三人目が目を開ける', 'The Third Opens Her Eyes'],
          36: ['私たちの離婚届', 'Our Divorce'],
        },
        daysAgo: 11,
        views: [317, 1930],
        free: 6,
      },
    ],
  },
]
