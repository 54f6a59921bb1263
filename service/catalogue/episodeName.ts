import type { Pair } from './draft'

/** The beginning, the middle and the end of a story, twelve patterns each. */
const acts: Pair[][] = [
  [
    ['{}を見つけた日', 'The Day of the {}'],
    ['{}だけが見ていた', 'Only the {} Saw It'],
    ['はじまりは{}', 'It Began with the {}'],
    ['{}に近づくな', 'Keep Away from the {}'],
    ['{}の持ち主', 'Whose {}?'],
    ['{}と、小さな嘘', 'The {} and a Small Lie'],
    ['{}には理由がある', 'There Is a Reason for the {}'],
    ['夜明けの{}', 'The {} at Dawn'],
    ['もしも{}がなければ', 'If Not for the {}'],
    ['ふたりと{}', 'Two People and the {}'],
    ['{}から目をそらして', 'Look Away from the {}'],
    ['{}は嘘をつかない', 'The {} Does Not Lie'],
  ],
  [
    ['{}の秘密', 'The Secret of the {}'],
    ['午前二時の{}', 'The {}, 2 A.M.'],
    ['消えた{}', 'The {} Is Gone'],
    ['{}が知っていること', 'What the {} Knows'],
    ['誰のための{}', 'Who Is the {} For?'],
    ['{}に残った指紋', 'Fingerprints on the {}'],
    ['{}の向こう側', 'Beyond the {}'],
    ['{}をめぐる夜', 'A Night over the {}'],
    ['すり替えられた{}', 'The {} Was Switched'],
    ['{}か、私か', 'Me or the {}'],
    ['{}の裏側', 'The Back of the {}'],
    ['誰も{}を信じない', 'Nobody Believes the {}'],
  ],
  [
    ['{}の代償', 'The Price of the {}'],
    ['{}の前で、もう一度', 'Before the {}, Once More'],
    ['{}が語りはじめる', 'The {} Begins to Speak'],
    ['{}を返して', 'Give Back the {}'],
    ['誰も知らない{}', 'The {} Nobody Knew'],
    ['{}に賭ける', 'Everything on the {}'],
    ['{}だけを残して', 'Leaving Only the {}'],
    ['{}の本当の意味', 'What the {} Really Meant'],
    ['{}を越えて', 'Past the {}'],
    ['さよなら、{}', 'Goodbye, {}'],
    ['{}に、ただいま', 'Home to the {}'],
    ['最後の{}', 'The Last {}'],
  ],
]

/**
 * A title for an episode that has none of its own. With six motifs no title comes twice in a
 * season: between two uses of a pattern the motif moves on by 13, which shares no factor with 6.
 */
export function episodeName(motifs: Pair[], number: number, episodes: number): Pair {
  const actLength = episodes / acts.length
  const act = Math.floor((number - 1) / actLength)
  const inAct = number - 1 - Math.ceil(act * actLength)
  const patterns = acts[act]!
  const [ja, en] = patterns[inAct % patterns.length]!
  const motif = motifs[(inAct + Math.floor(inAct / patterns.length)) % motifs.length]!
  return [ja.replace('{}', motif[0]), en.replace('{}', motif[1])]
}
