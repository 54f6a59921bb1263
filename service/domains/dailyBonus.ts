import { randomInt } from 'node:crypto'

import { partOf } from '../accounts'
import type { Account } from '../data/tables'
import type { Backend, Caller, Domain } from '../domain'
import { Refusal } from '../refusal'
import { tokyoDay } from '../rules/release'
import { grantCoins } from '../wallet'

interface Draw {
  readonly coin: number
  readonly bonusType: 'NORMAL' | 'GACHA'
  /** How many are left today after this one. */
  readonly availableCount: number
}

/** What became of a claim; a claim that came too late has no draw. */
interface Claim {
  readonly key: string
  readonly day: number
  readonly draw?: Draw
}

const drawsPerDay = 5
const normalCoins = 2
const graceMs = 10 * 60 * 1000

/** Coins of the day's last draw, and how often in a thousand draws they come. */
const gacha = [
  [3, 520],
  [5, 300],
  [10, 150],
  [100, 27],
  [500, 3],
] as const

const claimsOf = (viewer: Account) => partOf<Claim[]>(viewer, 'dailyBonus', () => [])

/** A few free draws of coins for those who come back each day. */
export const dailyBonus = ({ now, panel }: Backend): Domain => {
  function drawsLeft(viewer: Account, ofDay = tokyoDay(now())): number {
    return drawsPerDay - claimsOf(viewer).filter(({ day, draw }) => draw && day === ofDay).length
  }

  /** Whose ad runs over midnight doesn't lose the draw for which they watch it. */
  function dayOfNextDraw(viewer: Account): number {
    const day = tokyoDay(new Date(now().getTime() - graceMs))
    const wasThere = tokyoDay(new Date(viewer.createdAt)) <= day
    return wasThere && drawsLeft(viewer, day) > 0 ? day : tokyoDay(now())
  }

  function draw(viewer: Account, day: number): Draw | undefined {
    const left = drawsLeft(viewer, day)
    if (left < 1) return undefined
    const availableCount = drawsLeft(viewer) - (day === tokyoDay(now()) ? 1 : 0)
    if (left > 1) return { coin: normalCoins, bonusType: 'NORMAL', availableCount }
    return { coin: panel.controls.gachaCoins || chance(), bonusType: 'GACHA', availableCount }
  }

  return {
    schema: /* GraphQL */ `
      enum BonusType {
        NORMAL
        GACHA
      }
      type DailyBonusStatus {
        availableCount: Int!
      }
      type DailyBonusDraw {
        coin: Int!
        bonusType: BonusType!
        availableCount: Int!
      }
      input ReceiveDailyBonusInput {
        idempotencyKey: String!
      }
      extend type Query {
        dailyBonusStatus: DailyBonusStatus!
      }
      extend type Mutation {
        receiveDailyBonus(input: ReceiveDailyBonusInput!): DailyBonusDraw!
      }
    `,
    resolvers: {
      Query: {
        dailyBonusStatus: (_, __, { viewer }: Caller) => ({ availableCount: drawsLeft(viewer()) }),
      },
      Mutation: {
        /** A key that comes again is answered as it was the first time. */
        receiveDailyBonus(
          _,
          { input: { idempotencyKey: key } }: { input: { idempotencyKey: string } },
          { viewer }: Caller,
        ) {
          const account = viewer()
          const claims = claimsOf(account)
          let claim = claims.find((other) => other.key === key)
          if (!claim) {
            const day = dayOfNextDraw(account)
            claim = { key, day, draw: draw(account, day) }
            claims.push(claim)
            if (claim.draw) grantCoins(account, 'daily_bonus', claim.draw.coin, now())
          }
          if (claim.draw) return claim.draw
          throw new Refusal(409, 'NO_DRAW_LEFT', 'gacha reward already received')
        },
      },
    },
  }
}

function chance(): number {
  let left = randomInt(1000)
  return gacha.find(([, share]) => (left -= share) < 0)![0]
}
