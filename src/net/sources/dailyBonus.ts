import { enumeration, fallback, int, record, text, type RecordOf } from '../../models/record'
import { dataSource } from '../dataSource'
import { graphql } from '../graphql'

const DailyBonusResult = record('DailyBonusResult', {
  coin: int,
  // The coins of a kind of draw that is still to be invented count no less.
  bonusType: fallback(
    enumeration('DailyBonusType', { normal: 'NORMAL', gacha: 'GACHA' }),
    'normal',
  ),
  /** How many draws are left today. */
  availableCount: int,
})
export type DailyBonusResult = RecordOf<typeof DailyBonusResult>

export const DailyBonusRemoteDataSource = dataSource('DailyBonusRemoteDataSource', {
  /** How many draws the viewer has left today. */
  refreshStatus: graphql({
    document: /* GraphQL */ `
      query GetDailyBonusStatus {
        dailyBonusStatus {
          availableCount
          __typename
        }
        __typename
      }
    `,
    answer: record({ dailyBonusStatus: record({ availableCount: int }) }),
    result: ({ dailyBonusStatus }) => dailyBonusStatus.availableCount,
  }),

  /** Takes one draw. Asked again with the same key, it answers as it did the first time. */
  receiveDailyBonus: graphql({
    document: /* GraphQL */ `
      mutation ReceiveDailyBonus($input: ReceiveDailyBonusInput!) {
        receiveDailyBonus(input: $input) {
          coin
          bonusType
          availableCount
          __typename
        }
        __typename
      }
    `,
    variables: { input: record('ReceiveDailyBonusInput', { idempotencyKey: text }) },
    answer: record({ receiveDailyBonus: DailyBonusResult }),
    result: ({ receiveDailyBonus }) => receiveDailyBonus,
  }),
})
