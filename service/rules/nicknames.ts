import { charactersOf } from '../../src/ui/texts/characters'
import type { Account } from '../data/tables'

const unseen = /[\s\p{C}\p{Default_Ignorable_Code_Point}]/gu

const longestName = 20

/** A name that can be read, of no more signs than a viewer can type. */
export const isReadableName = (name: string): boolean =>
  name.replace(unseen, '') !== '' && charactersOf(name).length <= longestName

/** Names by which a viewer would pass for the service, and insults. */
const forbiddenWords =
  'official admin 公式 運営 공식 운영자 官方 管理員 idiot stupid バカ 死ね 바보 笨蛋'
    .split(' ')
    .map(comparable)

export const isForbiddenName = (name: string): boolean =>
  forbiddenWords.some((word) => comparable(name).includes(word))

/** Whether two names look the same to a reader. */
export const isSameName = (one: string, other: string): boolean =>
  comparable(one) === comparable(other)

export const nameOf = ({ parts }: Account): string =>
  (parts.profile as { name?: string } | undefined)?.name ?? ''

function comparable(name: string): string {
  return name.normalize('NFKC').toLowerCase().replace(unseen, '').replace(/\p{P}/gu, '')
}
