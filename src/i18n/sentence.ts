/**
 * What to draw before the next piece of a sentence whose pieces differ in style, such as a link:
 * `{lead}{gapBefore(link)}<a>{link}</a>{gapBefore(end)}{end}`. Japanese and Chinese, also behind a
 * number, Korean particles and punctuation follow without a blank.
 */
export function gapBefore(piece: string): '' | ' ' {
  return /^(?:\p{P}|\d*[\p{sc=Han}\p{sc=Hira}\p{sc=Kana}]|(?:에서?|와\(과\)|을|을\(를\)|의|는)(?: |$))/u.test(
    piece,
  )
    ? ''
    : ' '
}
