/*
 * Lists the workplace dramas as a typed constant that other modules can import; evaluating it has
 * no side effects. The outer object of a work carries identity, credits and imagery, while release
 * figures and plots belong to its seasons, so a work with two seasons repeats only what differs.
 * Most wording relies on four fixed positions for Japanese, English, Korean and Traditional
 * Chinese. The provider block in banker-ramen instead labels each language by key (ja, en, ko,
 * zh-Hant), so its texts can't be swapped by order but also don't fit where a four-string group is
 * expected.
 */
import type { Draft } from '../draft'

/**
 * The Draft[] annotation checks each literal where it is written and lets the compiler treat the
 * four-string groups by position; without it they would be inferred as plain string arrays of any
 * length. Workplace comes first in every genres list, with others after it, so suspense also
 * appears here and one array is not the full set for a genre. Cast pairs follow performers rather
 * than characters: chairman-trainee gives Ichiro Daikoku two keys, one for each age, while
 * white-coat gives both twins one. In banker-ramen's provider, the title in description and the
 * workid in url refer to the same other work, so change them together.
 */
export const workplace: Draft[] = [
  {
    id: 'customer-care',
    name: [
      '深夜二時のお客様相談室',
      'Customer Care, 2 A.M.',
      '새벽 두 시의 고객 상담실',
      '凌晨兩點的客服室',
    ],
    hook: [
      '苦情電話の向こうで、誰かが静かに命を終わらせようとしている。',
      'He calls to complain about a kettle. She hears what he is not saying.',
      '항의 전화 너머에서 누군가가 조용히 삶을 끝내려 하고 있다.',
      '客訴電話的另一端，有人正靜靜地想結束生命。',
    ],
    genres: ['workplace', 'suspense'],
    tags: ['night', 'tears', 'healing'],
    cast: [
      [
        'tamaki',
        [
          '相談員・言問 文',
          'Fumi Kototoi, call handler',
          '상담원・고토토이 후미',
          '客服人員・言問文',
        ],
      ],
      ['keigo', ['声だけの男', 'The voice', '목소리뿐인 남자', '只有聲音的男人']],
      [
        'konatsu',
        ['新人・星川 らん', 'Ran Hoshikawa, trainee', '신입・호시카와 란', '新人・星川蘭'],
      ],
    ],
    director: 'enami',
    writer: 'fukawatase',
    motifs: [
      ['受話器', 'Receiver', '수화기', '話筒'],
      ['保留音', 'Hold Music', '통화 대기음', '保留音樂'],
      ['苦情票', 'Complaint Slip', '민원 접수표', '客訴單'],
      ['自動販売機', 'Vending Machine', '자판기', '自動販賣機'],
      ['三番回線', 'Third Line', '3번 회선', '三號線路'],
      ['夜食', 'Midnight Snack', '야식', '宵夜'],
    ],
    clips: ['office', 'windows'],
    seasons: [
      {
        story: [
          '家電メーカーの深夜窓口に届くのは、故障より孤独の電話。文は説明書どおりの敬語で、泣いている人を朝まで繋ぎとめる。毎晩二時、同じ電気ケトルの苦情を言う男がいた。会社の記録では、その製品は一台しか売れていない。買ったのは十二年前の文自身。贈った相手は、もういないはずの人だった。',
          'Few who call the night line of an appliance maker have an appliance that is broken. In perfect company phrases Fumi keeps strangers on the line until dawn. Every night at two a man complains about the same kettle. The records show that only one was ever sold. Fumi bought it herself, twelve years ago, for somebody who is gone.',
          '가전 회사의 심야 창구에 걸려 오는 것은 고장보다 외로움의 전화. 후미는 설명서 그대로의 존댓말로 우는 사람을 아침까지 붙잡아 둔다. 매일 밤 두 시, 같은 전기 주전자에 대해 항의하는 남자가 있었다. 회사 기록에 따르면 그 제품은 딱 한 대만 팔렸다. 산 사람은 12년 전의 후미 자신. 선물한 상대는 이미 없는 사람이었다.',
          '打到家電公司深夜專線的，多半不是故障，而是寂寞。文用說明書般的敬語，陪哭泣的人撐到天亮。每晚兩點，有個男人抱怨同一款電熱水壺。公司紀錄顯示，那款產品只賣出一台，買的人是十二年前的文自己，收禮的人早已不在了。',
        ],
        episodes: 32,
        titles: {
          1: [
            'お電話ありがとうございます',
            'Thank You for Calling',
            '전화 주셔서 감사합니다',
            '感謝您的來電',
          ],
          2: [
            '冷蔵庫が、母の声で鳴る',
            'The Fridge Sounds like Mother',
            '냉장고가 엄마 목소리로 운다',
            '冰箱發出媽媽的聲音',
          ],
          16: ['販売台数、一台', 'Units Sold: One', '판매 대수, 한 대', '銷售數量：一台'],
          32: [
            'ほかにお困りのことは',
            'Is There Anything Else?',
            '더 불편하신 점은 없으십니까',
            '請問還有其他問題嗎',
          ],
        },
        daysAgo: 79,
        views: [118, 4230],
      },
    ],
  },
  {
    id: 'chairman-trainee',
    name: [
      '新入社員は会長です',
      'The New Hire Is the Chairman',
      '신입 사원은 회장님',
      '新進員工是會長',
    ],
    hook: [
      '七十歳の会長、二十二歳の顔で入社初日。最初の仕事は、自分の銅像磨き。',
      'The chairman, 70, starts as a trainee with the face of a boy of 22. His first task: polish his own statue.',
      '일흔 살 회장, 스물두 살의 얼굴로 첫 출근. 첫 업무는 자기 동상 닦기.',
      '七十歲的會長，頂著二十二歲的臉第一天上班。第一份工作：擦自己的銅像。',
    ],
    genres: ['workplace', 'fantasy'],
    tags: ['laugh', 'secret', 'rebirth'],
    cast: [
      [
        'yu',
        [
          '新入社員・大黒 一郎',
          'Ichiro Daikoku, trainee and chairman',
          '신입 사원・다이코쿠 이치로',
          '新進員工・大黑一郎',
        ],
      ],
      [
        'maria',
        [
          '教育係・速水 かえで',
          'Kaede Hayami, his supervisor',
          '사수・하야미 가에데',
          '指導員・速水楓',
        ],
      ],
      [
        'soichiro',
        [
          '七十歳の大黒 一郎',
          'Ichiro Daikoku at seventy',
          '일흔 살의 다이코쿠 이치로',
          '七十歲的大黑一郎',
        ],
      ],
    ],
    director: 'yoroizuka',
    writer: 'sengan',
    motifs: [
      ['銅像', 'Statue', '동상', '銅像'],
      ['社訓', 'Company Motto', '사훈', '社訓'],
      ['名刺', 'Business Card', '명함', '名片'],
      ['社員食堂', 'Cafeteria', '구내식당', '員工餐廳'],
      ['会長専用トイレ', 'Executive Washroom', '회장 전용 화장실', '會長專用廁所'],
      ['稟議書', 'Approval Form', '품의서', '簽呈'],
    ],
    clips: ['office', 'lift', 'ring'],
    seasons: [
      {
        story: [
          '謎の栄養剤で二十二歳に若返った会長の大黒は、正体を隠して自分の会社に入社する。そこで見たのは、自作の社訓に泣く社員たち、三十の判子、会長の誕生日を祝う無給残業。教育係のかえでに叱られながら改革に走る彼に、社長が極秘の辞令を渡す。「会長を解任したい。手伝ってくれないか」。',
          'A dubious tonic turns the chairman into a 22-year-old, so he joins his own company undercover. He finds people weeping over the motto he wrote, forms that need thirty stamps and unpaid overtime in honor of his birthday. Scolded daily by his supervisor, he sets out to mend it. Then the president takes the promising new boy aside: “We mean to remove the chairman. Will you help?”',
          '수상한 영양제로 스물두 살이 된 회장 다이코쿠는 정체를 숨기고 자기 회사에 입사한다. 그곳에서 본 것은 자신이 지은 사훈에 우는 직원들, 서른 개의 도장, 회장 생일을 축하하는 무급 야근. 사수 가에데에게 혼나며 개혁에 나선 그에게 사장이 비밀 발령을 건넨다. “회장을 해임하고 싶네. 도와주지 않겠나.”',
          '靠著神祕營養劑回到二十二歲的會長大黑，隱瞞身分進了自己的公司。他看到的是為他寫的社訓而哭的員工、三十個印章、慶祝會長生日的無薪加班。他一邊被指導員楓責罵，一邊推動改革，社長卻交給他一道密令：「我想解任會長，你願意幫忙嗎？」',
        ],
        episodes: 60,
        titles: {
          1: [
            '入社式で寝たのは私だけ',
            'Asleep at My Own Welcome',
            '입사식에서 존 사람은 나뿐',
            '入社典禮只有我睡著',
          ],
          2: [
            'その銅像、鼻が違う',
            'They Got the Nose Wrong',
            '저 동상, 코가 다르다',
            '那座銅像鼻子不對',
          ],
          3: [
            '判子を三十個ください',
            'Thirty Stamps, Please',
            '도장 서른 개 주세요',
            '請給我三十個印章',
          ],
          30: [
            '会長を解任したい',
            'We Mean to Remove the Chairman',
            '회장을 해임하고 싶다',
            '想解任會長',
          ],
          60: [
            '辞令、若返りを命ず',
            'You Are Hereby Ordered to Grow Young',
            '발령, 젊어질 것을 명함',
            '人事命令：命你返老還童',
          ],
        },
        daysAgo: 220,
        views: [143, 17200],
        free: 10,
      },
      {
        subtitle: ['社長は小学生', 'The President Is Nine', '사장은 초등학생', '社長是小學生'],
        story: [
          '栄養剤の残りを飲んだのは社長だった。九歳になった社長と二十二歳の会長は、親子を装って株主総会に臨む。敵対的買収、給食、運動会。ランドセルに決裁印を詰めた社長が「会社より楽しいものがある」と言い出したとき、かえでは選択を迫られる。正体を知っているのは、もう彼女だけだ。',
          'The president has drunk the rest of the tonic. Aged nine and twenty-two, the heads of the company go to the shareholders’ meeting as father and son. A hostile bid, school lunch, sports day. When the boy with the company seal in his satchel declares that there are better things than business, everything depends on Kaede, the only one who knows.',
          '남은 영양제를 마신 것은 사장이었다. 아홉 살이 된 사장과 스물두 살 회장은 부자지간인 척 주주총회에 나선다. 적대적 인수, 급식, 운동회. 책가방에 결재 도장을 채운 사장이 “회사보다 재미있는 게 있다”고 말하기 시작했을 때 가에데는 선택을 해야 한다. 정체를 아는 사람은 이제 그녀뿐이다.',
          '喝掉剩下營養劑的是社長。九歲的社長和二十二歲的會長，假扮父子出席股東大會。惡意收購、營養午餐、運動會。書包裡塞滿決行章的社長說出「有比公司更好玩的東西」時，楓被迫做出選擇。知道真相的，只剩她一個人。',
        ],
        episodes: 44,
        titles: {
          1: [
            '社長、集団登校',
            'The President Walks to School',
            '사장, 걸어서 등교하다',
            '社長排隊上學',
          ],
          22: [
            '給食と敵対的買収',
            'School Lunch and a Hostile Bid',
            '급식과 적대적 인수',
            '營養午餐與惡意收購',
          ],
          44: ['定時で帰ります', 'Leaving on Time', '정시에 퇴근합니다', '我準時下班'],
        },
        daysAgo: 14,
        views: [298, 3550],
        free: 8,
      },
    ],
  },
  {
    id: 'banker-ramen',
    name: [
      '元銀行員、潰れかけの麺を打つ',
      'The Banker Who Saved the Noodle Shop',
      '전직 은행원, 망해 가는 면을 뽑다',
      '前銀行員揉起快倒閉的麵',
    ],
    hook: [
      '融資を断って潰した店の暖簾を、今度は自分がくぐって頭を下げた。',
      'He refused the loan that would have saved the shop. Now he stands at the counter and asks for a job.',
      '대출을 거절해 망하게 한 가게의 문을 이번엔 자신이 열고 고개를 숙였다.',
      '他曾拒絕貸款、讓這家店撐不下去。這次換他掀開門簾，低下頭來。',
    ],
    genres: ['workplace', 'family'],
    tags: ['food', 'underdog', 'tears'],
    cast: [
      [
        'shun',
        [
          '元銀行員・金森 慧',
          'Kei Kanamori, former banker',
          '전직 은행원・가나모리 게이',
          '前銀行員・金森慧',
        ],
      ],
      [
        'kotono',
        [
          '店主の娘・湯川 麦',
          'Mugi Yukawa, the owner’s daughter',
          '주인의 딸・유카와 무기',
          '老闆的女兒・湯川麥',
        ],
      ],
      ['soichiro', ['常連・辰さん', 'Tatsu, a regular', '단골・다쓰', '常客・阿辰']],
    ],
    director: 'nadanami',
    writer: 'hakari',
    motifs: [
      ['暖簾', 'Shop Curtain', '가게 포렴', '門簾'],
      ['秘伝の丼', 'Secret Bowl', '비법의 한 그릇', '祕傳麵碗'],
      ['返済計画', 'Repayment Plan', '상환 계획', '還款計畫'],
      ['割れた丼', 'Cracked Bowl', '금 간 그릇', '裂開的碗'],
      ['製麺機', 'Noodle Machine', '제면기', '製麵機'],
      ['常連席', 'Regular’s Seat', '단골 자리', '常客的座位'],
    ],
    clips: ['counter', 'office', 'lanterns', 'windows'],
    provider: {
      name: { ja: 'のれん映像', en: 'Noren Pictures', ko: '노렌 영상', 'zh-Hant': '暖簾映像' },
      description: {
        ja: 'のれん映像の『毒見役、恋に落ちず』も配信中',
        en: 'Also theirs: The Taster Does Not Fall in Love',
        ko: '노렌 영상의 《독 감별사는 사랑에 빠지지 않는다》도 공개 중',
        'zh-Hant': '暖簾映像的《試毒人不墜入愛河》也上架中',
      },
      url: 'com.kinso.dorv://workdetail?workid=poison-taster',
    },
    seasons: [
      {
        story: [
          '出世のため老舗ラーメン店の融資を切った慧は、その日に自分も切られた。店主は倒れ、残ったのは借金と、彼を憎む娘の麦。慧は正体を隠して皿を洗い、原価表で店を立て直していく。行列ができた夜、麦は融資却下の書類に彼の署名を見つける。その裏には、店主の字で「あいつに店を任せろ」とあった。',
          'To please his superiors Kei cut off an old noodle shop, and was himself let go the same day. The owner has collapsed; what remains is debt and a daughter who hates the man who signed. Under another name Kei washes bowls and mends the books. On the first night with a line at the door she finds his signature. On the back, in her father’s hand: “Leave the shop to this fellow.”',
          '출세를 위해 오래된 라멘집의 대출을 끊은 게이는 그날 자신도 잘렸다. 주인은 쓰러지고 남은 것은 빚과 그를 미워하는 딸 무기. 게이는 정체를 숨기고 설거지를 하며 원가표로 가게를 일으킨다. 줄이 늘어선 밤, 무기는 대출 거절 서류에서 그의 서명을 발견한다. 그 뒷면에는 주인의 글씨로 “저 녀석에게 가게를 맡겨라”라고 적혀 있었다.',
          '為了升遷，慧停掉老字號拉麵店的貸款，同一天自己也被裁員。老闆病倒，留下的是債務和恨他的女兒麥。慧隱瞞身分洗碗，用成本表讓店起死回生。大排長龍的那晚，麥在駁回貸款的文件上發現他的簽名。背面是父親的字：「把店交給那傢伙。」',
        ],
        episodes: 45,
        titles: {
          1: [
            '却下印と替え玉',
            'Rejected, with Extra Noodles',
            '거절 도장과 면 추가',
            '駁回章與加麵',
          ],
          2: [
            '皿洗い、時給九百円',
            'Dishwasher, 900 Yen an Hour',
            '설거지, 시급 900엔',
            '洗碗，時薪九百圓',
          ],
          44: ['署名の裏', 'The Back of the Signature', '서명의 뒷면', '簽名的背面'],
          45: ['へい、お待ち', 'Here You Go', '자, 나왔습니다', '來，久等了'],
        },
        daysAgo: 104,
        views: [91, 5590],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'white-coat',
    name: [
      '白衣を脱いだら負け',
      'Never Take Off the White Coat',
      '흰 가운을 벗으면 진다',
      '脫下白袍就輸了',
    ],
    hook: [
      '天才外科医の正体は、医師免許のない双子の妹。',
      'The star surgeon is brilliant, beloved, and not a doctor. She is his twin sister.',
      '천재 외과 의사의 정체는 의사 면허가 없는 쌍둥이 여동생.',
      '天才外科醫生的真實身分，是沒有醫師執照的雙胞胎妹妹。',
    ],
    genres: ['workplace', 'suspense', 'romance'],
    tags: ['secret', 'twist', 'betrayal'],
    cast: [
      [
        'chikage',
        [
          '双子・真壁 碧/翠',
          'The twins Aoi and Midori Makabe',
          '쌍둥이・마카베 아오이/미도리',
          '雙胞胎・真壁碧/翠',
        ],
      ],
      [
        'keigo',
        [
          '麻酔科医・香月 晶',
          'Dr. Akira Kozuki, anesthesiologist',
          '마취과 의사・고즈키 아키라',
          '麻醉科醫師・香月晶',
        ],
      ],
      [
        'sayo',
        [
          '院長・桐生院 貴和子',
          'Kiwako, head of the hospital',
          '병원장・기류인 기와코',
          '院長・桐生院貴和子',
        ],
      ],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['白衣', 'White Coat', '흰 가운', '白袍'],
      ['第三手術室', 'Operating Room 3', '제3수술실', '第三手術室'],
      ['偽の署名', 'Forged Signature', '위조된 서명', '偽造的簽名'],
      ['縫合糸', 'Suture', '봉합사', '縫線'],
      ['当直室', 'Night Room', '당직실', '值班室'],
      ['双子の写真', 'Photo of Twins', '쌍둥이 사진', '雙胞胎的照片'],
    ],
    clips: ['lift', 'office', 'ring'],
    seasons: [
      {
        story: [
          '兄が倒れた朝、双子の妹の翠は髪を切り、兄の白衣で手術室に立った。三週間だけの身代わりのはずだった。元獣医の手つきは誰より正確で、患者は救われ、評判は上がる。気づいているのは麻酔科医の香月だけ。だが兄を眠らせ続けている薬の処方箋には、彼の印があった。次の手術の患者は、兄だ。',
          'The morning her brother collapses, Midori cuts her hair, puts on his coat and walks into the operating room. It was to be for three weeks. She is a vet, her hands are better than his, and the patients live. Only the anesthesiologist has noticed. But it is his stamp on the drug that keeps her brother asleep, and the next name on her list is her brother’s.',
          '오빠가 쓰러진 아침, 쌍둥이 여동생 미도리는 머리를 자르고 오빠의 가운을 입고 수술실에 섰다. 3주만 대신할 생각이었다. 전직 수의사의 손놀림은 누구보다 정확했고, 환자는 살아나고 평판은 올라간다. 눈치챈 것은 마취과 의사 고즈키뿐. 그러나 오빠를 계속 잠재우는 약의 처방전에는 그의 도장이 있었다. 다음 수술의 환자는 오빠다.',
          '哥哥倒下的早晨，雙胞胎妹妹翠剪短頭髮，穿上哥哥的白袍站進手術室。本來只打算代替三週。前獸醫的手比誰都精準，病人得救，名聲高漲。察覺的只有麻醉科醫師香月。但讓哥哥持續沉睡的處方箋上，蓋著他的章。下一台手術的病人，是哥哥。',
        ],
        episodes: 40,
        titles: {
          1: ['兄の名札', 'My Brother’s Badge', '오빠의 명찰', '哥哥的名牌'],
          2: [
            '犬なら百回縫いました',
            'I’ve Done It on a Hundred Dogs',
            '개라면 백 번 꿰맸습니다',
            '狗的話我縫過一百次',
          ],
          39: ['患者、真壁碧', 'Patient: Aoi Makabe', '환자, 마카베 아오이', '病人：真壁碧'],
          40: [
            '執刀医の名前を',
            'State the Surgeon’s Name',
            '집도의의 이름을 대시오',
            '請說出執刀醫師的姓名',
          ],
        },
        daysAgo: 52,
        views: [226, 6080],
        free: 6,
      },
    ],
  },
]
