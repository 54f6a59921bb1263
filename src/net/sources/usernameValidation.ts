import { dataSource } from '../dataSource'
import { rest } from '../rest'

const REFUSAL = 'name contains forbidden words'

export const UsernameValidationRemoteDataSource = dataSource('UsernameValidationRemoteDataSource', {
  /** False for a name with words that the service doesn't allow. */
  checkUsernameValidity: rest({
    method: 'GET',
    path: '/v1/users/check-name/{userName}',
    take({ text, error }) {
      if (error && text === REFUSAL) return false
      if (error) throw error
      return true
    },
  }),
})
