/*
 * Supplies the suspense works as one constant array of nested literals, with no logic and no state
 * that changes. An entry joins two kinds of value: language-neutral keys (id, genres, tags, cast
 * keys, director, writer, clips) and wording given four times, as Japanese, English, Korean and
 * Traditional Chinese. Those wordings are free renderings rather than literal ones, so a plot
 * change has to be carried into each by hand. Every work here has a single season, and that season
 * holds the story, length, age and views, leaving the outer object for what would stay the same if
 * another season were added.
 */
import type { Draft } from '../draft'

/**
 * The titles maps are sparse: room-404 has 32 episodes but names just 1, 2, 16 and 32. Keys count
 * from 1, and the highest equals episodes in each season here, so raising 32 to 40 without moving
 * the last title would leave the closing one in mid-season. A cast key is not unique to one role:
 * yamato is the brother-in-law in three-am-voicemail and the investigator in lighthouse-double, so
 * the label beside it must be read per work. Apostrophes in the text are typographic because a
 * straight one would end the single-quoted string. The afterFree setting is optional, and
 * six-chairs alone sets it here.
 */
export const suspense: Draft[] = [
  {
    id: 'room-404',
    name: ['四〇四号室の証人', 'The Witness in Room 404', '404호의 목격자', '四〇四號房的證人'],
    hook: [
      '殺人を見た少女の証言は完璧だった。ただし、その部屋は存在しない。',
      'The girl’s account of the murder is perfect. The room she saw it from does not exist.',
      '살인을 본 소녀의 증언은 완벽했다. 다만 그 방은 존재하지 않는다.',
      '目睹命案的女孩證詞完美無缺。只是，那個房間並不存在。',
    ],
    genres: ['suspense'],
    tags: ['twist', 'night', 'chills'],
    cast: [
      [
        'gaku',
        ['刑事・鹿島 恭平', 'Kyohei Kashima, detective', '형사・가시마 교헤이', '刑警・鹿島恭平'],
      ],
      [
        'hibari',
        ['証人・小鳥遊 みう', 'Miu, the witness', '목격자・다카나시 미우', '證人・小鳥遊美羽'],
      ],
    ],
    director: 'nadanami',
    writer: 'ikari',
    motifs: [
      ['覗き穴', 'Peephole', '문구멍', '貓眼'],
      ['間取り図', 'Floor Plan', '평면도', '格局圖'],
      ['赤い非常灯', 'Red Lamp', '붉은 비상등', '紅色緊急燈'],
      ['管理人室', 'Janitor’s Room', '관리실', '管理員室'],
      ['隣の物音', 'Noise Next Door', '옆집 소리', '隔壁的聲響'],
      ['表札', 'Nameplate', '문패', '門牌'],
    ],
    clips: ['peephole', 'lift', 'windows'],
    seasons: [
      {
        story: [
          '団地で起きた刺殺事件。十歳のみうは、犯人の傷跡から柱時計の時刻まで言い当てた。見た場所は「四〇四号室の窓」。だが四の付く部屋は、縁起を嫌って初めから造られていない。鹿島は三十年前の設計図に、塗り潰された一室を見つける。壁を壊した刑事を待っていたのは、昨日まで誰かが暮らしていた、温かい布団だった。',
          'A man is stabbed in a housing complex. Ten-year-old Miu describes the killer’s scar and the time on the clock. She was watching, she says, from the window of Room 404. No floor there has a room ending in four. In plans thirty years old Detective Kashima finds one, inked out. He has the wall torn down. Behind it stands a bed, still warm.',
          '아파트 단지에서 일어난 살인 사건. 열 살 미우는 범인의 흉터부터 벽시계의 시각까지 알아맞혔다. 본 곳은 ‘404호 창문’. 그러나 4가 붙는 방은 불길하다 하여 처음부터 짓지 않았다. 가시마는 30년 전 설계도에서 까맣게 칠해진 방 하나를 발견한다. 벽을 부순 형사를 기다린 것은 어제까지 누군가 살던, 아직 따뜻한 이불이었다.',
          '社區裡發生刺殺案。十歲的美羽說得出兇手的傷疤，連掛鐘的時間都對。她說是從「四〇四號房的窗戶」看見的。但這裡忌諱四，從來沒有蓋過四號房。鹿島在三十年前的設計圖上，找到一個被塗黑的房間。敲開牆壁的刑警看到的，是昨天還有人睡過、仍然溫熱的被褥。',
        ],
        episodes: 32,
        titles: {
          1: [
            '四のつく部屋はありません',
            'There Is No Room Four',
            '4호 방은 없습니다',
            '沒有四號房',
          ],
          2: [
            '柱時計は九時十七分',
            'The Clock Said 9:17',
            '벽시계는 9시 17분',
            '掛鐘指著九點十七分',
          ],
          16: ['壁の向こうの布団', 'The Bed behind the Wall', '벽 너머의 이불', '牆後的被褥'],
          32: [
            '証人、あなたの名前は',
            'Witness, State Your Name',
            '증인, 당신의 이름은',
            '證人，妳的名字是',
          ],
        },
        daysAgo: 88,
        views: [132, 4900],
      },
    ],
  },
  {
    id: 'three-am-voicemail',
    name: [
      '死者の留守電は午前三時',
      'The Dead Call at Three',
      '죽은 자의 음성 메시지는 새벽 세 시',
      '亡者的留言在凌晨三點',
    ],
    hook: [
      '亡くなった妻から、毎晩届く留守電。昨夜から、質問に答えるようになった。',
      'His late wife leaves a message every night. Since yesterday she answers questions.',
      '세상을 떠난 아내에게서 매일 밤 음성 메시지가 온다. 어젯밤부터는 질문에 대답한다.',
      '過世的妻子每晚都留言。從昨晚開始，她會回答問題了。',
    ],
    genres: ['suspense', 'horror'],
    tags: ['night', 'betrayal', 'twist'],
    cast: [
      [
        'toru',
        [
          '音響技師・音無 慎',
          'Shin Otonashi, sound engineer',
          '음향 기사・오토나시 신',
          '音響工程師・音無慎',
        ],
      ],
      [
        'sayo',
        ['妻・音無 弥生', 'Yayoi Otonashi, his wife', '아내・오토나시 야요이', '妻子・音無彌生'],
      ],
      [
        'yamato',
        ['義弟・柏木 直', 'Nao Kashiwagi, her brother', '처남・가시와기 나오', '小舅子・柏木直'],
      ],
    ],
    director: 'mizushi',
    writer: 'ikari',
    motifs: [
      ['留守番電話', 'Answering Machine', '자동 응답기', '答錄機'],
      ['雑音', 'Static', '잡음', '雜音'],
      ['波形', 'Waveform', '파형', '波形'],
      ['黒電話', 'Black Telephone', '검은 전화기', '黑色電話'],
      ['録音テープ', 'Reel of Tape', '녹음테이프', '錄音帶'],
      ['無言の三秒', 'Silent Second', '3초의 침묵', '三秒的沉默'],
    ],
    clips: ['windows', 'lift', 'letter'],
    seasons: [
      {
        story: [
          '妻を海で亡くした音響技師の慎に、午前三時、妻の声の留守電が届く。合成だと見抜いた慎は、雑音の奥から発信場所を割り出していく。踏切、風鈴、そして自分の寝室の時計の音。声の主は家の中にいる。犯人を待ち伏せた夜、留守電はこう言った。「あなたが私を海に誘ったこと、まだ誰にも話していません」。',
          'Every night at three, the voice of his drowned wife is on the machine. Shin is a sound engineer and knows a fake. Out of the static he filters a railroad crossing, a wind chime, then the clock in his own bedroom. The caller is inside the house. On the night he lies in wait, the message says: “I have told nobody yet whose idea it was to go to the sea.”',
          '바다에서 아내를 잃은 음향 기사 신에게 새벽 세 시, 아내 목소리의 메시지가 온다. 합성임을 알아챈 신은 잡음 속에서 발신 장소를 좁혀 간다. 건널목, 풍경, 그리고 자기 침실의 시계 소리. 목소리의 주인은 집 안에 있다. 범인을 기다리던 밤, 메시지는 이렇게 말했다. “당신이 나를 바다로 불러낸 것, 아직 아무에게도 말하지 않았어요.”',
          '妻子在海中喪生後，音響工程師慎每到凌晨三點，就收到妻子聲音的留言。他聽出那是合成的，從雜音深處鎖定發話地點：平交道、風鈴，還有自己臥室的鐘聲。聲音的主人就在家裡。埋伏兇手的那晚，留言說：「是你約我去海邊的，這件事我還沒告訴任何人。」',
        ],
        episodes: 40,
        titles: {
          1: ['新しいメッセージ、一件', 'One New Message', '새 메시지 한 건', '一則新留言'],
          2: [
            '雑音の中の風鈴',
            'A Wind Chime in the Static',
            '잡음 속의 풍경 소리',
            '雜音裡的風鈴',
          ],
          20: [
            'この音、うちの時計だ',
            'That Is Our Clock',
            '이 소리, 우리 집 시계다',
            '這聲音是我家的鐘',
          ],
          40: [
            'メッセージを消去しますか',
            'Delete This Message?',
            '메시지를 삭제하시겠습니까',
            '要刪除留言嗎',
          ],
        },
        daysAgo: 23,
        views: [268, 3870],
      },
    ],
  },
  {
    id: 'six-chairs',
    name: [
      '椅子は六つ、票は七枚',
      'Six Chairs, Seven Votes',
      '의자는 여섯, 표는 일곱',
      '六張椅子，七張票',
    ],
    hook: [
      '評議室の椅子は六つ。なのに、票は毎回七つ入っている。',
      'There are six chairs in the jury room. Every ballot counts seven votes.',
      '평의실의 의자는 여섯 개. 그런데 표는 매번 일곱 장이 들어 있다.',
      '評議室有六張椅子，票卻每次都有七張。',
    ],
    genres: ['suspense', 'family'],
    tags: ['twist', 'secret'],
    cast: [
      [
        'tamaki',
        [
          '裁判員・保育士 真壁 薫',
          'Kaoru Makabe, preschool teacher',
          '배심원・보육 교사 마카베 가오루',
          '國民法官・幼教老師 真壁薰',
        ],
      ],
      [
        'soichiro',
        ['裁判長・御堂 正嗣', 'Judge Masatsugu Mido', '재판장・미도 마사쓰구', '審判長・御堂正嗣'],
      ],
      ['yu', ['被告人・瀬尾 開', 'Kai Seo, the accused', '피고인・세오 가이', '被告・瀨尾開']],
    ],
    director: 'nadanami',
    writer: 'fukawatase',
    motifs: [
      ['投票箱', 'Ballot Box', '투표함', '投票箱'],
      ['評議室', 'Jury Room', '평의실', '評議室'],
      ['凶器の写真', 'Photograph', '흉기 사진', '兇器照片'],
      ['空席', 'Empty Chair', '빈자리', '空位'],
      ['傍聴券', 'Gallery Ticket', '방청권', '旁聽證'],
      ['法服', 'Robe', '법복', '法袍'],
    ],
    clips: ['office', 'letter', 'lift'],
    seasons: [
      {
        story: [
          '放火殺人の罪に問われた青年を裁く六人の市民。無記名の評決を開くたび、票は七枚ある。七枚目にはいつも同じ筆跡で「無罪」。悪戯か、脅迫か。薫は六人の中に、被告の母を名乗れない女がいると気づく。だが筆跡鑑定が指したのは、六人の誰でもなかった。扉の外で毎朝お茶を配る、あの人だ。',
          'Six citizens must judge a young man for arson and murder. Each secret ballot yields seven slips, and the seventh always reads “not guilty” in the same hand. A prank? A threat? Kaoru is sure that one of the six is the mother he never knew. Then the handwriting is tested, and it belongs to none of them. It belongs to whoever brings the tea.',
          '방화 살인 혐의를 받는 청년을 심판하는 여섯 시민. 무기명 평결을 열 때마다 표는 일곱 장이다. 일곱 번째에는 늘 같은 글씨로 ‘무죄’. 장난인가, 협박인가. 가오루는 여섯 명 가운데 피고의 어머니라고 밝히지 못하는 여자가 있음을 알아챈다. 그러나 필적 감정이 가리킨 것은 여섯 명 중 누구도 아니었다. 문밖에서 매일 아침 차를 나눠 주는 그 사람이다.',
          '六位公民審判被控縱火殺人的青年。每次打開不記名表決，票都有七張，第七張總是同樣的筆跡寫著「無罪」。是惡作劇，還是威脅？薰察覺六人之中，有個無法承認自己是被告母親的女人。但筆跡鑑定指向的，不是六人中的任何一個，而是每天早上在門外送茶的那個人。',
        ],
        episodes: 36,
        titles: {
          1: ['七枚目の「無罪」', 'The Seventh “Not Guilty”', '일곱 번째 ‘무죄’', '第七張「無罪」'],
          2: [
            'お茶、熱いので気をつけて',
            'Careful, the Tea Is Hot',
            '차가 뜨거우니 조심하세요',
            '茶很燙，請小心',
          ],
          35: ['全員一致', 'Unanimous', '만장일치', '全體一致'],
          36: ['主文', 'The Verdict', '주문', '主文'],
        },
        daysAgo: 240,
        views: [39, 3620],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'lighthouse-double',
    name: [
      '灯台守は二度消える',
      'The Keeper Who Vanished Twice',
      '등대지기는 두 번 사라진다',
      '守燈塔的人消失兩次',
    ],
    hook: [
      '消えた灯台守を捜しに来た男は、島の全員に「お帰り」と言われた。',
      'He came to the island to find a missing man. Everybody there says: welcome back.',
      '사라진 등대지기를 찾으러 온 남자에게 섬사람 모두가 “어서 와”라고 말했다.',
      '來島上尋找失蹤守塔人的男子，被全島的人說「歡迎回來」。',
    ],
    genres: ['suspense', 'fantasy'],
    tags: ['memory', 'chills', 'twist'],
    cast: [
      [
        'yamato',
        [
          '保険調査員・沖 誠一',
          'Seiichi Oki, insurance investigator',
          '보험 조사원・오키 세이이치',
          '保險調查員・沖誠一',
        ],
      ],
      [
        'kotono',
        [
          '島の医師・潮見 凛',
          'Rin Shiomi, island doctor',
          '섬의 의사・시오미 린',
          '島上的醫生・潮見凜',
        ],
      ],
    ],
    director: 'yoroizuka',
    writer: 'ikari',
    motifs: [
      ['灯台', 'Lighthouse', '등대', '燈塔'],
      ['航海日誌', 'Logbook', '항해 일지', '航海日誌'],
      ['霧笛', 'Foghorn', '무적', '霧笛'],
      ['左利きの手袋', 'Left Glove', '왼손 장갑', '左手手套'],
      ['渡し船', 'Ferry', '나룻배', '渡船'],
      ['潮見表', 'Tide Table', '물때표', '潮汐表'],
    ],
    clips: ['ferry', 'lanterns'],
    seasons: [
      {
        story: [
          '嵐の夜に消えた灯台守の死亡保険を調べるため、誠一は孤島へ渡る。島民は誰もが彼を灯台守と呼び、日誌の筆跡は自分のもの、制服は寸分違わず体に合う。からかわれているのか、狂わされているのか。次の渡し船が着いた朝、桟橋に降りてきた調査員は、誠一と同じ顔で同じ名刺を差し出した。',
          'Seiichi crosses to a remote island to look into the insurance of a keeper lost in a storm. They all call him by the dead man’s name. The handwriting in the log is his own; the uniform fits to the inch. Is it a joke, or is he going mad? The next ferry lands another investigator, with the same card and the same face.',
          '폭풍우 치던 밤 사라진 등대지기의 사망 보험을 조사하러 세이이치는 외딴섬으로 건너간다. 섬사람들은 모두 그를 등대지기라 부르고, 일지의 글씨는 자신의 것이며, 제복은 몸에 꼭 맞는다. 놀림을 당하는 것인가, 미쳐 가는 것인가. 다음 배가 닿은 아침, 부두에 내린 조사원은 세이이치와 같은 얼굴로 같은 명함을 내밀었다.',
          '為了調查暴風雨夜失蹤的守塔人的死亡保險，誠一渡海來到孤島。島民全都叫他守塔人，日誌的筆跡是他自己的，制服也分毫不差。他是被捉弄，還是快瘋了？下一班渡船抵達的早晨，走下碼頭的調查員，長著和誠一同樣的臉，遞出同樣的名片。',
        ],
        episodes: 28,
        titles: {
          1: ['お帰り、灯台守', 'Welcome Back, Keeper', '어서 와, 등대지기', '歡迎回來，守塔人'],
          2: [
            '私の字で書かれた日誌',
            'A Log in My Own Hand',
            '내 글씨로 쓰인 일지',
            '我的筆跡寫的日誌',
          ],
          27: ['二人目の調査員', 'The Second Investigator', '두 번째 조사원', '第二個調查員'],
          28: ['灯を継ぐ', 'Keeping the Light', '등불을 잇다', '接續燈火'],
        },
        daysAgo: 71,
        views: [95, 2980],
      },
    ],
  },
]
