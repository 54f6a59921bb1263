/*
 * Sends a GraphQL mutation that takes no variables and expects a boolean under the mutation's own
 * name in the reply.
 */
import { bool, record } from '../../models/record'
import { dataSource } from '../dataSource'
import { graphql } from '../graphql'

export const LoginHistoryRemoteDataSource = dataSource('LoginHistoryRemoteDataSource', {
  createLoginHistory: graphql({
    document: 'mutation CreateLoginHistory { createLoginHistory __typename }',
    answer: record({ createLoginHistory: bool }),
  }),
})
