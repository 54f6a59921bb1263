import { UserModel } from '../../models/user'
import {
  RequestUserPostRequestBody,
  ResponseUserGetLocationResponseBody,
} from '../../models/api/users'
import { ResponseUserKRVerificationResponseBody } from '../../models/api/verification'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { errorForStatus } from '../remoteCall'
import { rest } from '../rest'

export const UserRemoteDataSource = dataSource('UserRemoteDataSource', {
  getUser: rest({ method: 'GET', path: '/v1/users', answer: UserModel }),

  /** Whether the back end has an account for whoever is signed in on this phone. */
  isLoggedIn: rest({
    method: 'HEAD',
    path: '/v1/users/firebaseUserId',
    take({ status, error }) {
      if (status === 204) return true
      if (status === 401 || status === 404) return false
      // A success with a page, such as the log-in of a Wi-Fi, is no answer of the back end.
      throw error ?? errorForStatus(status)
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

  /** What the Korean identity check has found; without an age until the viewer has passed it. */
  getUserVerification: rest({
    method: 'GET',
    path: '/v1/users/korea-verification',
    answer: ResponseUserKRVerificationResponseBody,
  }),
})
