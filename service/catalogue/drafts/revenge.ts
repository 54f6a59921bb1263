/*
 * Holds four revenge dramas as literal data, with texts in four languages ordered Japanese,
 * English, Korean, Traditional Chinese. Drama-wide facts sit at the top of each entry, and release
 * figures, story and episode titles sit in its seasons. Revenge comes first in each genres list,
 * but the lists overlap with other genres: seven-keys is also tagged suspense and horror. This
 * array is therefore not a list of everything in those other genres, and the horror array likewise
 * does not contain every drama that carries the horror key.
 */
import type { Draft } from '../draft'

/**
 * Optional season fields apply to the season they stand in and are not repeated for its
 * neighbours: seven-keys sets free to 6 and adds making in its second season, while its first has
 * neither. In ashes-intern afterFree appears without a free count, so neither field can be assumed
 * to imply the other. Quotation marks and apostrophes inside texts are typographic; a straight
 * apostrophe would end the single-quoted literal unless escaped. Sums and counts recur across
 * hook, story and titles in all four languages, such as the 420 million yen bill in false-heiress,
 * so a change to one has to be carried through the rest.
 */
export const revenge: Draft[] = [
  {
    id: 'seven-keys',
    name: [
      '花嫁と七つの鍵',
      'The Bride with Seven Keys',
      '신부와 일곱 개의 열쇠',
      '新娘與七把鑰匙',
    ],
    hook: [
      '六人の妻が消えた屋敷へ、七人目は自分の足で嫁いだ。姉を連れ戻すために。',
      'Six wives vanished in that house. The seventh walked in by herself, to bring her sister home.',
      '여섯 명의 아내가 사라진 저택에 일곱 번째는 제 발로 시집갔다. 언니를 데려오기 위해.',
      '六個妻子消失的宅邸，第七個自己走了進去，為了帶回姊姊。',
    ],
    genres: ['revenge', 'suspense', 'horror'],
    tags: ['rich', 'twist', 'chills'],
    cast: [
      [
        'chikage',
        ['花嫁・鏑木 冴', 'Sae Kaburagi, the bride', '신부・가부라기 사에', '新娘・鏑木冴'],
      ],
      [
        'keigo',
        [
          '当主・綾瀬院 紫苑',
          'Shion, master of the house',
          '당주・아야세인 시온',
          '當家・綾瀨院紫苑',
        ],
      ],
      ['tamao', ['女中頭・お滝', 'Otaki, the housekeeper', '하녀장・오타키', '女傭長・阿瀧']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['白無垢', 'White Kimono', '흰 혼례복', '白無垢'],
      ['七つ目の部屋', 'Seventh Room', '일곱 번째 방', '第七個房間'],
      ['鍵束', 'Ring of Keys', '열쇠 꾸러미', '鑰匙串'],
      ['古井戸', 'Old Well', '오래된 우물', '古井'],
      ['姉の櫛', 'Sister’s Comb', '언니의 빗', '姊姊的梳子'],
      ['肖像画', 'Portrait', '초상화', '肖像畫'],
    ],
    clips: ['keys', 'lift', 'lanterns', 'ring', 'letter'],
    seasons: [
      {
        story: [
          '山奥の名家に嫁いだ女は、一年以内に必ず姿を消す。六人目の妻だった姉を捜すため、冴は名前を変えて七番目の花嫁になった。優しすぎる夫、鍵のかかった七つの部屋、夜ごと井戸から聞こえる子守唄。六つの部屋を開けた冴が見たのは、六通の遺書ではなく六枚の航空券だった。妻たちを逃がしていたのは誰か。そして、何から。',
          'Women who marry into the house in the mountains vanish within a year. Sae’s sister was the sixth. Under a false name, Sae becomes the seventh. A husband who is too kind, seven locked rooms, a lullaby from the well at night. Behind the six doors she finds not six farewell letters but six plane tickets. Somebody has been helping the wives escape. Who, and from whom?',
          '산속 명문가에 시집간 여자는 1년 안에 반드시 사라진다. 여섯 번째 아내였던 언니를 찾으려고 사에는 이름을 바꾸고 일곱 번째 신부가 되었다. 지나치게 다정한 남편, 잠긴 일곱 개의 방, 밤마다 우물에서 들리는 자장가. 여섯 방을 연 사에가 본 것은 유서 여섯 통이 아니라 항공권 여섯 장이었다. 아내들을 달아나게 한 것은 누구인가. 그리고 무엇으로부터.',
          '嫁進深山名門的女人，一年內必定消失。為了尋找第六任妻子的姊姊，冴改名換姓，成為第七個新娘。過於溫柔的丈夫、七個上鎖的房間、每晚從井裡傳來的搖籃曲。打開六個房間的冴，看到的不是六封遺書，而是六張機票。是誰讓妻子們逃走？又是在逃離什麼？',
        ],
        episodes: 60,
        titles: {
          1: ['六人分の位牌', 'Six Memorial Tablets', '여섯 명의 위패', '六個人的牌位'],
          2: [
            '旦那様は、優しすぎる',
            'My Husband Is Too Kind',
            '남편이 너무 다정하다',
            '老爺太溫柔了',
          ],
          3: [
            '子守唄は井戸の底から',
            'A Lullaby from the Well',
            '자장가는 우물 바닥에서',
            '井底的搖籃曲',
          ],
          20: [
            '第三の部屋、航空券',
            'The Third Room: A Plane Ticket',
            '세 번째 방, 항공권',
            '第三個房間：機票',
          ],
          40: [
            '姉さん、生きてたの',
            'Sister, You Are Alive',
            '언니, 살아 있었어',
            '姊姊，妳還活著',
          ],
          59: ['七つ目の部屋には', 'In the Seventh Room', '일곱 번째 방에는', '第七個房間裡'],
          60: ['花嫁は火を放つ', 'The Bride Lights the Match', '신부가 불을 지르다', '新娘放火'],
        },
        daysAgo: 392,
        views: [88, 18700],
      },
      {
        subtitle: ['八番目の招待状', 'The Eighth Invitation', '여덟 번째 초대장', '第八張請帖'],
        story: [
          '屋敷は焼け、七人の妻は自由になった。はずだった。一年後、冴のもとに届いた結婚式の招待状。新郎は死んだはずの紫苑、新婦の欄には七人の誰でもない名前がある。式場に集まった七人の元妻たちは、手分けして花嫁を逃がそうとするが、八番目の花嫁だけは逃げたがらない。彼女には、七人に復讐する理由があった。',
          'The house burned and seven wives went free, or so they thought. A year later a wedding invitation arrives. The groom is the man they buried; the bride’s name belongs to none of them. Seven former wives gather to smuggle the eighth one out. She will not run. She has come to take her revenge, and it is on them.',
          '저택은 불타고 일곱 아내는 자유로워졌다. 그런 줄 알았다. 1년 뒤 사에에게 도착한 결혼식 초대장. 신랑은 죽은 줄 알았던 시온, 신부 칸에는 일곱 명 중 누구도 아닌 이름이 있다. 식장에 모인 일곱 전처는 힘을 모아 신부를 달아나게 하려 하지만 여덟 번째 신부만은 달아나려 하지 않는다. 그녀에게는 일곱 명에게 복수할 이유가 있었다.',
          '宅邸燒毀，七個妻子重獲自由。本該如此。一年後，冴收到一張喜帖。新郎是早該死去的紫苑，新娘欄的名字不是七人中的任何一個。聚集在會場的七個前妻分頭想幫新娘逃走，唯獨第八個新娘不肯逃。她有理由向這七個人復仇。',
        ],
        episodes: 48,
        titles: {
          1: [
            '死者より、愛をこめて',
            'With Love from the Deceased',
            '고인으로부터, 사랑을 담아',
            '來自死者，充滿愛意',
          ],
          2: ['元妻会、発足', 'The Ex-Wives’ Club', '전처회, 발족', '前妻會成立'],
          24: [
            '八番目は笑っている',
            'The Eighth Is Smiling',
            '여덟 번째는 웃고 있다',
            '第八個在笑',
          ],
          48: [
            '誰も嫁がない朝',
            'The Morning Nobody Married',
            '아무도 시집가지 않는 아침',
            '沒有人出嫁的早晨',
          ],
        },
        daysAgo: 16,
        views: [401, 5120],
        free: 6,
        making: {
          episodes: 2,
          titles: {
            1: [
              '元妻七人、控室の座談会',
              'Seven Ex-Wives in the Green Room',
              '전처 일곱 명의 대기실 좌담회',
              '七個前妻的休息室座談',
            ],
            2: [
              '屋敷を燃やす日',
              'The Day We Burned the House',
              '저택을 불태우는 날',
              '燒掉宅邸的那天',
            ],
          },
        },
      },
    ],
  },
  {
    id: 'false-heiress',
    name: [
      '偽物令嬢の返済計画',
      'The False Heiress Pays It Back',
      '가짜 영애의 상환 계획',
      '假千金的還款計畫',
    ],
    hook: [
      '「二十年分の養育費を返せ」。追い出された令嬢は、利息をつけて返すことにした。',
      '“Return what we spent on you.” The heiress who never was decides to pay with interest.',
      '“20년 치 양육비를 돌려내라.” 쫓겨난 영애는 이자를 붙여 갚기로 했다.',
      '「把二十年的養育費還來。」被趕出門的千金，決定連本帶利奉還。',
    ],
    genres: ['revenge', 'workplace'],
    tags: ['rich', 'underdog', 'betrayal'],
    cast: [
      [
        'maria',
        [
          '鳳 麗華/真中 れい',
          'Reika Otori, born Rei Manaka',
          '오토리 레이카/마나카 레이',
          '鳳麗華/真中麗',
        ],
      ],
      [
        'ito',
        [
          '本物の令嬢・鳳 さくら',
          'Sakura, the true daughter',
          '진짜 영애・오토리 사쿠라',
          '真千金・鳳櫻',
        ],
      ],
      [
        'riku',
        ['借金取り・番場 鉄', 'Tetsu Banba, debt collector', '빚쟁이・반바 데쓰', '討債人・番場鐵'],
      ],
    ],
    director: 'mizushi',
    writer: 'sengan',
    motifs: [
      ['請求書', 'Invoice', '청구서', '請款單'],
      ['真珠の首飾り', 'Pearl Necklace', '진주 목걸이', '珍珠項鍊'],
      ['質札', 'Pawn Ticket', '전당표', '當票'],
      ['家系図', 'Family Tree', '가계도', '族譜'],
      ['金庫', 'Safe', '금고', '保險箱'],
      ['安いヒール', 'Cheap Heel', '싸구려 하이힐', '廉價高跟鞋'],
    ],
    clips: ['office', 'ring', 'windows'],
    seasons: [
      {
        story: [
          '取り違えが発覚した日、麗華は家族も婚約者も名前も失い、四億二千万円の請求書だけを渡された。転がり込んだのは借金取りのアパート。財閥で叩き込まれた目利きと帳簿の知識で、れいは下町の町工場を次々に立て直し、利息つきの返済を始める。だが最後の一億円を返しに行った夜、本物の令嬢が囁いた。「取り違えなんて、なかったのよ」。',
          'The day they learn she was switched at birth, Reika loses her parents, her fiancé and her name, and is handed a bill for 420 million yen. She moves in with a debt collector, and with an heiress’s eye for fakes and ledgers begins to rescue one backstreet factory after another. On the night she brings the last installment, the true daughter whispers: “There never was a switch.”',
          '아기가 뒤바뀐 사실이 드러난 날, 레이카는 가족도 약혼자도 이름도 잃고 4억 2천만 엔의 청구서만 건네받았다. 굴러 들어간 곳은 빚쟁이의 아파트. 재벌가에서 익힌 안목과 장부 지식으로 레이는 변두리 공장을 잇달아 일으키며 이자를 붙여 갚아 나간다. 그러나 마지막 1억 엔을 갚으러 간 밤, 진짜 영애가 속삭였다. “뒤바뀐 적 같은 건 없었어.”',
          '抱錯孩子的事曝光那天，麗華失去家人、未婚夫和名字，只拿到一張四億兩千萬圓的請款單。她住進討債人的公寓，憑著在財閥練出的眼光和帳簿知識，讓老街的工廠一間間起死回生，開始連本帶利還款。然而去還最後一億圓的夜裡，真千金低聲說：「根本沒有抱錯這回事。」',
        ],
        episodes: 56,
        titles: {
          1: [
            '請求金額、四億二千万円',
            'Amount Due: 420,000,000',
            '청구 금액, 4억 2천만 엔',
            '請款金額：四億兩千萬',
          ],
          2: [
            '令嬢、もやしを買う',
            'The Heiress Buys Bean Sprouts',
            '영애, 콩나물을 사다',
            '千金買豆芽菜',
          ],
          3: ['借金取りの台所', 'The Debt Collector’s Kitchen', '빚쟁이의 부엌', '討債人的廚房'],
          28: [
            '元婚約者、値引きをねだる',
            'The Ex Asks for a Discount',
            '전 약혼자, 깎아 달라 조르다',
            '前未婚夫來殺價',
          ],
          55: ['最後の一億円', 'The Last Hundred Million', '마지막 1억 엔', '最後的一億圓'],
          56: ['領収書をください', 'I’ll Take a Receipt', '영수증 주세요', '請給我收據'],
        },
        daysAgo: 47,
        views: [318, 9870],
        free: 7,
      },
    ],
  },
  {
    id: 'divorce-day',
    name: [
      '離婚記念日、夫を買収します',
      'On Our Divorce Day I Bought His Company',
      '이혼 기념일, 남편을 인수합니다',
      '離婚紀念日，我收購了丈夫',
    ],
    hook: [
      '離婚届と一緒に差し出したのは、彼の会社の株券五十一パーセント。',
      'With the divorce papers she hands him proof that she owns 51 percent of his company.',
      '이혼 서류와 함께 내민 것은 그의 회사 주식 51퍼센트.',
      '和離婚協議書一起遞出的，是他公司百分之五十一的股票。',
    ],
    genres: ['revenge', 'workplace', 'romance'],
    tags: ['betrayal', 'secret', 'underdog'],
    cast: [
      [
        'yukino',
        [
          '専業主婦・藤城 環',
          'Tamaki Fujishiro, housewife',
          '전업주부・후지시로 다마키',
          '家庭主婦・藤城環',
        ],
      ],
      [
        'shun',
        [
          '夫・藤城 拓真',
          'Takuma Fujishiro, her husband',
          '남편・후지시로 다쿠마',
          '丈夫・藤城拓真',
        ],
      ],
      [
        'amane',
        [
          '投資家・灰瀬川 ノア',
          'Noah Haisegawa, investor',
          '투자자・하이세가와 노아',
          '投資人・灰瀨川諾亞',
        ],
      ],
    ],
    director: 'nadanami',
    writer: 'sengan',
    motifs: [
      ['離婚届', 'Divorce Form', '이혼 서류', '離婚協議書'],
      ['株主名簿', 'Share Register', '주주 명부', '股東名冊'],
      ['エプロン', 'Apron', '앞치마', '圍裙'],
      ['記念日のケーキ', 'Anniversary Cake', '기념일 케이크', '紀念日蛋糕'],
      ['役員会議室', 'Boardroom', '임원 회의실', '董事會議室'],
      ['二台目の携帯', 'Second Phone', '두 번째 휴대폰', '第二支手機'],
    ],
    clips: ['shares', 'office', 'ring', 'letter'],
    seasons: [
      {
        story: [
          '「君には何もない」。結婚十年目の夜、夫は愛人の隣でそう言った。だが環には、家計簿と偽ってつけ続けた株の帳簿がある。離婚届に判を押した翌朝、彼女は夫の会社の筆頭株主として出社した。復讐は完璧に進む。ただ一つ、十年前に彼女へ最初の株を贈った匿名の投資家が、夫の愛人の名刺を持っていたことを除いて。',
          '“You have nothing,” says her husband on their tenth anniversary, his mistress beside him. But Tamaki’s household accounts were never household accounts. The morning after she signs, she walks into his office as the largest shareholder. It all goes to plan, but for one thing: the stranger who sent her those first shares ten years ago carries the mistress’s business card.',
          '“당신에겐 아무것도 없어.” 결혼 10년째 밤, 남편은 애인 곁에서 그렇게 말했다. 하지만 다마키에게는 가계부로 위장해 적어 온 주식 장부가 있다. 이혼 서류에 도장을 찍은 다음 날 아침, 그녀는 남편 회사의 최대 주주로 출근했다. 복수는 완벽하게 진행된다. 단 하나, 10년 전 그녀에게 첫 주식을 선물한 익명의 투자자가 남편 애인의 명함을 갖고 있었다는 것만 빼면.',
          '「妳什麼都沒有。」結婚十週年的夜晚，丈夫在情婦身旁這麼說。但環有一本假裝成家計簿、持續記錄的股票帳。在離婚協議書蓋章的隔天早上，她以最大股東的身分走進丈夫的公司。復仇完美進行，只除了一件事：十年前送她第一張股票的匿名投資人，手上有丈夫情婦的名片。',
        ],
        episodes: 50,
        titles: {
          1: [
            'ケーキは二人分、席は三人分',
            'Cake for Two, Seats for Three',
            '케이크는 두 사람분, 자리는 세 사람분',
            '蛋糕兩人份，座位三人份',
          ],
          2: [
            '筆頭株主の初出勤',
            'The Largest Shareholder’s First Day',
            '최대 주주의 첫 출근',
            '最大股東第一天上班',
          ],
          25: ['愛人の履歴書', 'The Mistress Sends Her Résumé', '애인의 이력서', '情婦的履歷表'],
          50: ['議案、可決', 'Motion Carried', '의안, 가결', '議案通過'],
        },
        daysAgo: 5,
        views: [456, 2240],
        free: 8,
      },
    ],
  },
  {
    id: 'ashes-intern',
    name: [
      '灰から来たインターン',
      'The Intern from the Ashes',
      '잿더미에서 온 인턴',
      '來自灰燼的實習生',
    ],
    hook: [
      '十年前の火事で死んだ少年が、履歴書を持って工場へ戻ってきた。',
      'The boy who died in the factory fire is back, with a résumé.',
      '10년 전 화재로 죽은 소년이 이력서를 들고 공장으로 돌아왔다.',
      '十年前死於火災的少年，帶著履歷表回到工廠。',
    ],
    genres: ['revenge', 'suspense', 'workplace'],
    tags: ['secret', 'betrayal', 'twist'],
    cast: [
      [
        'riku',
        ['インターン・灰谷 翔', 'Sho Haitani, intern', '인턴・하이타니 쇼', '實習生・灰谷翔'],
      ],
      [
        'soichiro',
        ['社長・権藤 勲', 'Isao Gondo, the president', '사장・곤도 이사오', '社長・權藤勳'],
      ],
      [
        'nagi',
        ['経理・日向 つぐみ', 'Tsugumi Hyuga, accounts', '경리・휴가 쓰구미', '會計・日向鶇'],
      ],
    ],
    director: 'mizushi',
    writer: 'fukawatase',
    motifs: [
      ['焦げた社員証', 'Burned Pass', '그을린 사원증', '燒焦的員工證'],
      ['第三倉庫', 'Old Warehouse', '제3창고', '第三倉庫'],
      ['保険証書', 'Insurance Policy', '보험 증서', '保險單'],
      ['非常口', 'Fire Exit', '비상구', '逃生門'],
      ['溶けた腕時計', 'Melted Watch', '녹은 손목시계', '熔化的手錶'],
      ['日報', 'Daily Report', '업무 일지', '工作日報'],
    ],
    clips: ['letter', 'office', 'lift'],
    seasons: [
      {
        story: [
          '十二人が亡くなった花火工場の火災。死者名簿の最後にある少年の名を捨て、翔は再建された会社にインターンとして入り込む。狙いは保険金で成り上がった社長。帳簿を盗み、証拠を揃え、あと一歩まで追い詰めたとき、社長は翔に焦げた社員証を差し出した。「君の父さんが火をつけた。私は十年、それを隠してきた」。',
          'Twelve died when the fireworks factory burned. The last name on the list was a boy’s. Ten years on he returns as an intern, to ruin the president who grew rich on the insurance. He steals the ledgers and gathers the proof. Then the old man lays a scorched pass on the desk. “Your father lit it. I have been hiding that for ten years.”',
          '열두 명이 목숨을 잃은 폭죽 공장 화재. 사망자 명단 끝에 있던 소년의 이름을 버리고 쇼는 다시 세워진 회사에 인턴으로 들어간다. 노리는 것은 보험금으로 출세한 사장. 장부를 훔치고 증거를 갖춰 한 걸음 앞까지 몰아붙였을 때, 사장은 그을린 사원증을 내밀었다. “자네 아버지가 불을 질렀네. 나는 10년 동안 그걸 숨겨 왔어.”',
          '煙火工廠的大火奪走十二條人命。翔捨棄死者名單上最後那個少年的名字，以實習生身分潛入重建後的公司，目標是靠保險金發跡的社長。他偷出帳簿、湊齊證據，只差一步時，社長遞給他一張燒焦的員工證：「是你父親放的火。這十年，我一直替他瞞著。」',
        ],
        episodes: 45,
        titles: {
          1: [
            '志望動機は、書けません',
            'Reason for Applying: Withheld',
            '지원 동기는 쓸 수 없습니다',
            '應徵動機，寫不出來',
          ],
          2: [
            '死者名簿の十二番',
            'Number Twelve on the List',
            '사망자 명단 12번',
            '死者名單第十二號',
          ],
          30: ['火元は、父さん', 'Father Was the Spark', '불씨는 아버지', '起火點是父親'],
          45: ['最後の一発', 'The Last Firework', '마지막 한 발', '最後一發煙火'],
        },
        daysAgo: 156,
        views: [73, 4410],
        afterFree: 'ad',
      },
    ],
  },
]
