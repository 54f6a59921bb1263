import { UserModel } from '../../models/user'
import {
  RequestUserPostRequestBody,
  ResponseUserGetLocationResponseBody,
} from '../../models/api/users'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const UserRemoteDataSource = dataSource('UserRemoteDataSource', {
  getUser: rest({ method: 'GET', path: '/v1/users', answer: UserModel }),

  /** Whether the back end has an account for whoever is signed in on this phone. */
  isLoggedIn: rest({
    method: 'HEAD',
    path: '/v1/users/firebaseUserId',
    take({ status, error }) {
      if (error && status !== 401 && status !== 404) throw error
      return status === 204
    },
  }),

  createUser: rest({
    method: 'POST',
    path: '/v1/users',
    body: RequestUserPostRequestBody,
    answer: UserModel,
  }),

  /** The country in which the back end sees the viewer, such as 'JP'. */
  getCountryViaIp: rest({
    method: 'GET',
    path: '/v1/users/location',
    answer: ResponseUserGetLocationResponseBody,
    result: ({ ipInfo }) => present(ipInfo?.country),
  }),
})
