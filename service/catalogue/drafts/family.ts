/*
 * Holds the family dramas as drafts, which `workOf` expands into works with people, seasons,
 * episodes and offers. Each wording is a tuple read by position: Japanese, English, Korean,
 * Traditional Chinese. Swapping two entries still compiles but shows the wrong language. Each work
 * here has one season without a subtitle, so the season bears the work's name and its id ends in
 * `-1`. The cast wording holds the part alone, since `peopleOf` adds the Japanese, Korean and
 * Chinese words for playing a role. Views are in thousands: `[59, 4640]` becomes 59,000 and
 * 4,640,000, and 4640 also gives 126,672 favourites.
 */
import type { Draft } from '../draft'

/**
 * Changing `episodes` moves the paid ranges, as they count from the end. `provisional-dad` has 36
 * episodes and `free: 6`: group A gets 1 to 6 free and group B 1 to 4. Up to 18 the paid ones open
 * by waiting or by ads, 19 to 30 by waiting, and 31 to 36 by coins alone. The higher price starts
 * at 32, one episode later than the coins-only stretch. With `afterFree: 'ad'`, as in
 * `cat-inherits`, ads replace both middle steps. Title keys are episode numbers, so the day
 * numbers written into the titles of `forty-nine-lunches` must match their keys.
 */
export const family: Draft[] = [
  {
    id: 'grandmother-for-hire',
    name: ['祖母、貸します', 'Grandmother for Hire', '할머니, 빌려드립니다', '出租奶奶'],
    hook: [
      '一時間三千円の「おばあちゃん」は、依頼人の嘘を必ず叱って帰る。',
      'Three thousand yen an hour buys you a grandmother. The scolding is included.',
      '한 시간에 3천 엔짜리 ‘할머니’는 의뢰인의 거짓말을 반드시 혼내고 돌아간다.',
      '一小時三千圓的「奶奶」，離開前一定會把委託人的謊言罵一頓。',
    ],
    genres: ['family'],
    tags: ['healing', 'laugh', 'tears'],
    cast: [
      [
        'tamao',
        [
          '貸し祖母・千代田 フク',
          'Fuku Chiyoda, grandmother for hire',
          '대여 할머니・지요다 후쿠',
          '出租奶奶・千代田福',
        ],
      ],
      [
        'yu',
        [
          '配車係の孫・千代田 歩',
          'Ayumu, her grandson and driver',
          '배차 담당 손자・지요다 아유무',
          '負責派車的孫子・千代田步',
        ],
      ],
    ],
    director: 'enami',
    writer: 'hakari',
    motifs: [
      ['割烹着', 'Apron', '앞치마', '圍裙'],
      ['肩たたき券', 'Massage Coupon', '안마 쿠폰', '搥背券'],
      ['煮物', 'Pot of Stew', '조림', '燉菜'],
      ['予約表', 'Booking Sheet', '예약표', '預約表'],
      ['老眼鏡', 'Reading Glasses', '돋보기안경', '老花眼鏡'],
      ['仏壇', 'Family Altar', '불단', '佛壇'],
    ],
    clips: ['windows', 'letter', 'lanterns'],
    seasons: [
      {
        story: [
          '結婚の挨拶に祖母がほしい青年、授業参観に来てほしい少女。フクはどんな家の祖母にもなり、煮物と説教を置いて帰る。孫の歩は、祖母が自分の母にだけは会おうとしないのを知っていた。ある日、予約表に母の名が載る。依頼内容は「一度だけ、母親になってください」。',
          'A young man needs a grandmother to present to his in-laws; a little girl wants somebody for parents’ day. Fuku is anyone’s grandmother, and leaves a pot of stew and a talking-to. The one person she will not see is her own daughter. Then the daughter books her. Service required: “Be my mother, once.”',
          '상견례에 할머니가 필요한 청년, 공개수업에 와 줄 사람이 필요한 소녀. 후쿠는 어느 집의 할머니든 되어 조림과 잔소리를 남기고 돌아간다. 손자 아유무는 할머니가 자기 딸만은 만나려 하지 않는다는 것을 안다. 어느 날 예약표에 그 딸의 이름이 오른다. 의뢰 내용은 “딱 한 번만, 엄마가 되어 주세요.”',
          '想帶奶奶去見未來岳父母的青年，希望有人來看教學觀摩的小女孩。阿福可以當任何人的奶奶，留下一鍋燉菜和一頓說教才走。孫子步知道，奶奶唯獨不肯見自己的女兒。有一天，預約表上出現了那個女兒的名字。委託內容是：「請當一次我的媽媽，一次就好。」',
        ],
        episodes: 30,
        titles: {
          1: ['初回は説教無料', 'First Scolding Free', '첫 회는 잔소리 무료', '首次說教免費'],
          2: [
            'お孫さん、五人目ですね',
            'That Makes Five Grandchildren',
            '손주가 벌써 다섯 명째네요',
            '這是第五個孫子了',
          ],
          29: ['予約者の名前', 'The Name on the Booking', '예약자의 이름', '預約者的名字'],
          30: ['延長、一生分', 'Extended, for Life', '연장, 평생분', '延長一輩子'],
        },
        daysAgo: 182,
        views: [59, 4640],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'provisional-dad',
    name: ['お父さん(仮)', 'Dad (Provisional)', '아빠(임시)', '爸爸（暫定）'],
    hook: [
      '「三か月、試用期間です」。七歳の面接官は、母の恋人に採用条件を突きつけた。',
      '“Three-month trial.” The interviewer is seven; the job is her father.',
      '“3개월은 수습 기간이에요.” 일곱 살 면접관이 엄마의 애인에게 채용 조건을 내밀었다.',
      '「試用期三個月。」七歲的面試官，向媽媽的男友開出了錄用條件。',
    ],
    genres: ['family', 'romance'],
    tags: ['laugh', 'healing', 'secret'],
    cast: [
      [
        'riku',
        [
          '応募者・熊谷 一太',
          'Ichita Kumagai, applicant',
          '지원자・구마가이 이치타',
          '應徵者・熊谷一太',
        ],
      ],
      [
        'hibari',
        [
          '面接官・森野 ひより',
          'Hiyori Morino, interviewer',
          '면접관・모리노 히요리',
          '面試官・森野日和',
        ],
      ],
      [
        'yukino',
        ['母・森野 千尋', 'Chihiro Morino, her mother', '엄마・모리노 지히로', '媽媽・森野千尋'],
      ],
    ],
    director: 'sasame',
    writer: 'sengan',
    motifs: [
      ['採用通知', 'Letter of Offer', '합격 통지서', '錄取通知'],
      ['たまご焼き', 'Rolled Omelet', '달걀말이', '玉子燒'],
      ['連絡帳', 'School Notebook', '알림장', '聯絡簿'],
      ['肩車', 'Piggyback', '목말', '騎肩膀'],
      ['前任者', 'Predecessor', '전임자', '前任'],
      ['補助輪', 'Training Wheel', '보조 바퀴', '輔助輪'],
    ],
    clips: ['ferry', 'windows', 'letter'],
    seasons: [
      {
        story: [
          '強面の引っ越し屋・一太が恋人の家で受け取ったのは、娘ひよりの作った「お父さん募集要項」。お弁当、逆上がり、怖い夢の退治。落第を重ねながら迎えた最終面接の日、前任者が帰ってきた。行方不明だった実の父だ。ひよりは二人の父に、同じ質問をする。「わたしの嫌いな食べ物は?」。',
          'Ichita moves furniture and frightens children. His girlfriend’s daughter hands him a job description: packed lunches, handstands, removal of nightmares. He fails most of it. On the day of the final interview the previous holder of the post comes home, the father who disappeared. Hiyori asks both men the same question: “What is the food I hate most?”',
          '험상궂은 이삿짐센터 직원 이치타가 애인의 집에서 받은 것은 딸 히요리가 만든 ‘아빠 모집 요강’. 도시락, 거꾸로 오르기, 악몽 퇴치. 번번이 낙제하며 맞은 최종 면접 날, 전임자가 돌아왔다. 행방불명이던 친아빠다. 히요리는 두 아빠에게 같은 질문을 던진다. “내가 제일 싫어하는 음식은?”',
          '長相兇悍的搬家工人一太，在女友家收到了女兒日和親手寫的「爸爸徵才條件」：做便當、教單槓、趕走惡夢。他一路不及格，好不容易走到最終面試，前任卻回來了，正是失蹤已久的親生爸爸。日和問了兩個爸爸同一個問題：「我最討厭吃什麼？」',
        ],
        episodes: 36,
        titles: {
          1: [
            '志望動機をどうぞ',
            'Why Do You Want This Job?',
            '지원 동기를 말씀해 주세요',
            '請說明應徵動機',
          ],
          2: ['お弁当が茶色い', 'The Lunch Is Brown', '도시락이 온통 갈색', '便當全是咖啡色'],
          35: ['前任者、出社', 'The Predecessor Returns', '전임자, 출근하다', '前任上班了'],
          36: ['採用', 'Hired', '채용', '錄取'],
        },
        daysAgo: 21,
        views: [194, 3290],
        free: 6,
      },
    ],
  },
  {
    id: 'cat-inherits',
    name: ['遺産はすべて猫に', 'Everything to the Cat', '유산은 모두 고양이에게', '遺產全部留給貓'],
    hook: [
      '遺産三十億円の相続人は黒猫。世話係に選ばれた者だけが、屋敷に残れる。',
      'Three billion yen go to the cat. Whoever it chooses may stay in the house.',
      '30억 엔을 물려받은 것은 검은 고양이. 돌보미로 뽑힌 사람만 저택에 남을 수 있다.',
      '三十億遺產的繼承人是一隻黑貓。只有被牠選中的人，才能留在宅邸。',
    ],
    genres: ['family', 'suspense'],
    tags: ['laugh', 'rich', 'twist'],
    cast: [
      [
        'ito',
        ['家政婦・鈴木 さち', 'Sachi Suzuki, housekeeper', '가정부・스즈키 사치', '女傭・鈴木幸'],
      ],
      ['shun', ['長男・大鳳 司', 'Tsukasa, the eldest son', '장남・오토리 쓰카사', '長男・大鳳司']],
      [
        'maria',
        [
          '長女・大鳳 つばさ',
          'Tsubasa, the eldest daughter',
          '장녀・오토리 쓰바사',
          '長女・大鳳翼',
        ],
      ],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['遺言状', 'Will', '유언장', '遺囑'],
      ['銀の皿', 'Silver Dish', '은 접시', '銀盤'],
      ['猫の鈴', 'Cat’s Bell', '고양이 방울', '貓鈴鐺'],
      ['隠し扉', 'Hidden Door', '숨은 문', '暗門'],
      ['肖像画', 'Portrait', '초상화', '肖像畫'],
      ['またたび', 'Catnip', '캣닢', '木天蓼'],
    ],
    clips: ['cat', 'letter', 'ring', 'lanterns'],
    seasons: [
      {
        story: [
          '大富豪が遺したのは一匹の黒猫と、奇妙な遺言。「猫が百日なついた者に、すべてを任せる」。またたびを焚く長男、着ぐるみの長女、猫アレルギーの次男。誰にも近づかない猫は、なぜか家政婦のさちの膝で眠る。九十九日目、獣医が首を傾げた。「この子、先月から別の猫ですよ」。',
          'A tycoon leaves a black cat and a strange will: whoever the cat has loved for a hundred days shall manage everything. The eldest son burns catnip, the daughter wears a costume, the youngest is allergic. The cat sleeps in the housekeeper’s lap. On day ninety-nine the vet looks puzzled. “Since last month,” he says, “this has been a different cat.”',
          '대부호가 남긴 것은 검은 고양이 한 마리와 기묘한 유언. “고양이가 백 일 동안 따른 사람에게 모든 것을 맡긴다.” 캣닢을 피우는 장남, 인형 옷을 입은 장녀, 고양이 알레르기가 있는 차남. 아무에게도 다가가지 않는 고양이는 웬일인지 가정부 사치의 무릎에서 잠든다. 아흔아홉째 날, 수의사가 고개를 갸웃했다. “이 아이, 지난달부터 다른 고양이예요.”',
          '大富豪留下一隻黑貓和一份古怪的遺囑：「貓親近誰滿一百天，就把一切交給誰。」長男焚燒木天蓼，長女穿上布偶裝，次男卻對貓過敏。誰都不理的貓，偏偏睡在女傭幸的腿上。第九十九天，獸醫歪著頭說：「這孩子從上個月起，就是另一隻貓了。」',
        ],
        episodes: 28,
        titles: {
          1: ['相続人、四本足', 'The Heir Has Four Legs', '상속인, 네 발', '繼承人有四隻腳'],
          2: ['長男、爪を切られる', 'The Eldest Gets Scratched', '장남, 할퀴이다', '長男被抓傷'],
          27: [
            'この猫、別人です',
            'This Cat Is Somebody Else',
            '이 고양이, 딴사람입니다',
            '這隻貓是別人',
          ],
          28: ['百日目の膝', 'The Hundredth Lap', '백 일째의 무릎', '第一百天的膝頭'],
        },
        daysAgo: 68,
        views: [136, 3970],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'forty-nine-lunches',
    name: [
      'あと四十九個のお弁当',
      'Forty-Nine Lunchboxes',
      '앞으로 마흔아홉 개의 도시락',
      '還有四十九個便當',
    ],
    hook: [
      '亡くなった母から、毎朝お弁当が届く。四十九日まで。',
      'Their mother died on Sunday. On Monday her packed lunch stands on the table.',
      '돌아가신 엄마에게서 매일 아침 도시락이 온다. 사십구재까지.',
      '過世的媽媽每天早上送來便當，直到第四十九天。',
    ],
    genres: ['family', 'fantasy'],
    tags: ['food', 'tears', 'healing'],
    cast: [
      [
        'kotono',
        [
          '長女・早乙女 つむぎ',
          'Tsumugi, the elder sister',
          '누나・사오토메 쓰무기',
          '姊姊・早乙女紬',
        ],
      ],
      [
        'minato',
        ['弟・早乙女 とき', 'Toki, her brother', '남동생・사오토메 도키', '弟弟・早乙女時'],
      ],
      [
        'sayo',
        ['母・早乙女 よしの', 'Yoshino, their mother', '엄마・사오토메 요시노', '媽媽・早乙女吉野'],
      ],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['お弁当', 'Lunchbox', '도시락', '便當'],
      ['梅干し', 'Pickled Plum', '매실장아찌', '梅干'],
      ['書き置き', 'Note on the Table', '쪽지', '字條'],
      ['三角巾', 'Headscarf', '머릿수건', '三角頭巾'],
      ['冷凍庫', 'Freezer', '냉동고', '冷凍庫'],
      ['母の席', 'Mother’s Chair', '엄마의 자리', '媽媽的座位'],
    ],
    clips: ['lunch', 'letter', 'lanterns', 'ferry'],
    seasons: [
      {
        story: [
          '葬儀の翌朝、台所に母の字のメモと温かいお弁当が二つ。口をきかなかった姉弟は、毎日違うおかずに込められた母の伝言を読み解いていく。父の居場所、弟の夢、姉がついた嘘。四十九個目の蓋を開けるのが怖くて、二人は初めて一緒に台所に立った。中身は空っぽ。メモには「今度は、あなたたちが」。',
          'The morning after the funeral there are two warm lunches and a note in her hand. Brother and sister, who have not spoken for a year, begin to read the messages in the food: where their father is, what he dreams of, the lie she told. Neither dares to open the forty-ninth. When they do, it is empty. “Your turn,” says the note.',
          '장례식 다음 날 아침, 부엌에는 엄마 글씨의 쪽지와 따뜻한 도시락 두 개. 말을 섞지 않던 남매는 날마다 다른 반찬에 담긴 엄마의 전언을 풀어 간다. 아빠가 있는 곳, 동생의 꿈, 누나의 거짓말. 마흔아홉 번째 뚜껑을 열기가 두려워 둘은 처음으로 함께 부엌에 섰다. 안은 텅 비어 있다. 쪽지에는 “이제 너희 차례야.”',
          '葬禮隔天早上，廚房裡有媽媽寫的字條和兩個溫熱的便當。早已不說話的姊弟，開始解讀每天不同菜色裡的留言：爸爸在哪裡、弟弟的夢想、姊姊說過的謊。兩人不敢打開第四十九個，第一次一起站進廚房。裡面是空的。字條上寫著：「接下來換你們了。」',
        ],
        episodes: 49,
        titles: {
          1: ['一日目 たまご焼き', 'Day 1: Rolled Omelet', '첫째 날 달걀말이', '第一天 玉子燒'],
          2: [
            '二日目 たこの足が五本',
            'Day 2: An Octopus with Five Legs',
            '둘째 날 다리가 다섯 개인 문어',
            '第二天 五隻腳的章魚',
          ],
          7: [
            '七日目 焦げた唐揚げ',
            'Day 7: Burned Chicken',
            '일곱째 날 탄 닭튀김',
            '第七天 炸焦的雞塊',
          ],
          25: [
            '二十五日目 嫌いな人参',
            'Day 25: The Hated Carrot',
            '스물다섯째 날 싫어하는 당근',
            '第二十五天 討厭的紅蘿蔔',
          ],
          49: [
            '四十九日目 からっぽ',
            'Day 49: Nothing',
            '마흔아홉째 날 텅 빈 도시락',
            '第四十九天 空空的',
          ],
        },
        daysAgo: 3,
        views: [362, 1180],
        free: 7,
      },
    ],
  },
]
