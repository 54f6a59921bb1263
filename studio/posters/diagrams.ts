/*
 * Makes a chart of the relationships in a work: round portraits joined by labelled arrows, in the
 * language that `say` picks. For a work of the catalogue, `diagram` looks up the labels by id,
 * chooses a seating by their number, and has `tie` draw the arrows and `face` the people. The
 * result is a list of layers from back to front, so portraits and names cover the arrows where
 * they meet. A work needs an entry in `ties`; without one, building the whole record throws.
 */
import type { Work } from '../../service/catalogue/types'
import { works } from '../../service/catalogue/works'
import type { Say } from './design'
import { FIGURES, box, fill, grain, words } from './parts'
import type { Picture } from './pictures'

/** Between the first and the second of the cast, the first and the third, the second and the third. */
const ties: Record<string, [ja: string, en: string][]> = {
  'rainy-husband': [
    ['雨の日だけ夫婦', 'Married when it rains'],
    ['信頼', 'Trust'],
    ['治療', 'Treats him'],
  ],
  'march-wife': [
    ['一年契約の夫婦', 'Married for one year'],
    ['復讐', 'Revenge'],
    ['親子', 'Father and son'],
  ],
  'last-train': [['終電で隣どうし', 'Side by side on the last train']],
  'tailor-groom': [
    ['客と仕立て屋', 'Tailor and customer'],
    ['祖母と孫', 'Her grandson'],
    ['見抜いている', 'Sees through him'],
  ],
  'funeral-florist': [['毎日、花を一輪', 'One flower every day']],
  'seven-keys': [
    ['疑いながら夫婦', 'Married, with doubts'],
    ['監視', 'Watches her'],
    ['忠誠?', 'Loyal?'],
  ],
  'false-heiress': [
    ['取り違え?', 'Switched at birth?'],
    ['借金と同居', 'A debt and an apartment'],
    ['興味なし', 'Not interested'],
  ],
  'divorce-day': [
    ['離婚成立', 'Divorced'],
    ['謎の支援者', 'Mystery backer'],
    ['買収', 'Takeover'],
  ],
  'ashes-intern': [
    ['復讐', 'Revenge'],
    ['惹かれる', 'Drawn to her'],
    ['上司と部下', 'Boss and staff'],
  ],
  'room-404': [['刑事と証人', 'Detective and witness']],
  'three-am-voicemail': [
    ['死別', 'Parted by death'],
    ['疑惑', 'Suspicion'],
    ['姉弟', 'Sister and brother'],
  ],
  'six-chairs': [
    ['評議', 'In deliberation'],
    ['保護者のよう', 'Mothers him'],
    ['裁く', 'Judges him'],
  ],
  'lighthouse-double': [['患者と医師?', 'Patient and doctor?']],
  'dragon-accountant': [
    ['雇用契約(命がけ)', 'Employed on pain of death'],
    ['請求書を渡す', 'Sends him the bill'],
    ['討伐', 'Out to slay him'],
  ],
  'hot-spring-saint': [
    ['湯宿の共同経営', 'Run the inn together'],
    ['後任', 'Her successor'],
    ['求婚される', 'Wants to marry him'],
  ],
  'moon-inn': [
    ['主人と仲居', 'Master and maid'],
    ['親代わり', 'Like a mother'],
    ['親子', 'Mother and son'],
  ],
  'five-minute-witch': [['片想い、六分前から', 'In love, for six minutes now']],
  'poison-taster': [
    ['毒見役と若殿', 'Taster and young lord'],
    ['敵視', 'Rivals'],
    ['側室', 'His concubine'],
  ],
  'edo-portraits': [
    ['瓦版の相棒', 'Partners in print'],
    ['捜査協力', 'Helps with the case'],
    ['喧嘩ばかり', 'Always at odds'],
  ],
  'ronin-nursemaid': [
    ['おむつの師匠', 'Teaches him diapers'],
    ['追われる', 'Hunts him'],
    ['団子の常連', 'Loves her dumplings'],
  ],
  'snow-checkpoint': [['仇の息子', 'Her enemy’s son']],
  'fox-magistrate': [
    ['十五年前の婚約', 'Engaged 15 years ago'],
    ['被告', 'The accused'],
    ['孫娘', 'Granddaughter'],
  ],
  'customer-care': [
    ['毎晩二時の電話', 'Calls every night at two'],
    ['先輩後輩', 'Teaches her the job'],
    ['まだ知らない', 'Yet to meet'],
  ],
  'chairman-trainee': [
    ['教育係と新人', 'Trainee and trainer'],
    ['同一人物', 'One and the same'],
    ['叱れない相手', 'Can’t tell him off'],
  ],
  'banker-ramen': [
    ['憎まれている', 'Hates him'],
    ['見守る', 'Looks out for him'],
    ['昔なじみ', 'Old friends'],
  ],
  'white-coat': [
    ['秘密を知る男', 'Knows the secret'],
    ['期待', 'High hopes'],
    ['恩人', 'Owes her everything'],
  ],
  'grandmother-for-hire': [['祖母と孫', 'Grandmother and grandson']],
  'provisional-dad': [
    ['面接中', 'Interview in progress'],
    ['恋人', 'Going out'],
    ['母娘', 'Mother and daughter'],
  ],
  'cat-inherits': [
    ['雇い主?', 'Her new employer?'],
    ['邪魔', 'In the way'],
    ['相続争い', 'Fighting for the money'],
  ],
  'forty-nine-lunches': [
    ['絶交中の姉弟', 'Not on speaking terms'],
    ['母娘', 'Mother and daughter'],
    ['母と息子', 'Mother and son'],
  ],
  'fourth-runner': [
    ['バトンをつなぐ', 'The baton'],
    ['支える', 'Has her back'],
    ['隠しごと', 'Keeps a secret'],
  ],
  'three-chords': [
    ['三つのコード', 'Three chords'],
    ['バンド仲間', 'Bandmates'],
    ['幼なじみ', 'Childhood friends'],
  ],
  'exchange-diary': [
    ['十年後の夫婦', 'Married in ten years'],
    ['幼なじみ', 'Childhood friends'],
    ['同じ人?', 'The same man?'],
  ],
  'summer-ferry': [['最後の生徒と先生', 'Last student, last teacher']],
  'thirteenth-stair': [
    ['夫婦', 'Married'],
    ['母娘', 'Mother and daughter'],
    ['父娘', 'Father and daughter'],
  ],
  'after-school-name': [
    ['名前のない協力者', 'An ally with no name'],
    ['忘れた親友', 'The friend she forgot'],
    ['?', '?'],
  ],
  'doll-repairs': [['師匠と弟子', 'Master and apprentice']],
  'basement-seven': [['閉店後の同僚', 'Colleagues after closing']],
  'memory-pawnshop': [
    ['忘れた恋人', 'The love she forgot'],
    ['取引', 'A deal'],
    ['奪った記憶', 'Stolen memories'],
  ],
  'last-teacher': [['はじめての質問', 'The first question']],
  'eight-minutes': [['八分遅れの恋人', 'In love, eight minutes apart']],
  'copy-of-me': [['夫と、妻たち', 'A husband and his wives']],
}

/** Without and with a third person. English words are longer and need more room between the people. */
const seats = (say: Say) =>
  say(
    [
      { height: 420, places: [[250, 180], [750, 180]] },
      { height: 680, places: [[190, 130], [810, 130], [500, 440]] },
    ],
    [
      { height: 400, places: [[180, 136], [820, 136]] },
      { height: 820, places: [[180, 116], [820, 116], [500, 566]] },
    ],
  ) // prettier-ignore

/** Breaks into lines of much the same length, none longer than `width`. */
const wrapped = (width: number) => `max-width:${width}px;white-space:normal;text-wrap:balance`

/**
 * The place is the centre of the portrait: the circle starts 92 to the left and above, half of its
 * 184, and the text begins at 96 below the centre, just under its edge.
 */
function face(work: Work, index: number, [x = 0, y = 0]: number[], say: Say): string {
  const { id, name, role } = work.people[index]!
  // Drops the closing 役, then reads the pieces from the end: 医師・佐藤 役 gives the character 佐藤 and
  // the part 医師. Without a ・ the whole text is the character and there is no part.
  const [character, part] = role.ja.replace(/ 役$/, '').split('・').toReversed()
  // The group in the pattern keeps the rest in one piece, so only the first comma divides: "Ann, a
  // doctor, retired" becomes "Ann" and "a doctor, retired".
  const [englishCharacter, englishPart] = role.en.split(/, (.*)/)
  const small = say(19, 25)
  const aside = (text = '') => `<span style="font-size:${small}px;color:#ffb27a">${text}</span>`
  // Being an inline block lets the maximum width take hold, so long English text wraps at 340
  // inside the 480 wide column.
  const block = (text: string) =>
    `<span style="display:inline-block;${wrapped(340)};line-height:1.2">${text}</span>`
  // English names get the same dark shadow six times over, which thickens it into a halo that sets
  // them off from arrows passing behind.
  return (
    box(
      `left:${x - 92}px;top:${y - 92}px;width:184px;height:184px;border-radius:50%;overflow:hidden;border:6px solid #ff9137;background:#444`,
      `<img src="file://${FIGURES}/person-${id}.png" style="left:-56px;top:-18px;width:290px;height:290px">`,
    ) +
    words(
      `${say(
        `${part ? `${aside(part)}<br>` : ''}${character}`,
        `${block(englishCharacter!)}${englishPart ? `<br>${block(aside(englishPart))}` : ''}`,
      )}<br><span style="font-weight:400;font-size:${small}px;opacity:.7">${say(name.ja, name.en)}</span>`,
      `left:${x - 240}px;width:480px;top:${y + 96}px;text-align:center;font:700 ${say(25, 31)}px/${say(1.35, 1.3)} 'Noto Sans CJK JP';color:#fff${say('', `;text-shadow:${'0 0 5px #20222c,'.repeat(5)}0 0 5px #20222c`)}`,
    )
  )
}

/**
 * Takes the centres of two portraits and returns the arrow between them with its label on top. The
 * points must differ, as their distance is a divisor below.
 */
function tie(
  label: string,
  [x1 = 0, top = 0]: number[],
  [x2 = 0, y2 = 0]: number[],
  say: Say,
): string {
  // Compared before the start is lowered for English, since that shift is meant for slanting lines
  // alone.
  const isLevel = top === y2
  // English names are wide: a slanting line begins below them.
  const y1 = isLevel ? top : top + say(0, 160)
  const length = Math.hypot(x2 - x1, y2 - y1)
  const [dx, dy] = [(x2 - x1) / length, (y2 - y1) / length]
  // Pulls both ends in by 108 along the line: 92 for the portrait's radius and 16 of air. Between
  // 250 and 750 on one level, the arrow runs from 358 to 642.
  const [ax, ay, bx, by] = [x1 + dx * 108, y1 + dy * 108, x2 - dx * 108, y2 - dy * 108]
  // In Japanese it passes a name on its way: its label sits below that.
  const middle = isLevel ? 0.5 : say(0.56, 0.5)
  // The view box is in the same units as the places. One marker serves both ends, because
  // `auto-start-reverse` turns it round at the start. The label's 440 wide box is centred on its
  // point by taking off 220. Japanese labels are lifted by a fixed 20; English ones may wrap, so
  // they are lifted by half of whatever height they get.
  return (
    `<svg viewBox="0 0 1000 700" class="layer" style="height:700px"><defs><marker id="tip" viewBox="0 0 10 10" refX="8" refY="5" markerWidth="5" markerHeight="5" orient="auto-start-reverse"><path d="M0 0L10 5L0 10Z" fill="#8f93a8"/></marker></defs>` +
    `<path d="M${ax} ${ay}L${bx} ${by}" stroke="#8f93a8" stroke-width="5" marker-start="url(#tip)" marker-end="url(#tip)"/></svg>` +
    words(
      `<span style="background:#2c2e3b;border-radius:22px;padding:6px 18px${say('', `;display:inline-block;${wrapped(isLevel ? 290 : 215)};line-height:1.15`)}">${label}</span>`,
      `left:${x1 + (x2 - x1) * middle - 220}px;width:440px;top:${y1 + (y2 - y1) * middle - say(20, 0)}px;text-align:center;font:700 ${say(24, 28)}px 'Noto Sans CJK JP';color:#ffd9b8${say('', ';transform:translateY(-50%)')}`,
    )
  )
}

function diagram(work: Work, say: Say): Picture {
  const labels = ties[work.id]!.map(([ja, en]) => say(ja, en))
  // One label means two people, more than one means three. The places also decide how many faces
  // are drawn, so the work must list at least that many people.
  const { height, places } = seats(say)[labels.length > 1 ? 1 : 0]!
  // In the order of the labels in `ties`, as indexes into the places. A fourth label would find no
  // pair here.
  const pairs = [[0, 1], [0, 2], [1, 2]] // prettier-ignore
  return {
    width: 1000,
    height,
    layers: [
      fill('linear-gradient(#23252f,#181a24)'),
      ...labels.map((label, index) =>
        tie(label, places[pairs[index]![0]!]!, places[pairs[index]![1]!]!, say),
      ),
      ...places.map((place, index) => face(work, index, place, say)),
      grain(0.05),
    ],
  }
}

/** Who is who in a work. */
export const diagrams = (say: Say): Record<string, Picture> =>
  Object.fromEntries(works.map((work) => [`diagrams/${work.id}`, diagram(work, say)]))
