/*
 * Holds five period dramas as literal data, with texts given as pairs, Japanese first and English
 * second. An entry describes the drama as a whole, and its seasons array carries the story,
 * episode count, titles and figures of each run. A season can in turn hold a making block, which
 * has an episode count and titles of its own. Nothing is computed here, so numbers that depend on
 * each other, such as episodes and the highest titles key, have to be kept in step by hand.
 */
import type { Draft } from '../draft'

/**
 * Seasons run from oldest to newest: poison-taster has daysAgo 175 and then 19, and just the later
 * one has a subtitle. Numbering restarts at 1 in every season and again inside making, so key 1
 * occurs three times in that drama without a clash. The free count belongs to a season and may
 * reach its full length, as in snow-checkpoint, where free and episodes are both 16. Cast pairs
 * put the performer's key before the role; miori plays Orin, and a making title uses the
 * performer's own name. Plot numbers must agree as well: seven tasters died, so episode 1 is
 * titled for the eighth.
 */
export const period: Draft[] = [
  {
    id: 'poison-taster',
    name: ['毒見役、恋に落ちず', 'The Taster Does Not Fall in Love'],
    hook: [
      'どんな毒でも死なない娘は、若殿の膳に混じる「恋薬」だけを見抜けない。',
      'No poison can kill her. The one thing she fails to taste is the love potion in his lordship’s soup.',
    ],
    genres: ['period', 'romance', 'suspense'],
    tags: ['food', 'secret', 'betrayal'],
    cast: [
      ['miori', ['毒見役・お凜', 'Orin, the taster']],
      ['sakuya', ['若殿・松影 清継', 'Lord Kiyotsugu Matsukage']],
      ['sayo', ['側室・お蓮の方', 'Lady Oren']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['銀の箸', 'Silver Chopstick'],
      ['椀物', 'Soup Bowl'],
      ['附子の花', 'Monkshood'],
      ['御膳所', 'Lord’s Kitchen'],
      ['紅い杯', 'Red Cup'],
      ['薬棚', 'Medicine Chest'],
    ],
    clips: ['tasting', 'lanterns', 'snow', 'letter'],
    seasons: [
      {
        story: [
          '毒の里に生まれたお凜は、嫁入りの代わりに毒見役として城へ上がる。三年で七人の毒見が死んだ若殿の膳。附子、鴆、水銀。次々に見破る彼女に、若殿は初めて「美味いか」と尋ねた。だが最後の毒を盛っていたのは若殿自身。城の者に命を狙われていると思わせたい理由が、彼にはあった。',
          'Born in a village of poisoners, Orin goes to the castle not as a bride but as a taster. Seven have died in three years at his lordship’s table. Monkshood, mercury, she names them all, and for the first time he asks somebody whether the food is good. Then she traces the last poison to its source. He has been putting it in himself.',
        ],
        episodes: 55,
        titles: {
          1: ['八人目の毒見役', 'The Eighth Taster'],
          2: ['これは毒です。おいしいです', 'It Is Poison. Delicious, Too.'],
          3: ['若殿、はじめて噛む', 'His Lordship Learns to Chew'],
          27: ['恋薬のお味は', 'How a Love Potion Tastes'],
          55: ['毒を盛ったのは', 'Who Poisoned the Soup'],
        },
        daysAgo: 175,
        views: [167, 15800],
        free: 7,
        making: {
          episodes: 3,
          titles: {
            1: ['お膳、八十食つくりました', 'Eighty Trays of Dinner'],
            2: ['雨森澪里、苦い顔の練習', 'Miori Amamori Practices Bitter'],
            3: ['殺陣は足袋で', 'Sword Fights in Socks'],
          },
        },
      },
      {
        subtitle: ['京の膳', 'Dinner in Kyoto'],
        story: [
          '帝の御膳に毒あり。都へ呼ばれたお凜を待っていたのは、自分と同じ痣を持つもう一人の毒見役だった。腕を競う二人の前に並ぶ十二の椀。毒は一つ、解毒もひとつ。若殿の命と引き換えにお凜が選んだ椀には、幼い日に生き別れた妹の、あの味がした。',
          'There is poison at the Emperor’s table. Summoned to Kyoto, Orin finds a rival taster with the same birthmark as her own. Twelve bowls are set before them: one kills, one cures. With his lordship’s life at stake Orin lifts a bowl and knows the taste. It is the soup her lost sister used to make.',
        ],
        episodes: 48,
        titles: {
          1: ['都は薄味', 'The Capital Likes It Mild'],
          24: ['十二の椀', 'Twelve Bowls'],
          48: ['おかわり', 'Second Helping'],
        },
        daysAgo: 19,
        views: [352, 4380],
        free: 7,
      },
    ],
  },
  {
    id: 'edo-portraits',
    name: ['大江戸似顔絵帖', 'The Face-Drawer of Edo'],
    hook: [
      '下手人の顔を、声だけで描く絵師。最後の一枚は、自分に似ていた。',
      'He draws murderers from the sound of their voice. The last portrait looks like him.',
    ],
    genres: ['period', 'suspense'],
    tags: ['twist', 'secret'],
    cast: [
      ['toru', ['絵師・墨之介', 'Suminosuke, the artist']],
      ['hibari', ['瓦版屋・お駒', 'Okoma, news seller']],
      ['yamato', ['同心・堀部', 'Constable Horibe']],
    ],
    director: 'nadanami',
    writer: 'fukawatase',
    motifs: [
      ['似顔絵', 'Portrait'],
      ['瓦版', 'Broadsheet'],
      ['墨壺', 'Inkpot'],
      ['橋のたもと', 'Foot of the Bridge'],
      ['手配書', 'Wanted Notice'],
      ['隈取り', 'Painted Face'],
    ],
    clips: ['lanterns', 'letter'],
    isCaptionDefault: true,
    seasons: [
      {
        story: [
          '目の見えない絵師・墨之介は、声を聞けばその顔を描ける。瓦版屋のお駒と組んで下手人を次々に挙げるうち、十年前に彼の光を奪った男の声が、両国橋の雑踏から聞こえた。震える筆が描き上げた顔に、お駒は息を止める。それは毎朝、墨之介の粥を炊いている老人だった。',
          'Suminosuke is blind, but let him hear a voice and he will draw you the face. With Okoma, who sells the news on Ryogoku Bridge, he brings in one killer after another. Then in the crowd he hears the man who took his eyes. The brush trembles, the face appears, and Okoma stops breathing. It is the old man who cooks his breakfast.',
        ],
        episodes: 30,
        titles: {
          1: ['声を、お貸しください', 'Lend Me Your Voice'],
          2: ['鼻は低いが嘘は高い', 'Short Nose, Tall Stories'],
          15: ['両国橋の声', 'The Voice on the Bridge'],
          30: ['白い似顔絵', 'The Blank Portrait'],
        },
        daysAgo: 260,
        views: [36, 3390],
        afterFree: 'ad',
      },
    ],
  },
  {
    id: 'ronin-nursemaid',
    name: ['浪人、乳母になる', 'The Ronin Nursemaid'],
    hook: [
      '斬り捨て御免の人斬りが拾ったのは、夜泣きの止まらない若君だった。',
      'The deadliest sword in the land has been left holding the baby.',
    ],
    genres: ['period', 'family'],
    tags: ['laugh', 'healing', 'secret'],
    cast: [
      ['gaku', ['浪人・荒巻 十兵衛', 'Jube Aramaki, ronin']],
      ['konatsu', ['団子屋・おはる', 'Oharu, who sells dumplings']],
      ['keigo', ['追手・鬼頭', 'Kito, the pursuer']],
    ],
    director: 'yoroizuka',
    writer: 'sengan',
    motifs: [
      ['でんでん太鼓', 'Toy Drum'],
      ['妖刀', 'Cursed Sword'],
      ['おむつ', 'Diaper'],
      ['峠の茶屋', 'Teahouse'],
      ['重湯', 'Rice Gruel'],
      ['子守唄', 'Lullaby'],
    ],
    clips: ['snow', 'lanterns'],
    seasons: [
      {
        story: [
          '百人斬りの十兵衛が最後に請け負ったのは、赤子の暗殺。だが抱き上げた若君は、彼の髭を握って笑った。妖刀を物干し竿に変え、追手を子守唄で眠らせる逃避行が始まる。団子屋のおはるに襁褓の替え方を習いながら江戸へ向かう二人。峠で待つ最後の刺客は、若君の母だった。',
          'After a hundred duels Jube takes one last job: to kill an infant. The infant grabs his beard and laughs. So begins a flight in which the cursed sword is a clothesline and assassins are sung to sleep. A dumpling seller teaches him about diapers. At the last pass waits the last killer, and she is the child’s mother.',
        ],
        episodes: 40,
        titles: {
          1: ['人斬り、泣かれる', 'The Killer Makes It Cry'],
          2: ['妖刀は物干しに最適', 'A Cursed Sword Dries Laundry Well'],
          20: ['はじめての「じゅ」', 'The First Word: “Ju”'],
          40: ['母上、お覚悟', 'Mother, Prepare Yourself'],
        },
        daysAgo: 57,
        views: [203, 6230],
      },
    ],
  },
  {
    id: 'snow-checkpoint',
    name: ['雪の関所、明け六つ', 'The Snow Gate at Dawn'],
    hook: [
      '男装の娘が関所を越える。役人は全部知っていて、通行手形を三度読み直した。',
      'A girl dressed as a man must pass the gate. The officer knows, and reads her permit a third time.',
    ],
    genres: ['period', 'romance'],
    tags: ['secret', 'tears'],
    cast: [
      ['nagi', ['旅人・小太郎/お雪', 'Oyuki, travelling as Kotaro']],
      ['shun', ['関守・真田 兵馬', 'Hyoma, officer of the gate']],
    ],
    director: 'sasame',
    writer: 'fukawatase',
    motifs: [
      ['通行手形', 'Permit'],
      ['雪笠', 'Snow Hat'],
      ['半鐘', 'Fire Bell'],
      ['囲炉裏', 'Hearth'],
      ['足跡', 'Footprint'],
      ['峠道', 'Mountain Road'],
    ],
    clips: ['snow'],
    seasons: [
      {
        story: [
          '父の仇討ちのため男になりすましたお雪は、吹雪で関所に一晩足止めされる。火を分けてくれた関守・兵馬は、手形が偽物だと初めから知っていた。門が開くのは明け六つ。それまでの一夜、互いの嘘を剥がしていくうち、お雪は気づく。捜していた仇の名は、兵馬の父のものだった。',
          'Disguised as a man to avenge her father, Oyuki is snowed in at a checkpoint. The officer who shares his fire has known from the start that her permit is forged. The gate opens at dawn. In the hours that are left they take off one lie after another, until only a name remains: the man she has come to kill is his father.',
        ],
        episodes: 16,
        titles: {
          1: ['手形、拝見', 'Your Permit'],
          8: ['火を挟んで', 'Across the Fire'],
          16: ['明け六つの鐘', 'The Dawn Bell'],
        },
        daysAgo: 96,
        views: [47, 2150],
        free: 16,
      },
    ],
  },
  {
    id: 'fox-magistrate',
    name: ['狐の嫁入り奉行', 'The Magistrate of Fox Weddings'],
    hook: [
      '人と狐の縁談を裁く若き奉行。本日の花婿は、自分だった。',
      'He rules on marriages between humans and foxes. Today’s groom, the file says, is himself.',
    ],
    genres: ['period', 'fantasy', 'romance'],
    tags: ['laugh', 'contract', 'secret'],
    cast: [
      ['yu', ['奉行・稲荷坂 主水', 'Mondo Inarizaka, magistrate']],
      ['kotono', ['狐の姫・玉緒', 'Tamao, the fox princess']],
      ['soichiro', ['狐の長老', 'The elder of the foxes']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['狐火', 'Foxfire'],
      ['婚礼行列', 'Wedding Procession'],
      ['白州', 'White Gravel'],
      ['油揚げ', 'Fried Tofu'],
      ['狐の面', 'Fox Mask'],
      ['天気雨', 'Sun Shower'],
    ],
    clips: ['foxes', 'lanterns', 'ring', 'snow'],
    seasons: [
      {
        story: [
          '天気雨の日にだけ開く奉行所で、主水は人と狐の縁談を裁く。嘘をつけば尻尾が出る狐たちに比べ、人間の嘘は始末が悪い。ある日届いた訴状の被告は主水自身。「十五年前、祭りの夜に結婚の約束をした」。狐の姫が証拠として差し出したのは、幼い主水が泣きながら渡した、半分の油揚げだった。',
          'On days when it rains in sunshine a court opens where Mondo judges matches between people and foxes. Foxes are easy; their tails show when they lie. Then a suit arrives in which he is the accused: fifteen years ago, at a festival, he promised to marry. In evidence the fox princess submits half a piece of fried tofu, given to her by a crying boy.',
        ],
        episodes: 38,
        titles: {
          1: ['天気雨につき、開廷', 'Sun Shower: Court in Session'],
          2: ['尻尾は口ほどに物を言う', 'The Tail Tells All'],
          19: ['証拠品、油揚げ半分', 'Exhibit A: Half a Piece of Tofu'],
          38: ['判決、末永く', 'Sentence: Ever After'],
        },
        daysAgo: 1,
        views: [384, 520],
        toCome: 10,
        free: 7,
      },
    ],
  },
]
