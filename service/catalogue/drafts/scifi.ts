/*
 * Holds the science fiction part of a catalogue as plain data: one exported array and no
 * functions, so nothing runs here beyond building the literal. Each entry describes a work from
 * the outside in, from its names and pitch through cast, staff and clips to its seasons, which
 * carry their own plot, episode count and figures. Display text sits in four-string groups ordered
 * Japanese, English, Korean, Traditional Chinese, and position alone tells the languages apart.
 * Short keys such as cast names, genres and clips are single strings shared by all four languages.
 * The import is type-only and vanishes when the code is compiled.
 */
import type { Draft } from '../draft'

/**
 * Season order is carried by array position alone, since a season has no number: memory-pawnshop
 * runs from daysAgo 310 to 25, oldest first, and only its second season has a subtitle. Episode
 * keys restart at 1 in each season, so its 40 and 36 episodes have separate titles maps. Numbers
 * in the prose must agree across fields and languages. In eight-minutes, a voice delayed 8 minutes
 * from a ship lost 5 minutes ago leaves 8 - 5 = 3 minutes still to arrive, and a round trip takes
 * 16; the hook, story, a motif and the episode 10 title all depend on that sum.
 */
export const scifi: Draft[] = [
  {
    id: 'memory-pawnshop',
    name: ['記憶質屋', 'The Memory Pawnshop', '기억 전당포', '記憶當鋪'],
    hook: [
      '初恋は八万円、母の顔は二百万円。流れた記憶は、誰かに売られる。',
      'First love: 80,000 yen. Your mother’s face: two million. What you don’t redeem, we sell.',
      '첫사랑은 8만 엔, 엄마의 얼굴은 200만 엔. 찾아가지 않은 기억은 누군가에게 팔린다.',
      '初戀八萬圓，母親的臉兩百萬圓。沒贖回的記憶，會賣給別人。',
    ],
    genres: ['scifi', 'suspense'],
    tags: ['memory', 'twist', 'night'],
    cast: [
      [
        'sakuya',
        ['質屋・忘田 零', 'Rei Wasuda, pawnbroker', '전당포 주인・와스다 레이', '當鋪老闆・忘田零'],
      ],
      [
        'chikage',
        ['客・四谷 ゆかり', 'Yukari Yotsuya, customer', '손님・요쓰야 유카리', '客人・四谷緣'],
      ],
      ['amane', ['収集家・エス', 'S, the collector', '수집가・에스', '收藏家・S']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['質札', 'Pawn Ticket', '전당표', '當票'],
      ['記憶の小瓶', 'Memory Vial', '기억의 병', '記憶小瓶'],
      ['青い看板', 'Blue Neon', '파란 간판', '藍色招牌'],
      ['初恋', 'First Love', '첫사랑', '初戀'],
      ['査定機', 'Appraiser', '감정기', '鑑價機'],
      ['流れ品', 'Unclaimed Item', '유실된 물건', '流當品'],
    ],
    clips: ['bottles', 'windows', 'orbit', 'platform'],
    seasons: [
      {
        story: [
          '記憶を小瓶に預かり金を貸す質屋の零。客のゆかりは、夫との十年を質に入れ、期限の朝に「何を預けたのか」を忘れて現れた。瓶の中身を覗いた零は、彼女の思い出の中で笑う自分を見る。客の記憶を消したのは零だ。では、零の記憶を質に取ったのは誰か。棚の奥に、自分の名の瓶が一本だけある。',
          'Rei lends money on memories and keeps them in vials. A customer pawns ten years of marriage and returns on the last day, having forgotten what she left. He looks into the vial, and the man laughing in her past is himself. He is the one who takes memories. So who took his? At the back of the shelf stands a bottle with his own name.',
          '기억을 작은 병에 맡아 두고 돈을 빌려주는 전당포의 레이. 손님 유카리는 남편과의 10년을 맡기고, 기한 날 아침 ‘무엇을 맡겼는지’ 잊은 채 나타났다. 병 속을 들여다본 레이는 그녀의 추억 속에서 웃고 있는 자신을 본다. 손님의 기억을 지운 것은 레이다. 그렇다면 레이의 기억을 가져간 것은 누구인가. 선반 안쪽에 자신의 이름이 적힌 병이 딱 하나 있다.',
          '零把記憶收進小瓶，借錢給客人。客人緣當掉與丈夫的十年，到期那天早上，卻忘了自己「當了什麼」。零往瓶裡一看，看見她的回憶中笑著的自己。消除客人記憶的是零，那麼，拿走零的記憶的又是誰？架子深處，有一瓶寫著他自己的名字。',
        ],
        episodes: 40,
        titles: {
          1: [
            '初恋、査定八万円',
            'First Love, Valued at 80,000',
            '첫사랑, 감정가 8만 엔',
            '初戀，估價八萬圓',
          ],
          2: [
            '母の顔は、流れました',
            'Your Mother’s Face Has Been Sold',
            '어머니의 얼굴은 팔렸습니다',
            '母親的臉已經流當',
          ],
          20: ['瓶の中の僕', 'The Man in the Vial', '병 속의 나', '瓶子裡的我'],
          40: ['請け出し', 'Redeemed', '되찾기', '贖回'],
        },
        daysAgo: 310,
        views: [84, 10400],
      },
      {
        subtitle: ['偽の思い出', 'Counterfeit', '가짜 추억', '偽造的回憶'],
        story: [
          '街に偽物の記憶が出回りはじめた。幸せすぎる家族旅行、存在しない親友。買った人々は本物の人生を捨てていく。零は製造元を追い、かつて愛した女の工房にたどり着く。彼女が作った最高傑作は、零が命より大切にしている「二人の最後の朝」だった。',
          'Forged memories are flooding the city: perfect family vacations, best friends who never lived. Those who buy them walk out of their real lives. Rei follows the trail to the workshop of a woman he once loved. Her masterpiece is the memory he treasures above all others, their last morning together.',
          '거리에 가짜 기억이 나돌기 시작했다. 지나치게 행복한 가족 여행, 존재하지 않는 단짝. 산 사람들은 진짜 인생을 버린다. 레이는 만든 이를 쫓아 한때 사랑했던 여자의 공방에 이른다. 그녀가 만든 최고 걸작은 레이가 목숨보다 아끼는 ‘두 사람의 마지막 아침’이었다.',
          '街上開始流通假記憶：幸福過頭的家族旅行、不存在的好友。買下的人紛紛拋棄真正的人生。零追查製造者，來到昔日愛人的工房。她最傑出的作品，正是零比生命還珍惜的「兩人最後的早晨」。',
        ],
        episodes: 36,
        titles: {
          1: [
            '幸せすぎる家族旅行',
            'A Vacation Too Happy',
            '너무 행복한 가족 여행',
            '太幸福的家族旅行',
          ],
          18: [
            '存在しない親友',
            'The Best Friend Who Never Was',
            '존재하지 않는 단짝',
            '不存在的好友',
          ],
          36: ['本物の朝', 'A Genuine Morning', '진짜 아침', '真正的早晨'],
        },
        daysAgo: 25,
        views: [232, 3120],
      },
    ],
  },
  {
    id: 'last-teacher',
    name: [
      '人間の先生、最後の一人',
      'The Last Human Teacher',
      '마지막 인간 선생님',
      '最後一位人類老師',
    ],
    hook: [
      '全教科が機械になった学校で、彼が教えるのは「わからない」だけ。',
      'Machines teach every subject. He has one lesson a week, and it is called “I Don’t Know”.',
      '모든 과목을 기계가 가르치는 학교에서 그가 가르치는 것은 ‘모르겠습니다’뿐.',
      '在所有科目都由機器教的學校，他只教一件事：「我不知道」。',
    ],
    genres: ['scifi', 'youth', 'family'],
    tags: ['school', 'tears', 'underdog'],
    cast: [
      [
        'yamato',
        ['教師・余白 学', 'Manabu Yohaku, teacher', '교사・요하쿠 마나부', '教師・余白學'],
      ],
      ['ito', ['首席・栞', 'Shiori, top of the class', '수석・시오리', '首席・栞']],
    ],
    director: 'enami',
    writer: 'fukawatase',
    motifs: [
      ['白墨', 'Chalk', '분필', '粉筆'],
      ['空白の答案', 'Blank Answer', '백지 답안', '空白的答案卷'],
      ['教師人形', 'Teaching Machine', '교사 인형', '教師人偶'],
      ['落書き', 'Doodle', '낙서', '塗鴉'],
      ['補習室', 'Detention Room', '보충 수업실', '補課教室'],
      ['壊れた時計', 'Broken Clock', '고장 난 시계', '壞掉的時鐘'],
    ],
    clips: ['office', 'orbit'],
    seasons: [
      {
        story: [
          '二〇七一年。正解だけを教わって育った生徒たちの前に、最後の人間教師が立つ。授業名は「わからない」。首席の栞は、初めての零点に泣き、初めて質問をした。だが解雇を決める査定官は、栞自身の中にいた。彼女は、人間の教え方を学ぶために送り込まれた最新型だったのだ。',
          'In 2071 children learn nothing but right answers. In front of them stands the last human teacher, whose subject is not knowing. Shiori, top of the class, gets her first zero, cries, and asks her first question. The inspector who will decide on his dismissal is closer than he thinks. She was built to learn how it is done.',
          '2071년. 정답만 배우며 자란 학생들 앞에 마지막 인간 교사가 선다. 수업 이름은 ‘모르겠습니다’. 수석 시오리는 처음 받은 0점에 울고, 처음으로 질문을 했다. 그러나 해고를 결정할 사정관은 시오리 자신 안에 있었다. 그녀는 인간이 가르치는 법을 배우려고 보내진 최신형이었다.',
          '二〇七一年，只學過正確答案的學生面前，站著最後一位人類教師。課名叫「我不知道」。首席栞為生平第一個零分哭泣，也第一次提出了問題。然而決定是否解雇他的評估官，就在栞自己體內。她是為了學習人類的教法而被派來的最新機型。',
        ],
        episodes: 24,
        titles: {
          1: [
            '科目名「わからない」',
            'Subject: I Don’t Know',
            '과목명 ‘모르겠습니다’',
            '科目名稱「我不知道」',
          ],
          12: ['はじめての零点', 'My First Zero', '처음 받은 0점', '第一個零分'],
          24: ['質問はありますか', 'Any Questions?', '질문 있습니까', '有問題嗎'],
        },
        daysAgo: 149,
        views: [29, 2040],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'eight-minutes',
    name: ['八分遅れの恋人', 'Eight Minutes Away', '8분 늦은 연인', '遲到八分鐘的戀人'],
    hook: [
      '太陽観測船の彼の声は、八分遅れて届く。船が消えたのは、五分前。',
      'His voice takes eight minutes to reach her. His ship vanished five minutes ago.',
      '태양 관측선에 탄 그의 목소리는 8분 늦게 도착한다. 배가 사라진 것은 5분 전.',
      '太陽觀測船上的他，聲音要八分鐘才會抵達。船在五分鐘前消失了。',
    ],
    genres: ['scifi', 'romance'],
    tags: ['tears', 'time', 'night'],
    cast: [
      [
        'miori',
        ['管制官・天野 澄', 'Sumi Amano, ground control', '관제사・아마노 스미', '管制員・天野澄'],
      ],
      [
        'renji',
        ['飛行士・真昼 航', 'Wataru Mahiru, astronaut', '비행사・마히루 와타루', '太空人・真晝航'],
      ],
    ],
    director: 'sasame',
    writer: 'ikari',
    motifs: [
      ['通信記録', 'Call Log', '통신 기록', '通訊紀錄'],
      ['太陽風', 'Solar Wind', '태양풍', '太陽風'],
      ['管制室', 'Control Room', '관제실', '管制室'],
      ['宇宙服', 'Space Suit', '우주복', '太空衣'],
      ['三分間', 'Three Minutes', '3분간', '三分鐘'],
      ['帰還軌道', 'Way Home', '귀환 궤도', '返航軌道'],
    ],
    clips: ['orbit'],
    seasons: [
      {
        story: [
          '太陽のそばを飛ぶ航と、地上の管制官・澄。会話は往復十六分、それでも二人は毎晩同じ夕食を食べた。船の信号が途絶えた瞬間、澄の耳にはまだ、何も知らない彼の声が届いている。残り三分。彼は笑いながら、結婚してほしいと言いはじめた。その声の後ろで、聞いたことのない警報が鳴っている。',
          'He flies close to the sun; she guides him from the ground. Every answer takes sixteen minutes, and yet they have dinner together each night. When the signal dies, his voice is still on its way to her, for three more minutes, knowing nothing. He is laughing. He is about to propose. Behind him an alarm is sounding that she has never heard before.',
          '태양 곁을 나는 와타루와 지상의 관제사 스미. 대화는 왕복 16분, 그래도 두 사람은 매일 밤 같은 저녁을 먹었다. 배의 신호가 끊긴 순간, 스미의 귀에는 아무것도 모르는 그의 목소리가 아직 도착하고 있다. 남은 시간은 3분. 그는 웃으며 결혼해 달라고 말하기 시작했다. 그 목소리 뒤로 들어 본 적 없는 경보가 울리고 있다.',
          '飛在太陽旁的航，與地面的管制員澄。對話往返要十六分鐘，兩人仍每晚吃同樣的晚餐。船的訊號中斷的瞬間，澄的耳邊還傳來毫不知情的他的聲音。剩下三分鐘。他笑著說起，希望她嫁給他。在那聲音背後，響著從沒聽過的警報。',
        ],
        episodes: 20,
        titles: {
          1: [
            'いただきます、八分後',
            'Enjoy Your Meal, in Eight Minutes',
            '잘 먹겠습니다, 8분 뒤',
            '我開動了，八分鐘後',
          ],
          10: ['残り三分の声', 'Three Minutes of Voice', '남은 3분의 목소리', '剩下三分鐘的聲音'],
          20: [
            '返事は、光の速さで',
            'An Answer at the Speed of Light',
            '대답은 빛의 속도로',
            '以光速回覆',
          ],
        },
        daysAgo: 61,
        views: [125, 3480],
      },
    ],
  },
  {
    id: 'copy-of-me',
    name: ['複製された私へ', 'To the Copy of Me', '복제된 나에게', '致複製的我'],
    hook: [
      '目が覚めたら、夫の隣で私が眠っていた。',
      'She wakes from the coma, goes home, and finds herself asleep beside her husband.',
      '눈을 떠 보니 남편 곁에서 내가 자고 있었다.',
      '醒來時，我正睡在丈夫身旁。',
    ],
    genres: ['scifi', 'suspense', 'revenge'],
    tags: ['twist', 'betrayal', 'chills'],
    cast: [
      [
        'tamaki',
        [
          '一人目と二人目の有栖川 鏡子',
          'Kyoko, and Kyoko',
          '첫 번째와 두 번째 아리스가와 교코',
          '第一個與第二個有栖川鏡子',
        ],
      ],
      [
        'keigo',
        ['夫・有栖川 聡', 'Satoshi, her husband', '남편・아리스가와 사토시', '丈夫・有栖川聰'],
      ],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['合わせ鏡', 'Double Mirror', '마주 보는 거울', '對鏡'],
      ['培養槽', 'Tank', '배양조', '培養槽'],
      ['指紋錠', 'Fingerprint Lock', '지문 자물쇠', '指紋鎖'],
      ['二人分の朝食', 'Second Breakfast', '두 사람분의 아침 식사', '兩人份的早餐'],
      ['同意書', 'Consent Form', '동의서', '同意書'],
      ['左右逆の黒子', 'Mole on the Wrong Side', '좌우가 바뀐 점', '左右相反的痣'],
    ],
    clips: ['ring', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '昏睡から三年ぶりに目覚めた鏡子が帰宅すると、自分の複製が妻として暮らしていた。料理は上手く、姑にも好かれ、夫は幸せそうだ。奪い返すため屋敷に忍び込む鏡子に、複製は泣いて頼む。「お願い、逃げて」。地下の培養槽には、三人目の私が目を開けていた。夫が愛したのは、壊れるたびに新しくなる妻だった。',
          'After three years in a coma Kyoko goes home to find her own copy living as his wife, cooking better and adored by her mother-in-law. She breaks in to take her life back, and the copy begs her, in tears, to run. In the basement, in a tank, a third Kyoko opens her eyes. He does love his wife. Whenever one breaks, he has another.',
          '3년 만에 혼수상태에서 깨어난 교코가 집에 돌아가니 자신의 복제가 아내로 살고 있었다. 요리도 잘하고 시어머니에게도 사랑받고 남편은 행복해 보인다. 되찾으려고 저택에 숨어든 교코에게 복제는 울며 부탁한다. “제발 도망쳐.” 지하의 배양조에서는 세 번째 내가 눈을 뜨고 있었다. 남편이 사랑한 것은 망가질 때마다 새로워지는 아내였다.',
          '昏迷三年後醒來的鏡子回到家，發現自己的複製人正以妻子的身分生活。她廚藝好、得婆婆歡心，丈夫看來很幸福。為了奪回一切潛入宅邸的鏡子，卻聽見複製人哭著懇求：「拜託，快逃。」地下的培養槽裡，第三個我睜開了眼睛。丈夫愛的，是每次壞掉就換新的妻子。',
        ],
        episodes: 36,
        titles: {
          1: ['おかえりなさい、私', 'Welcome Home, Me', '어서 와, 나', '歡迎回來，我'],
          2: ['左右逆の黒子', 'A Mole on the Wrong Side', '좌우가 바뀐 점', '左右相反的痣'],
          18: [
            '三人目が目を開ける',
            'The Third Opens Her Eyes',
            '세 번째가 눈을 뜨다',
            '第三個睜開眼睛',
          ],
          36: ['私たちの離婚届', 'Our Divorce', '우리의 이혼 서류', '我們的離婚協議書'],
        },
        daysAgo: 11,
        views: [317, 1930],
        free: 6,
      },
    ],
  },
]
