import type { Account } from '../accounts'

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
  return name
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\s\p{P}]/gu, '')
}
