/*
 * Holds four horror dramas as plain literal data, with no logic of its own; the array is the whole
 * export. Each entry gives the drama's texts, cast, crew, motifs and clips once, then nests what
 * can differ from one run to the next under seasons. Texts meant for viewers are tuples of four
 * strings in the order Japanese, English, Korean, Traditional Chinese, while ids, genres, tags,
 * clips and crew are bare keys. The import is type-only, so it is erased on compilation and the
 * annotation serves purely to check the shape.
 */
import type { Draft } from '../draft'

/**
 * Position is the sole language marker in a text tuple, so a Chinese string put third would sit in
 * the Korean slot and still be a valid string. The titles map is sparse and keyed by episode
 * number from 1, not by array index: thirteenth-stair has 24 episodes but names 1, 2, 23 and 24.
 * Each map here names the first and the last episode, so changing episodes means moving the last
 * key too. Titles also follow the plot: after-school-name counts 29 students in episode 1 and 28
 * in episode 2, after one has vanished.
 */
export const horror: Draft[] = [
  {
    id: 'thirteenth-stair',
    name: [
      '十三段目の家族',
      'The Family on the Thirteenth Stair',
      '열세 번째 계단의 가족',
      '第十三階的家人',
    ],
    hook: [
      '中古の家の階段は十二段。夜だけ、一段増える。',
      'There are twelve steps in the house they bought. At night there are thirteen.',
      '중고로 산 집의 계단은 열두 칸. 밤에만 한 칸이 늘어난다.',
      '中古屋的樓梯有十二階。只有夜裡會多出一階。',
    ],
    genres: ['horror', 'family'],
    tags: ['chills', 'night', 'twist'],
    cast: [
      [
        'yukino',
        ['母・三芳 奈緒', 'Nao Miyoshi, the mother', '엄마・미요시 나오', '母親・三芳奈緒'],
      ],
      ['yamato', ['父・三芳 健', 'Ken Miyoshi, the father', '아빠・미요시 겐', '父親・三芳健']],
      ['hibari', ['娘・三芳 こと', 'Koto, the daughter', '딸・미요시 고토', '女兒・三芳琴']],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['階段', 'Staircase', '계단', '樓梯'],
      ['五人目の茶碗', 'Fifth Rice Bowl', '다섯 번째 밥그릇', '第五個飯碗'],
      ['柱の傷', 'Mark on the Post', '기둥의 눈금', '柱子上的刻痕'],
      ['屋根裏', 'Attic', '다락방', '閣樓'],
      ['家族写真', 'Family Photo', '가족사진', '全家福'],
      ['子ども部屋', 'Nursery', '아이 방', '兒童房'],
    ],
    clips: ['stairs', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '格安の一軒家に越した三人家族。夜の階段は一段多く、食卓には茶碗がひとつ増える。娘は「おにいちゃんが座ってる」と笑う。奈緒は柱の傷に刻まれた成長記録を見つけた。一番上の日付は、明日。この家は家族を欲しがっているのではない。自分たちこそ、前の家族に呼ばれた「十三段目」だった。',
          'Three people move into a house that was far too cheap. At night the stairs have one step more, and the table one bowl more. “My brother is sitting there,” says the little girl. On a post Nao finds a child’s height marked year by year. The highest line bears tomorrow’s date. The house is not being haunted. They are the ones who came up the stairs.',
          '헐값의 단독주택으로 이사한 세 식구. 밤의 계단은 한 칸이 많고 식탁에는 밥그릇이 하나 늘어난다. 딸은 “오빠가 앉아 있어” 하고 웃는다. 나오는 기둥에 새겨진 키 눈금을 발견했다. 맨 위의 날짜는 내일. 이 집이 가족을 원하는 것이 아니다. 자신들이야말로 전 가족이 불러들인 ‘열세 번째 계단’이었다.',
          '一家三口搬進便宜得離譜的獨棟房子。夜裡樓梯多一階，餐桌上多一個碗。女兒笑著說：「哥哥坐在那裡呀。」奈緒發現柱子上刻著孩子的身高紀錄，最上面的日期是明天。不是這棟房子想要家人，而是他們自己，正是被前一家人喚來的「第十三階」。',
        ],
        episodes: 24,
        titles: {
          1: ['数えてはいけない', 'Do Not Count Them', '세어서는 안 된다', '不可以數'],
          2: ['お茶碗、ひとつ多いよ', 'One Bowl Too Many', '밥그릇이 하나 많아', '碗多了一個喔'],
          23: ['明日の日付', 'Tomorrow’s Date', '내일 날짜', '明天的日期'],
          24: ['ただいま', 'We’re Home', '다녀왔습니다', '我回來了'],
        },
        daysAgo: 142,
        views: [109, 6710],
      },
    ],
  },
  {
    id: 'after-school-name',
    name: [
      '放課後、名前を呼ばないで',
      'After School, Don’t Say My Name',
      '방과 후, 내 이름을 부르지 마',
      '放學後，別叫我的名字',
    ],
    hook: [
      '校内放送で呼ばれた生徒は、翌朝、全員の記憶から消えている。',
      'When the school speakers call your name, by morning nobody remembers you.',
      '교내 방송으로 이름이 불린 학생은 다음 날 아침 모두의 기억에서 사라진다.',
      '被校內廣播點名的學生，隔天早上就會從所有人的記憶中消失。',
    ],
    genres: ['horror', 'youth', 'suspense'],
    tags: ['school', 'chills', 'memory'],
    cast: [
      [
        'ito',
        [
          '放送部・綴 ひなの',
          'Hinano Tsuzuri, broadcasting club',
          '방송부・쓰즈리 히나노',
          '廣播社・綴雛乃',
        ],
      ],
      [
        'riku',
        [
          '転校生・名無',
          'The transfer student without a name',
          '이름 없는 전학생',
          '沒有名字的轉學生',
        ],
      ],
      [
        'kotono',
        ['親友・深町 あや', 'Aya Fukamachi, best friend', '단짝・후카마치 아야', '好友・深町彩'],
      ],
    ],
    director: 'mizushi',
    writer: 'kahyo',
    motifs: [
      ['放送室', 'Broadcast Room', '방송실', '廣播室'],
      ['出席簿', 'Register', '출석부', '點名簿'],
      ['空の机', 'Empty Desk', '빈 책상', '空課桌'],
      ['古いマイク', 'Old Microphone', '낡은 마이크', '舊麥克風'],
      ['下校の鐘', 'Evening Chime', '하교 종', '放學鐘聲'],
      ['卒業写真', 'Class Photo', '졸업 사진', '畢業照'],
    ],
    clips: ['lift', 'platform', 'office'],
    seasons: [
      {
        story: [
          '午後六時の校内放送が名前を読み上げると、その生徒は机ごと消える。覚えているのは放送部のひなのだけ。ノートに名前を書き留めて抗う彼女の前に、名前を持たない転校生が現れた。呼ばれようのない彼だけが、放送室の扉を開けられる。マイクの前に座っていたのは、ひなのが最初に忘れた親友だった。',
          'At six the speakers read out a name, and that student is gone, desk and all. Only Hinano of the broadcasting club remembers, because she writes them down. Then a boy transfers in who has no name at all. He cannot be called, so only he can open the studio door. At the microphone sits the best friend whom Hinano was the first to forget.',
          '오후 여섯 시 교내 방송이 이름을 읽으면 그 학생은 책상째 사라진다. 기억하는 것은 방송부 히나노뿐. 공책에 이름을 적으며 맞서는 그녀 앞에 이름이 없는 전학생이 나타났다. 불릴 이름이 없는 그만이 방송실 문을 열 수 있다. 마이크 앞에 앉아 있던 것은 히나노가 맨 처음 잊어버린 단짝이었다.',
          '下午六點的校內廣播一唸出名字，那個學生就連同課桌一起消失。記得的人只有廣播社的雛乃。她把名字寫進筆記本抵抗，這時來了一個沒有名字的轉學生。無從點名的他，是唯一能打開廣播室的人。坐在麥克風前的，是雛乃最先遺忘的好友。',
        ],
        episodes: 36,
        titles: {
          1: [
            '二年三組、二十九名',
            'Class 2-3, Twenty-Nine Students',
            '2학년 3반, 스물아홉 명',
            '二年三班，二十九人',
          ],
          2: [
            '二年三組、二十八名',
            'Class 2-3, Twenty-Eight Students',
            '2학년 3반, 스물여덟 명',
            '二年三班，二十八人',
          ],
          18: [
            '名前のない転校生',
            'The Boy without a Name',
            '이름 없는 전학생',
            '沒有名字的轉學生',
          ],
          36: ['下校の時刻です', 'It Is Time to Go Home', '하교 시간입니다', '放學時間到了'],
        },
        daysAgo: 7,
        views: [333, 1490],
        free: 6,
      },
    ],
  },
  {
    id: 'doll-repairs',
    name: ['人形修理、承ります', 'Dolls Repaired Here', '인형을 고쳐 드립니다', '承接人偶修理'],
    hook: [
      '直した人形は持ち主のもとへ帰る。捨てた持ち主のもとへも。',
      'Every mended doll goes home to its owner, even to the ones who threw it away.',
      '고친 인형은 주인에게 돌아간다. 버린 주인에게도.',
      '修好的人偶會回到主人身邊，也會回到丟棄它的主人身邊。',
    ],
    genres: ['horror'],
    tags: ['chills', 'night'],
    cast: [
      [
        'sayo',
        [
          '人形師・黒髪 縁',
          'Yukari Kurokami, doll maker',
          '인형사・구로카미 유카리',
          '人偶師・黑髮緣',
        ],
      ],
      ['minato', ['弟子・蓮', 'Ren, apprentice', '제자・렌', '徒弟・蓮']],
    ],
    director: 'nadanami',
    writer: 'ikari',
    motifs: [
      ['硝子の目', 'Glass Eye', '유리 눈', '玻璃眼珠'],
      ['裁縫箱', 'Sewing Box', '반짇고리', '針線盒'],
      ['修理台帳', 'Repair Book', '수리 장부', '修理帳簿'],
      ['赤い着物', 'Red Kimono', '붉은 기모노', '紅色和服'],
      ['人形の髪', 'Doll’s Hair', '인형의 머리카락', '人偶的頭髮'],
      ['戻り箱', 'Returned Box', '돌아온 상자', '退回的箱子'],
    ],
    clips: ['doll', 'letter', 'windows', 'lift'],
    isKorea19: true,
    seasons: [
      {
        story: [
          '裏通りの修理店に、傷んだ人形が一夜ごとに持ち込まれる。店主の縁は直しながら、人形が見てきたことを静かに語る。置き去りの娘、埋められた宝石、鳴りやまない子守唄。弟子の蓮は、台帳に同じ受付番号が毎年記されているのに気づく。品名「男の子」。持ち主の欄には、自分の母の名があった。',
          'Each night somebody brings a damaged doll to a shop in a back street. While Yukari sews, she tells what the doll has seen: a daughter left behind, jewels in the ground, a lullaby that will not end. Her apprentice notices one entry repeated every year. Item: “boy”. Owner: his mother’s name.',
          '뒷골목 수리점에 밤마다 망가진 인형이 들어온다. 주인 유카리는 인형을 고치며 인형이 보아 온 것을 조용히 들려준다. 남겨진 딸, 땅에 묻힌 보석, 그치지 않는 자장가. 제자 렌은 장부에 같은 접수 번호가 해마다 적혀 있는 것을 알아챈다. 품명 ‘남자아이’. 주인란에는 자기 어머니의 이름이 있었다.',
          '每到夜裡，就有人把損壞的人偶送進後巷的修理店。店主緣一邊修補，一邊靜靜說出人偶見過的事：被丟下的女兒、埋進土裡的寶石、停不下來的搖籃曲。徒弟蓮發現帳簿上每年都有同一個收件編號。品名「男孩」，物主欄寫著自己母親的名字。',
        ],
        episodes: 20,
        titles: {
          1: [
            '右の目をなくした子',
            'The One Who Lost Her Right Eye',
            '오른쪽 눈을 잃은 아이',
            '失去右眼的孩子',
          ],
          10: [
            '髪が伸びるのは仕様です',
            'The Hair Is Meant to Grow',
            '머리카락은 원래 자랍니다',
            '頭髮變長是正常的',
          ],
          20: ['品名、男の子', 'Item: Boy', '품명, 남자아이', '品名：男孩'],
        },
        daysAgo: 330,
        views: [52, 4870],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'basement-seven',
    name: ['地下七階へ参ります', 'Going Down to B7', '지하 7층으로 내려갑니다', '往地下七樓'],
    hook: [
      '百貨店の地下は三階まで。閉店後のエレベーターだけが、その下を知っている。',
      'The department store has three basements. After closing time the elevator goes farther.',
      '백화점 지하는 3층까지. 폐점 후의 엘리베이터만이 그 아래를 안다.',
      '百貨公司的地下只到三樓。只有打烊後的電梯，知道更下面有什麼。',
    ],
    genres: ['horror', 'workplace'],
    tags: ['night', 'chills'],
    cast: [
      [
        'nagi',
        [
          'エレベーター係・丸地 梢',
          'Kozue Maruchi, elevator operator',
          '엘리베이터 안내원・마루치 고즈에',
          '電梯小姐・丸地梢',
        ],
      ],
      [
        'soichiro',
        ['夜警・古橋', 'Furuhashi, night watchman', '야간 경비원・후루하시', '夜班警衛・古橋'],
      ],
    ],
    director: 'mizushi',
    writer: 'fukawatase',
    motifs: [
      ['昇降機', 'Elevator', '승강기', '電梯'],
      ['白手袋', 'White Glove', '흰 장갑', '白手套'],
      ['閉店放送', 'Closing Song', '폐점 방송', '打烊廣播'],
      ['迷子札', 'Lost-Child Tag', '미아 이름표', '走失兒童名牌'],
      ['地下売場', 'Basement Floor', '지하 매장', '地下賣場'],
      ['非常釦', 'Alarm Button', '비상 버튼', '緊急按鈕'],
    ],
    clips: ['lift'],
    seasons: [
      {
        story: [
          '老舗百貨店の最後のエレベーター係・梢。閉店後、無人の籠が勝手に動き、行き先表示は「地下四階」を灯す。死者が買い物を楽しむ売場、迷子の呼び出しが終わらない階。一階降りるごとに、梢の白手袋の指が一本ずつ軽くなる。地下七階の扉が開くと、開店を待つ客の列の先頭に、昨日の自分が立っていた。',
          'Kozue is the last elevator operator of a grand old store. After closing the empty car moves by itself and the dial lights up at B4. On one floor the dead go shopping; on another a lost child is called for without end. With each floor a finger of her white glove goes slack. At B7 a line is waiting for the doors to open, and at the head of it stands Kozue, as she was yesterday.',
          '오랜 백화점의 마지막 엘리베이터 안내원 고즈에. 폐점 후 빈 승강기가 저절로 움직이고 층 표시에 ‘지하 4층’이 켜진다. 죽은 이들이 쇼핑을 즐기는 매장, 미아 방송이 끝나지 않는 층. 한 층 내려갈 때마다 고즈에의 흰 장갑 손가락이 하나씩 가벼워진다. 지하 7층의 문이 열리자, 개점을 기다리는 줄 맨 앞에 어제의 자신이 서 있었다.',
          '梢是老字號百貨最後一位電梯小姐。打烊後，無人的電梯自己動了起來，樓層顯示亮起「地下四樓」。亡者愉快購物的賣場，尋人廣播永不停止的樓層。每下一層，梢的白手套就有一根手指變輕。地下七樓的門打開，等候開店的隊伍最前面，站著昨天的自己。',
        ],
        episodes: 18,
        titles: {
          1: ['下へ参ります', 'Going Down', '내려갑니다', '電梯下樓'],
          2: [
            '地下四階、お悔やみ用品',
            'B4: Condolences',
            '지하 4층, 장례용품',
            '地下四樓：弔唁用品',
          ],
          18: ['地下七階、開店です', 'B7: Now Open', '지하 7층, 개점합니다', '地下七樓，開始營業'],
        },
        daysAgo: 27,
        views: [241, 2670],
      },
    ],
  },
]
