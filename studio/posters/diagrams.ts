import { works } from '../../service/catalogue/works'
import type { Work } from '../../service/catalogue/types'
import { FIGURES, box, fill, grain, words } from './parts'
import type { Picture } from './pictures'

/** Between the first and the second of the cast, the first and the third, the second and the third. */
const ties: Record<string, string[]> = {
  'rainy-husband': ['雨の日だけ夫婦', '信頼', '治療'],
  'march-wife': ['一年契約の夫婦', '復讐', '親子'],
  'last-train': ['終電で隣どうし'],
  'tailor-groom': ['客と仕立て屋', '祖母と孫', '見抜いている'],
  'funeral-florist': ['毎日、花を一輪'],
  'seven-keys': ['疑いながら夫婦', '監視', '忠誠?'],
  'false-heiress': ['取り違え?', '借金と同居', '興味なし'],
  'divorce-day': ['離婚成立', '謎の支援者', '買収'],
  'ashes-intern': ['復讐', '惹かれる', '上司と部下'],
  'room-404': ['刑事と証人'],
  'three-am-voicemail': ['死別', '疑惑', '姉弟'],
  'six-chairs': ['評議', '保護者のよう', '裁く'],
  'lighthouse-double': ['患者と医師?'],
  'dragon-accountant': ['雇用契約(命がけ)', '請求書を渡す', '討伐'],
  'hot-spring-saint': ['湯宿の共同経営', '後任', '求婚される'],
  'moon-inn': ['主人と仲居', '親代わり', '親子'],
  'five-minute-witch': ['片想い、六分前から'],
  'poison-taster': ['毒見役と若殿', '敵視', '側室'],
  'edo-portraits': ['瓦版の相棒', '捜査協力', '喧嘩ばかり'],
  'ronin-nursemaid': ['おむつの師匠', '追われる', '団子の常連'],
  'snow-checkpoint': ['仇の息子'],
  'fox-magistrate': ['十五年前の婚約', '被告', '孫娘'],
  'customer-care': ['毎晩二時の電話', '先輩後輩', 'まだ知らない'],
  'chairman-trainee': ['教育係と新人', '同一人物', '叱れない相手'],
  'banker-ramen': ['憎まれている', '見守る', '昔なじみ'],
  'white-coat': ['秘密を知る男', '期待', '恩人'],
  'grandmother-for-hire': ['祖母と孫'],
  'provisional-dad': ['面接中', '恋人', '母娘'],
  'cat-inherits': ['雇い主?', '邪魔', '相続争い'],
  'forty-nine-lunches': ['絶交中の姉弟', '母娘', '母と息子'],
  'fourth-runner': ['バトンをつなぐ', '支える', '隠しごと'],
  'three-chords': ['三つのコード', 'バンド仲間', '幼なじみ'],
  'exchange-diary': ['十年後の夫婦', '幼なじみ', '同じ人?'],
  'summer-ferry': ['最後の生徒と先生'],
  'thirteenth-stair': ['夫婦', '母娘', '父娘'],
  'after-school-name': ['名前のない協力者', '忘れた親友', '?'],
  'doll-repairs': ['師匠と弟子'],
  'basement-seven': ['閉店後の同僚'],
  'memory-pawnshop': ['忘れた恋人', '取引', '奪った記憶'],
  'last-teacher': ['はじめての質問'],
  'eight-minutes': ['八分遅れの恋人'],
  'copy-of-me': ['夫と、妻たち'],
}

const seats = [
  [[250, 180], [750, 180]],
  [[190, 130], [810, 130], [500, 440]],
] // prettier-ignore

function face(work: Work, index: number, [x = 0, y = 0]: number[]): string {
  const { id, name, role } = work.people[index]!
  const [character, part] = role.ja.replace(/ 役$/, '').split('・').toReversed()
  return (
    box(
      `left:${x - 92}px;top:${y - 92}px;width:184px;height:184px;border-radius:50%;overflow:hidden;border:6px solid #ff9137;background:#444`,
      `<img src="file://${FIGURES}/person-${id}.png" style="left:-56px;top:-18px;width:290px;height:290px">`,
    ) +
    words(
      `${part ? `<span style="font-size:19px;color:#ffb27a">${part}</span><br>` : ''}${character}<br><span style="font-weight:400;font-size:19px;opacity:.7">${name.ja}</span>`,
      `left:${x - 240}px;width:480px;top:${y + 96}px;text-align:center;font:700 25px/1.35 'Noto Sans CJK JP';color:#fff`,
    )
  )
}

function tie(label: string, [x1 = 0, y1 = 0]: number[], [x2 = 0, y2 = 0]: number[]): string {
  const length = Math.hypot(x2 - x1, y2 - y1)
  const [dx, dy] = [(x2 - x1) / length, (y2 - y1) / length]
  const [ax, ay, bx, by] = [x1 + dx * 108, y1 + dy * 108, x2 - dx * 108, y2 - dy * 108]
  // A slanting line passes a name on its way: its label sits below that.
  const middle = y1 === y2 ? 0.5 : 0.56
  return (
    `<svg viewBox="0 0 1000 700" class="layer" style="height:700px"><defs><marker id="tip" viewBox="0 0 10 10" refX="8" refY="5" markerWidth="5" markerHeight="5" orient="auto-start-reverse"><path d="M0 0L10 5L0 10Z" fill="#8f93a8"/></marker></defs>` +
    `<path d="M${ax} ${ay}L${bx} ${by}" stroke="#8f93a8" stroke-width="5" marker-start="url(#tip)" marker-end="url(#tip)"/></svg>` +
    words(
      `<span style="background:#2c2e3b;border-radius:22px;padding:6px 18px">${label}</span>`,
      `left:${x1 + (x2 - x1) * middle - 220}px;width:440px;top:${y1 + (y2 - y1) * middle - 20}px;text-align:center;font:700 24px 'Noto Sans CJK JP';color:#ffd9b8`,
    )
  )
}

function diagram(work: Work): Picture {
  const labels = ties[work.id]!
  const places = seats[labels.length > 1 ? 1 : 0]!
  const pairs = [[0, 1], [0, 2], [1, 2]] // prettier-ignore
  return {
    width: 1000,
    height: labels.length > 1 ? 680 : 420,
    layers: [
      fill('linear-gradient(#23252f,#181a24)'),
      ...labels.map((label, index) =>
        tie(label, places[pairs[index]![0]!]!, places[pairs[index]![1]!]!),
      ),
      ...places.map((place, index) => face(work, index, place)),
      grain(0.05),
    ],
  }
}

/** Who is who in a work. */
export const diagrams: Record<string, Picture> = Object.fromEntries(
  works.map((work) => [`diagrams/${work.id}`, diagram(work)]),
)
