/*
 * Makes up an episode title in four languages from a sentence pattern and one of the work's
 * motifs. The season is cut into three equal acts, and the episode's place in it picks the act,
 * then the pattern within the act, then the motif. Nothing is random or stored, so the same
 * motifs, number and episode count give the same title each time. Reordering the patterns or a
 * work's motifs therefore renames episodes.
 */
import type { Wording } from './types'

/** The beginning, the middle and the end of a story, twelve patterns each. */
const acts: Wording[][] = [
  [
    ['{}を見つけた日', 'The Day of the {}', '그날의 {}', '發現{}的那天'],
    ['{}だけが見ていた', 'Only the {} Saw It', '{}만이 보고 있었다', '只有{}看見了'],
    ['はじまりは{}', 'It Began with the {}', '시작은 {}', '一切始於{}'],
    ['{}に近づくな', 'Keep Away from the {}', '{}에 다가가지 마', '別靠近{}'],
    ['{}の持ち主', 'Whose {}?', '{}의 주인', '{}的主人'],
    ['{}と、小さな嘘', 'The {} and a Small Lie', '{}, 그리고 작은 거짓말', '{}與小小的謊言'],
    ['{}には理由がある', 'There Is a Reason for the {}', '{}에는 이유가 있다', '{}自有理由'],
    ['夜明けの{}', 'The {} at Dawn', '새벽의 {}', '黎明的{}'],
    ['もしも{}がなければ', 'If Not for the {}', '{}만 없었더라면', '如果沒有{}'],
    ['ふたりと{}', 'Two People and the {}', '두 사람과 {}', '兩個人與{}'],
    ['{}から目をそらして', 'Look Away from the {}', '{}에서 눈을 돌려', '別再看{}'],
    ['{}は嘘をつかない', 'The {} Does Not Lie', '{}만은 거짓말하지 않는다', '{}不會說謊'],
  ],
  [
    ['{}の秘密', 'The Secret of the {}', '{}의 비밀', '{}的祕密'],
    ['午前二時の{}', 'The {}, 2 A.M.', '새벽 두 시의 {}', '凌晨兩點的{}'],
    ['消えた{}', 'The {} Is Gone', '사라진 {}', '消失的{}'],
    ['{}が知っていること', 'What the {} Knows', '{}만 아는 것', '{}知道的事'],
    ['誰のための{}', 'Who Is the {} For?', '누구를 위한 {}', '{}是為了誰'],
    ['{}に残った指紋', 'Fingerprints on the {}', '{}에 남은 지문', '{}上的指紋'],
    ['{}の向こう側', 'Beyond the {}', '{} 너머', '{}的另一邊'],
    ['{}をめぐる夜', 'A Night over the {}', '{}에 얽힌 밤', '為了{}的那一夜'],
    ['すり替えられた{}', 'The {} Was Switched', '바꿔치기된 {}', '被掉包的{}'],
    ['{}か、私か', 'Me or the {}', '{}, 아니면 나', '選{}還是選我'],
    ['{}の裏側', 'The Back of the {}', '{}의 이면', '{}的背後'],
    ['誰も{}を信じない', 'Nobody Believes the {}', '아무도 믿지 않는 {}', '沒有人相信{}'],
  ],
  [
    ['{}の代償', 'The Price of the {}', '{}의 대가', '{}的代價'],
    ['{}の前で、もう一度', 'Before the {}, Once More', '{} 앞에서 다시 한번', '在{}前，再一次'],
    ['{}が語りはじめる', 'The {} Begins to Speak', '입을 연 {}', '{}開始訴說'],
    ['{}を返して', 'Give Back the {}', '{}, 돌려줘', '把{}還給我'],
    ['誰も知らない{}', 'The {} Nobody Knew', '아무도 모르는 {}', '無人知曉的{}'],
    ['{}に賭ける', 'Everything on the {}', '{}에 걸다', '賭上{}'],
    ['{}だけを残して', 'Leaving Only the {}', '{}만 남기고', '只留下{}'],
    ['{}の本当の意味', 'What the {} Really Meant', '{}의 진짜 의미', '{}真正的意義'],
    ['{}を越えて', 'Past the {}', '{}, 그 너머로', '越過{}'],
    ['さよなら、{}', 'Goodbye, {}', '안녕, {}', '再見，{}'],
    ['{}に、ただいま', 'Home to the {}', '{}에 돌아왔어요', '我回來了，{}'],
    ['最後の{}', 'The Last {}', '마지막 {}', '最後的{}'],
  ],
]

/**
 * A title for an episode that has none of its own. With six motifs no title comes twice in a
 * season: between two uses of a pattern the motif moves on by 13, which shares no factor with 6.
 */
export function episodeName(motifs: Wording[], number: number, episodes: number): Wording {
  // Stays a fraction when the count does not divide by three: 24 episodes give acts of 8, but 40
  // give 13.33. Rounding it here would push the last episodes past the third act or leave that act
  // too long.
  const actLength = episodes / acts.length
  // Episodes count from 1 and acts from 0, hence the minus one. Of 40 episodes, number 14 gives 13
  // / 13.33, still act 0, and number 15 gives 14 / 13.33, act 1. The number must lie between 1 and
  // episodes, since anything outside finds no act and the lookup below fails.
  const act = Math.floor((number - 1) / actLength)
  // Rounding up finds the first whole episode of the act, so each act starts at pattern 0. With 40
  // episodes act 1 starts at 13.33, rounded to 14, and number 15 gets 14 - 14 = 0. Rounding down
  // would give 1 and skip the first pattern.
  const inAct = number - 1 - Math.ceil(act * actLength)
  const patterns = acts[act]!
  // Wraps round once an act has more than twelve episodes, which happens in seasons longer than
  // 36.
  const pattern = patterns[inAct % patterns.length]!
  // The extra step for each full round of patterns keeps repeats apart, because twelve is a
  // multiple of six and the same pattern would otherwise meet the same motif again. In a
  // 40-episode season, numbers 2 and 14 share pattern 1 but take motifs 1 and 2. An empty motif
  // list has nothing to pick and fails on the next line.
  const motif = motifs[(inAct + Math.floor(inAct / patterns.length)) % motifs.length]!
  // Pattern and motif are matched by position, so both must keep the same language order. For
  // number 13 of 24 in fourth-runner, act 1, pattern 4 and motif 4 give “Who Is the Time Trial
  // For?”. Only the first {} in a text is filled, so a pattern can hold just one. The Korean
  // patterns use particles that do not change with the sound before them; a new one needs the same
  // care to suit every motif.
  return pattern.map((text, index) => text.replace('{}', motif[index]!)) as Wording
}
