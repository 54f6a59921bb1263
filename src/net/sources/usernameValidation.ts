import { dataSource } from '../dataSource'
import { rest } from '../rest'

const REFUSAL = 'name contains forbidden words'

export const UsernameValidationRemoteDataSource = dataSource('UsernameValidationRemoteDataSource', {
  /** Why the viewer can't be called so; undefined when nothing speaks against it. */
  checkUsernameValidity: rest({
    method: 'GET',
    path: '/v1/users/check-name/{userName}',
    take({ status, text, json, error }): 'forbidden' | 'taken' | undefined {
      const reason = typeof json === 'string' ? json : text
      if (error && reason.trim() === REFUSAL) return 'forbidden'
      if (status === 409) return 'taken'
      if (error) throw error
      return undefined
    },
  }),
})
