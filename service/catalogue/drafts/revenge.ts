import type { Draft } from '../draft'

export const revenge: Draft[] = [
  {
    id: 'seven-keys',
    name: ['花嫁と七つの鍵', 'The Bride with Seven Keys'],
    hook: [
      '六人の妻が消えた屋敷へ、七人目は自分の足で嫁いだ。姉を連れ戻すために。',
      'Six wives vanished in that house. The seventh walked in by herself, to bring her sister home.',
    ],
    genres: ['revenge', 'suspense', 'horror'],
    tags: ['rich', 'twist', 'chills'],
    cast: [
      ['chikage', ['花嫁・鏑木 冴', 'Sae Kaburagi, the bride']],
      ['keigo', ['当主・綾瀬院 紫苑', 'Shion, master of the house']],
      ['tamao', ['女中頭・お滝', 'Otaki, the housekeeper']],
    ],
    director: 'yoroizuka',
    writer: 'kahyo',
    motifs: [
      ['白無垢', 'White Kimono'],
      ['七つ目の部屋', 'Seventh Room'],
      ['鍵束', 'Ring of Keys'],
      ['古井戸', 'Old Well'],
      ['姉の櫛', 'Sister’s Comb'],
      ['肖像画', 'Portrait'],
    ],
    clips: ['keys', 'lift', 'lanterns', 'ring', 'letter'],
    seasons: [
      {
        story: [
          '山奥の名家に嫁いだ女は、一年以内に必ず姿を消す。六人目の妻だった姉を捜すため、冴は名前を変えて七番目の花嫁になった。優しすぎる夫、鍵のかかった七つの部屋、夜ごと井戸から聞こえる子守唄。六つの部屋を開けた冴が見たのは、六通の遺書ではなく六枚の航空券だった。妻たちを逃がしていたのは誰か。そして、何から。',
          'Women who marry into the house in the mountains vanish within a year. Sae’s sister was the sixth. Under a false name, Sae becomes the seventh. A husband who is too kind, seven locked rooms, a lullaby from the well at night. Behind the six doors she finds not six farewell letters but six plane tickets. Somebody has been helping the wives escape. Who, and from whom?',
        ],
        episodes: 60,
        titles: {
          1: ['六人分の位牌', 'Six Memorial Tablets'],
          2: ['旦那様は、優しすぎる', 'My Husband Is Too Kind'],
          3: ['子守唄は井戸の底から', 'A Lullaby from the Well'],
          20: ['第三の部屋、航空券', 'The Third Room: A Plane Ticket'],
          40: ['姉さん、生きてたの', 'Sister, You Are Alive'],
          59: ['七つ目の部屋には', 'In the Seventh Room'],
          60: ['花嫁は火を放つ', 'The Bride Lights the Match'],
        },
        daysAgo: 392,
        views: [88, 18700],
      },
      {
        subtitle: ['八番目の招待状', 'The Eighth Invitation'],
        story: [
          '屋敷は焼け、七人の妻は自由になった。はずだった。一年後、冴のもとに届いた結婚式の招待状。新郎は死んだはずの紫苑、新婦の欄には七人の誰でもない名前がある。式場に集まった七人の元妻たちは、手分けして花嫁を逃がそうとするが、八番目の花嫁だけは逃げたがらない。彼女には、七人に復讐する理由があった。',
          'The house burned and seven wives went free, or so they thought. A year later a wedding invitation arrives. The groom is the man they buried; the bride’s name belongs to none of them. Seven former wives gather to smuggle the eighth one out. She will not run. She has come to take her revenge, and it is on them.',
        ],
        episodes: 48,
        titles: {
          1: ['死者より、愛をこめて', 'With Love from the Deceased'],
          2: ['元妻会、発足', 'The Ex-Wives’ Club'],
          24: ['八番目は笑っている', 'The Eighth Is Smiling'],
          48: ['誰も嫁がない朝', 'The Morning Nobody Married'],
        },
        daysAgo: 16,
        views: [401, 5120],
        free: 6,
        making: {
          episodes: 2,
          titles: {
            1: ['元妻七人、控室の座談会', 'Seven Ex-Wives in the Green Room'],
            2: ['屋敷を燃やす日', 'The Day We Burned the House'],
          },
        },
      },
    ],
  },
  {
    id: 'false-heiress',
    name: ['偽物令嬢の返済計画', 'The False Heiress Pays It Back'],
    hook: [
      '「二十年分の養育費を返せ」。追い出された令嬢は、利息をつけて返すことにした。',
      '“Return what we spent on you.” The heiress who never was decides to pay with interest.',
    ],
    genres: ['revenge', 'workplace'],
    tags: ['rich', 'underdog', 'betrayal'],
    cast: [
      ['maria', ['鳳 麗華/真中 れい', 'Reika Otori, born Rei Manaka']],
      ['ito', ['本物の令嬢・鳳 さくら', 'Sakura, the true daughter']],
      ['riku', ['借金取り・番場 鉄', 'Tetsu Banba, debt collector']],
    ],
    director: 'mizushi',
    writer: 'sengan',
    motifs: [
      ['請求書', 'Invoice'],
      ['真珠の首飾り', 'Pearl Necklace'],
      ['質札', 'Pawn Ticket'],
      ['家系図', 'Family Tree'],
      ['金庫', 'Safe'],
      ['安いヒール', 'Cheap Heel'],
    ],
    clips: ['office', 'ring', 'windows'],
    seasons: [
      {
        story: [
          '取り違えが発覚した日、麗華は家族も婚約者も名前も失い、四億二千万円の請求書だけを渡された。転がり込んだのは借金取りのアパート。財閥で叩き込まれた目利きと帳簿の知識で、れいは下町の町工場を次々に立て直し、利息つきの返済を始める。だが最後の一億円を返しに行った夜、本物の令嬢が囁いた。「取り違えなんて、なかったのよ」。',
          'The day they learn she was switched at birth, Reika loses her parents, her fiancé and her name, and is handed a bill for 420 million yen. She moves in with a debt collector, and with an heiress’s eye for fakes and ledgers begins to rescue one backstreet factory after another. On the night she brings the last installment, the true daughter whispers: “There never was a switch.”',
        ],
        episodes: 56,
        titles: {
          1: ['請求金額、四億二千万円', 'Amount Due: 420,000,000'],
          2: ['令嬢、もやしを買う', 'The Heiress Buys Bean Sprouts'],
          3: ['借金取りの台所', 'The Debt Collector’s Kitchen'],
          28: ['元婚約者、値引きをねだる', 'The Ex Asks for a Discount'],
          55: ['最後の一億円', 'The Last Hundred Million'],
          56: ['領収書をください', 'I’ll Take a Receipt'],
        },
        daysAgo: 47,
        views: [318, 9870],
        free: 7,
      },
    ],
  },
  {
    id: 'divorce-day',
    name: ['離婚記念日、夫を買収します', 'On Our Divorce Day I Bought His Company'],
    hook: [
      '離婚届と一緒に差し出したのは、彼の会社の株券五十一パーセント。',
      'With the divorce papers she hands him proof that she owns 51 percent of his company.',
    ],
    genres: ['revenge', 'workplace', 'romance'],
    tags: ['betrayal', 'secret', 'underdog'],
    cast: [
      ['yukino', ['専業主婦・藤城 環', 'Tamaki Fujishiro, housewife']],
      ['shun', ['夫・藤城 拓真', 'Takuma Fujishiro, her husband']],
      ['amane', ['投資家・灰瀬川 ノア', 'Noah Haisegawa, investor']],
    ],
    director: 'nadanami',
    writer: 'sengan',
    motifs: [
      ['離婚届', 'Divorce Form'],
      ['株主名簿', 'Share Register'],
      ['エプロン', 'Apron'],
      ['記念日のケーキ', 'Anniversary Cake'],
      ['役員会議室', 'Boardroom'],
      ['二台目の携帯', 'Second Phone'],
    ],
    clips: ['shares', 'office', 'ring', 'letter'],
    seasons: [
      {
        story: [
          '「君には何もない」。結婚十年目の夜、夫は愛人の隣でそう言った。だが環には、家計簿と偽ってつけ続けた株の帳簿がある。離婚届に判を押した翌朝、彼女は夫の会社の筆頭株主として出社した。復讐は完璧に進む。ただ一つ、十年前に彼女へ最初の株を贈った匿名の投資家が、夫の愛人の名刺を持っていたことを除いて。',
          '“You have nothing,” says her husband on their tenth anniversary, his mistress beside him. But Tamaki’s household accounts were never household accounts. The morning after she signs, she walks into his office as the largest shareholder. It all goes to plan, but for one thing: the stranger who sent her those first shares ten years ago carries the mistress’s business card.',
        ],
        episodes: 50,
        titles: {
          1: ['ケーキは二人分、席は三人分', 'Cake for Two, Seats for Three'],
          2: ['筆頭株主の初出勤', 'The Largest Shareholder’s First Day'],
          25: ['愛人の履歴書', 'The Mistress Sends Her Résumé'],
          50: ['議案、可決', 'Motion Carried'],
        },
        daysAgo: 5,
        views: [456, 2240],
        free: 8,
      },
    ],
  },
  {
    id: 'ashes-intern',
    name: ['灰から来たインターン', 'The Intern from the Ashes'],
    hook: [
      '十年前の火事で死んだ少年が、履歴書を持って工場へ戻ってきた。',
      'The boy who died in the factory fire is back, with a résumé.',
    ],
    genres: ['revenge', 'suspense', 'workplace'],
    tags: ['secret', 'betrayal', 'twist'],
    cast: [
      ['riku', ['インターン・灰谷 翔', 'Sho Haitani, intern']],
      ['soichiro', ['社長・権藤 勲', 'Isao Gondo, the president']],
      ['nagi', ['経理・日向 つぐみ', 'Tsugumi Hyuga, accounts']],
    ],
    director: 'mizushi',
    writer: 'fukawatase',
    motifs: [
      ['焦げた社員証', 'Burned Pass'],
      ['第三倉庫', 'Old Warehouse'],
      ['保険証書', 'Insurance Policy'],
      ['非常口', 'Fire Exit'],
      ['溶けた腕時計', 'Melted Watch'],
      ['日報', 'Daily Report'],
    ],
    clips: ['letter', 'office', 'lift'],
    seasons: [
      {
        story: [
          '十二人が亡くなった花火工場の火災。死者名簿の最後にある少年の名を捨て、翔は再建された会社にインターンとして入り込む。狙いは保険金で成り上がった社長。帳簿を盗み、証拠を揃え、あと一歩まで追い詰めたとき、社長は翔に焦げた社員証を差し出した。「君の父さんが火をつけた。私は十年、それを隠してきた」。',
          'Twelve died when the fireworks factory burned. The last name on the list was a boy’s. Ten years on he returns as an intern, to ruin the president who grew rich on the insurance. He steals the ledgers and gathers the proof. Then the old man lays a scorched pass on the desk. “Your father lit it. I have been hiding that for ten years.”',
        ],
        episodes: 45,
        titles: {
          1: ['志望動機は、書けません', 'Reason for Applying: Withheld'],
          2: ['死者名簿の十二番', 'Number Twelve on the List'],
          30: ['火元は、父さん', 'Father Was the Spark'],
          45: ['最後の一発', 'The Last Firework'],
        },
        daysAgo: 156,
        views: [73, 4410],
        afterFree: 'ad',
      },
    ],
  },
]
