/*
 * Supplies the youth dramas as plain data. Each draft gives a work's names, cast, staff, motifs
 * and clips once, then a list of seasons that carry their own story, episode count and figures.
 * Texts for viewers are arrays of four in the order Japanese, English, Korean, traditional
 * Chinese, so position alone tells the language. Nothing is computed here: titles names some of
 * the episodes by number, and the motifs have the shape that episodeName() takes to make a title
 * for an episode that has none.
 */
import type { Draft } from '../draft'

/**
 * Keep four parts in the same order in each text: a swapped pair is still four strings, but shows
 * one language in another's place. Keys in titles count from 1 up to episodes; the first season of
 * exchange-diary has 40 and names 1, 2, 20 and 40, which leaves 36 without a title here. Keep six
 * different motifs per draft, the number for which episodeName() promises no repeats. The ranking
 * remarks use keys such as exchange-diary-2, a draft's id with a season number, so changing an id
 * or the order of seasons affects them too.
 */
export const youth: Draft[] = [
  {
    id: 'fourth-runner',
    name: [
      '第四走者が来ない',
      'The Fourth Runner Isn’t Coming',
      '네 번째 주자가 오지 않는다',
      '第四棒沒有來',
    ],
    hook: [
      '決勝のバトンを受け取るはずの彼は、三日前に退学届を出していた。',
      'The final is on, the baton is coming, and the last runner left school three days ago.',
      '결승전 바통을 받아야 할 그는 사흘 전에 자퇴서를 냈다.',
      '該在決賽接棒的他，三天前遞出了退學申請。',
    ],
    genres: ['youth'],
    tags: ['school', 'tears', 'underdog'],
    cast: [
      [
        'minato',
        [
          '第三走者・早瀬 岬',
          'Misaki Hayase, third leg',
          '세 번째 주자・하야세 미사키',
          '第三棒・早瀨岬',
        ],
      ],
      [
        'riku',
        [
          '第四走者・鐘ヶ江 大地',
          'Daichi Kanegae, fourth leg',
          '네 번째 주자・가네가에 다이치',
          '第四棒・鐘江大地',
        ],
      ],
      [
        'ito',
        [
          'マネージャー・芹沢 茜',
          'Akane Serizawa, manager',
          '매니저・세리자와 아카네',
          '經理・芹澤茜',
        ],
      ],
    ],
    director: 'enami',
    writer: 'hakari',
    motifs: [
      ['バトン', 'Baton', '바통', '接力棒'],
      ['第四レーン', 'Fourth Lane', '4번 레인', '第四跑道'],
      ['壊れたスパイク', 'Broken Spike', '망가진 스파이크', '壞掉的釘鞋'],
      ['部室の鍵', 'Clubroom Key', '동아리방 열쇠', '社辦鑰匙'],
      ['記録会', 'Time Trial', '기록회', '測速賽'],
      ['雨のトラック', 'Wet Track', '비 오는 트랙', '雨中的跑道'],
    ],
    clips: ['relay', 'platform', 'ferry'],
    seasons: [
      {
        story: [
          '四人しかいない陸上部が、奇跡の決勝進出。なのに最終走者の大地は姿を消した。岬たちは三日で彼を捜し、代わりの走者を捜し、自分が走る理由を捜す。たどり着いた造船所で、大地は片足を引きずっていた。「お前らに言えるかよ」。決勝当日、四走の位置に立ったのは、誰も予想しなかった一人だった。',
          'A club of four has reached the final by a miracle, and its anchor has vanished. The other three have as many days to find him, or a stand-in, or a reason to run. They track him down at the shipyard, dragging one leg. “How could I tell you?” On the day, somebody is standing in the fourth lane, and it is nobody they asked.',
          '단 네 명뿐인 육상부가 기적처럼 결승에 올랐다. 그런데 마지막 주자 다이치가 사라졌다. 미사키와 친구들은 사흘 동안 그를 찾고, 대신 뛸 사람을 찾고, 자신이 달리는 이유를 찾는다. 겨우 찾아간 조선소에서 다이치는 한쪽 다리를 끌고 있었다. “너희한테 어떻게 말해.” 결승 당일, 네 번째 자리에 선 것은 아무도 예상하지 못한 한 사람이었다.',
          '只有四個人的田徑社奇蹟般晉級決賽，最後一棒大地卻消失了。岬他們有三天時間找他、找代跑的人、找自己奔跑的理由。終於在造船廠找到大地時，他正拖著一條腿。「這叫我怎麼跟你們說？」決賽當天，站上第四棒位置的，是誰也沒想到的人。',
        ],
        episodes: 24,
        titles: {
          1: ['四引く一', 'Four Minus One', '넷 빼기 하나', '四減一'],
          12: ['造船所の足音', 'Footsteps at the Shipyard', '조선소의 발소리', '造船廠的腳步聲'],
          23: ['オン・ユア・マーク', 'On Your Marks', '온 유어 마크', '各就各位'],
          24: ['第四走者', 'The Fourth Runner', '네 번째 주자', '第四棒'],
        },
        daysAgo: 134,
        views: [44, 3120],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'three-chords',
    name: [
      '音痴な天使とスリーコード',
      'Three Chords and a Tone-Deaf Angel',
      '음치 천사와 세 개의 코드',
      '音痴天使與三和弦',
    ],
    hook: [
      '文化祭まで十四日。空から落ちてきたボーカルは、絶望的に音痴だった。',
      'Fourteen days to the school festival. A singer falls from the sky, and she cannot hold a note.',
      '축제까지 14일. 하늘에서 떨어진 보컬은 절망적인 음치였다.',
      '距離校慶十四天。從天而降的主唱，是個無可救藥的音痴。',
    ],
    genres: ['youth', 'fantasy'],
    tags: ['school', 'laugh', 'healing'],
    cast: [
      ['maria', ['天使・ソラ', 'Sora, an angel', '천사・소라', '天使・空']],
      [
        'yu',
        ['ギター・弦巻 奏', 'Kanade Tsurumaki, guitar', '기타・쓰루마키 가나데', '吉他・弦卷奏'],
      ],
      ['konatsu', ['ドラム・鼓 響', 'Hibiki Tsuzumi, drums', '드럼・쓰즈미 히비키', '鼓手・鼓響']],
    ],
    director: 'enami',
    writer: 'sengan',
    motifs: [
      ['ギター', 'Guitar', '기타', '吉他'],
      ['片方の翼', 'Single Wing', '한쪽 날개', '單邊翅膀'],
      ['屋上', 'Rooftop', '옥상', '屋頂'],
      ['歌詞ノート', 'Lyric Book', '가사 공책', '歌詞本'],
      ['音叉', 'Tuning Fork', '소리굽쇠', '音叉'],
      ['文化祭', 'Festival', '학교 축제', '校慶'],
    ],
    clips: ['chords', 'windows', 'lanterns'],
    isCaptionDefault: true,
    seasons: [
      {
        story: [
          'ボーカルに逃げられた軽音部の屋上に、片翼の天使が落ちてきた。歌で人を救う試験に落第し、地上で一曲成功させないと消えてしまうという。問題は、彼女の歌で鳥が落ちること。奏はたった三つのコードで、彼女にしか歌えない歌を書く。本番前夜、ソラは気づく。その歌詞は、奏が亡くした姉への手紙だった。',
          'The band has lost its singer. Then an angel with one wing crashes on the school roof: she failed her exam, and unless she can move one audience she will cease to be. The trouble is that birds drop when she sings. Kanade writes her a song of three chords that nobody else could sing. The night before the show she understands the words. They are a letter to his dead sister.',
          '보컬이 도망간 밴드부의 옥상에 한쪽 날개의 천사가 떨어졌다. 노래로 사람을 구하는 시험에 떨어져, 지상에서 한 곡을 성공시키지 못하면 사라진다고 한다. 문제는 그녀가 노래하면 새가 떨어진다는 것. 가나데는 단 세 개의 코드로 그녀만이 부를 수 있는 노래를 쓴다. 공연 전날 밤 소라는 깨닫는다. 그 가사는 가나데가 잃은 누나에게 보내는 편지였다.',
          '主唱跑掉的輕音社屋頂上，掉下一個單翼天使。她沒通過用歌聲救人的考試，若不能在地上成功唱完一首歌就會消失。問題是，她一唱歌鳥就會掉下來。奏只用三個和弦，寫了一首只有她能唱的歌。正式演出前夜，空發現了，那歌詞是奏寫給亡姊的信。',
        ],
        episodes: 30,
        titles: {
          1: ['落ちてきた新入部員', 'The New Member Fell In', '떨어진 신입 부원', '掉下來的新社員'],
          2: [
            '鳥が落ちる歌声',
            'A Voice That Fells Birds',
            '새가 떨어지는 노랫소리',
            '讓鳥掉下來的歌聲',
          ],
          15: ['C、G、そして君', 'C, G and You', 'C, G, 그리고 너', 'C、G，還有你'],
          30: ['アンコールは一度だけ', 'One Encore Only', '앙코르는 단 한 번', '安可只有一次'],
        },
        daysAgo: 37,
        views: [158, 3740],
      },
    ],
  },
  {
    id: 'exchange-diary',
    name: [
      '交換日記は十年後から',
      'The Exchange Diary from Ten Years On',
      '10년 뒤에서 온 교환 일기',
      '來自十年後的交換日記',
    ],
    hook: [
      '机の中のノートに返事が来た。差出人は、十年後の「私の夫」。',
      'Somebody answers in the notebook in her desk. He signs himself: your husband, ten years from now.',
      '책상 속 공책에 답장이 왔다. 보낸 사람은 10년 뒤의 ‘내 남편’.',
      '抽屜裡的筆記本有了回信。寄件人是十年後的「我的丈夫」。',
    ],
    genres: ['youth', 'romance', 'scifi'],
    tags: ['time', 'school', 'twist'],
    cast: [
      [
        'hibari',
        [
          '高校生・結城 いろは',
          'Iroha Yuki, schoolgirl',
          '고등학생・유키 이로하',
          '高中生・結城伊呂波',
        ],
      ],
      ['amane', ['十年後の夫', 'The husband from the future', '10년 뒤의 남편', '十年後的丈夫']],
      [
        'riku',
        [
          '幼なじみ・三宅 光',
          'Hikaru Miyake, childhood friend',
          '소꿉친구・미야케 히카루',
          '青梅竹馬・三宅光',
        ],
      ],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['日記', 'Diary', '일기', '日記'],
      ['十年後の切手', 'Future Stamp', '10년 뒤의 우표', '十年後的郵票'],
      ['窓際の席', 'Window Seat', '창가 자리', '靠窗的座位'],
      ['伏せ字', 'Blacked-Out Name', '가려진 이름', '塗黑的名字'],
      ['夏服', 'Summer Uniform', '하복', '夏季制服'],
      ['図書室', 'Library', '도서실', '圖書室'],
    ],
    clips: ['letter', 'platform', 'windows'],
    seasons: [
      {
        story: [
          '転校ばかりのいろはが机で見つけた古いノート。書き込むと、翌朝には十年後の夫から返事が来る。名前だけは黒く塗られたまま、彼は明日の小テストも、告白の失敗も言い当てる。相手は誰か。候補は三人。だが最後の頁に貼られた結婚写真で、いろはの隣に立っていたのは、十年前に死んだはずの少年だった。',
          'Iroha has changed schools too often to have friends. In her desk lies a notebook, and what she writes in it is answered overnight by her husband, ten years from now. He knows tomorrow’s test and her next humiliation, but his name is always blacked out. There are three candidates. Then a wedding photograph appears between the pages, and the groom is a boy who drowned as a child.',
          '전학만 다니던 이로하가 책상에서 발견한 낡은 공책. 글을 쓰면 다음 날 아침 10년 뒤의 남편에게서 답장이 온다. 이름만은 까맣게 칠한 채 그는 내일의 쪽지 시험도, 실패할 고백도 알아맞힌다. 상대는 누구인가. 후보는 세 명. 그러나 마지막 장에 붙은 결혼사진에서 이로하 곁에 서 있던 것은 10년 전에 죽었다던 소년이었다.',
          '不停轉學的伊呂波，在課桌裡找到一本舊筆記本。寫下的話，隔天早上就有十年後的丈夫回覆。名字總是被塗黑，他卻說中明天的小考和失敗的告白。對方是誰？候選人有三個。但貼在最後一頁的結婚照上，站在伊呂波身旁的，是十年前就該死去的少年。',
        ],
        episodes: 40,
        titles: {
          1: [
            '拝啓、十年前の妻へ',
            'To My Wife, Ten Years Ago',
            '삼가, 10년 전의 아내에게',
            '敬啟，給十年前的妻子',
          ],
          2: [
            '小テストの答えは教えない',
            'No Test Answers',
            '시험 답은 알려 주지 않아',
            '不告訴妳小考答案',
          ],
          20: ['候補者、三名', 'Three Candidates', '후보자, 세 명', '候選人三名'],
          40: [
            '黒塗りの下の名前',
            'The Name under the Ink',
            '까만 칠 아래의 이름',
            '塗黑底下的名字',
          ],
        },
        daysAgo: 268,
        views: [71, 8150],
      },
      {
        subtitle: ['返事のない春', 'A Spring without Answers', '답장 없는 봄', '沒有回信的春天'],
        story: [
          '十八歳の春、日記の返事が途絶えた。未来が変わったのだ。いろはは白紙の頁に毎日書き続ける。ある夜、見知らぬ筆跡が一行だけ返す。「彼はもう、あなたを知りません」。差出人は、十年後の彼の妻。奪い返すか、祝福するか。いろはは生まれて初めて、未来に嘘を書いた。',
          'In the spring she turns eighteen the answers stop. The future has changed. Iroha goes on writing to an empty page until one night a strange hand replies: “He does not know you anymore.” It is signed by his wife. Fight for him or wish them well? For the first time Iroha writes the future a lie.',
          '열여덟 살의 봄, 일기의 답장이 끊겼다. 미래가 바뀐 것이다. 이로하는 흰 종이에 매일 글을 쓴다. 어느 밤, 낯선 글씨가 한 줄만 답한다. “그는 이제 당신을 모릅니다.” 보낸 사람은 10년 뒤 그의 아내. 되찾을 것인가, 축복할 것인가. 이로하는 태어나 처음으로 미래에 거짓말을 썼다.',
          '十八歲的春天，日記不再有回信。未來改變了。伊呂波仍每天在白紙上書寫。某天夜裡，陌生的筆跡只回了一行：「他已經不認識妳了。」寄件人是他十年後的妻子。要搶回來，還是祝福？伊呂波生平第一次，對未來寫下謊言。',
        ],
        episodes: 32,
        titles: {
          1: ['白い頁', 'A White Page', '흰 종이', '空白的一頁'],
          16: ['十年後の妻より', 'From His Wife', '10년 뒤의 아내로부터', '來自十年後的妻子'],
          32: ['敬具', 'Yours', '이만 줄입니다', '敬上'],
        },
        daysAgo: 30,
        views: [176, 2480],
      },
    ],
  },
  {
    id: 'summer-ferry',
    name: ['最終便、夏行き', 'Last Ferry to Summer', '여름으로 가는 마지막 배', '開往夏天的末班船'],
    hook: [
      '島の高校、最後の卒業生は一人。送る先生も、一人。',
      'The island school has one last student, and one last teacher to see her off.',
      '섬의 고등학교, 마지막 졸업생은 한 명. 배웅하는 선생님도 한 명.',
      '島上的高中，最後的畢業生只有一人，送行的老師也只有一人。',
    ],
    genres: ['youth', 'family'],
    tags: ['tears', 'healing', 'school'],
    cast: [
      [
        'konatsu',
        [
          '卒業生・汐 みなみ',
          'Minami Ushio, the last student',
          '졸업생・우시오 미나미',
          '畢業生・汐南',
        ],
      ],
      [
        'yamato',
        ['教師・浜田 徹', 'Toru Hamada, the last teacher', '교사・하마다 도루', '教師・濱田徹'],
      ],
    ],
    director: 'sasame',
    writer: 'hakari',
    motifs: [
      ['連絡船', 'Ferry', '연락선', '渡輪'],
      ['黒板', 'Blackboard', '칠판', '黑板'],
      ['紙テープ', 'Paper Streamer', '종이테이프', '彩帶'],
      ['麦わら帽', 'Straw Hat', '밀짚모자', '草帽'],
      ['防波堤', 'Breakwater', '방파제', '防波堤'],
      ['校歌', 'School Song', '교가', '校歌'],
    ],
    clips: ['ferry', 'letter'],
    seasons: [
      {
        story: [
          '夏で閉校する島の高校。たった一人の生徒みなみは、東京行きの切符を三度も海に捨てた。先生の徹は毎朝、誰もいない教室で出席を取る。島を出たい少女と、出られなかった大人。最後の授業の日、徹は黒板に一行だけ書いて、自分の船に乗った。卒業するのは、どちらだったのか。',
          'At the end of summer the island school will close. Its only student has thrown her ticket to Tokyo into the sea three times. Her teacher takes attendance each morning in an empty room. One longs to leave and is afraid; the other never dared. On the last day he writes a single line on the blackboard and boards the boat himself.',
          '여름에 문을 닫는 섬의 고등학교. 단 한 명의 학생 미나미는 도쿄행 표를 세 번이나 바다에 버렸다. 선생님 도루는 매일 아침 아무도 없는 교실에서 출석을 부른다. 섬을 떠나고 싶은 소녀와 떠나지 못한 어른. 마지막 수업 날, 도루는 칠판에 한 줄만 쓰고 자신의 배에 올랐다. 졸업하는 것은 어느 쪽이었을까.',
          '夏天就要關閉的島上高中。唯一的學生南，三次把去東京的票丟進海裡。老師徹每天早上在空無一人的教室點名。想離島的少女，與沒能離開的大人。最後一堂課那天，徹在黑板上只寫了一行字，便搭上自己的船。畢業的，究竟是哪一個？',
        ],
        episodes: 12,
        titles: {
          1: ['出席一名', 'Present: One', '출석 한 명', '出席一名'],
          2: ['海に落ちた切符', 'A Ticket in the Sea', '바다에 떨어진 표', '掉進海裡的票'],
          11: ['最後の授業', 'The Last Lesson', '마지막 수업', '最後一堂課'],
          12: ['夏行き', 'Bound for Summer', '여름으로', '開往夏天'],
        },
        daysAgo: 168,
        views: [33, 2760],
        free: 12,
      },
    ],
  },
]
