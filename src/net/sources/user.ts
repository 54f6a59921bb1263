import {
  RequestUserPatchFcmTokenRequestBody,
  RequestUserPatchProviderRequestBody,
  RequestUserPatchRequestBody,
  RequestUserPostInheritAfterRegistrationRequestBody,
  RequestUserPostInheritBeforeRegistrationRequestBody,
  RequestUserPostRequestBody,
  ResponseUserGetLocationResponseBody,
  ResponseUserIDResponseBody,
} from '../../models/api/users'
import {
  RequestUserPostNiceIDRequestBody,
  RequestUserPostNiceIDVerificationRequestBody,
  ResponseUserKRVerificationResponseBody,
  ResponseUserNiceIDCheckPlusResponseBody,
} from '../../models/api/verification'
import { UserModel } from '../../models/user'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { errorForStatus } from '../remoteCall'
import { rest, type RestAnswer } from '../rest'

export const UserRemoteDataSource = dataSource('UserRemoteDataSource', {
  getUser: rest({ method: 'GET', path: '/v1/users', answer: UserModel }),

  /** Whether the back end has an account for whoever is signed in on this phone. */
  isLoggedIn: rest({
    method: 'HEAD',
    path: '/v1/users/firebaseUserId',
    take: isKnown,
  }),

  createUser: rest({
    method: 'POST',
    path: '/v1/users',
    body: RequestUserPostRequestBody,
    answer: UserModel,
  }),

  updateUser: rest({
    method: 'PATCH',
    path: '/v1/users',
    body: RequestUserPatchRequestBody,
    answer: UserModel,
  }),

  /** Whether the back end says that the viewer's account is gone. */
  isDeleted: rest({
    method: 'HEAD',
    path: '/v1/users/firebaseUserId',
    take: (answer) => !isKnown(answer) && answer.status === 404,
  }),

  /** An account that is gone already counts as deleted: the first answer may have been lost. */
  deleteUser: rest({
    method: 'DELETE',
    path: '/v1/users/me',
    take({ status, error }) {
      if (error && status !== 404) throw error
    },
  }),

  /** Tells by which outside account the viewer will be found from another phone. */
  updateProvider: rest({
    method: 'PATCH',
    path: '/v1/users/providers',
    body: RequestUserPatchProviderRequestBody,
  }),

  /** Whose account is found by an outside one; null when it is nobody's. */
  getUserByProvider: rest({
    method: 'GET',
    path: '/v1/users/{providerName}/{providerSub}',
    take({ status, error, read }) {
      if (status === 404) return null
      if (error) throw error
      return present(read(ResponseUserIDResponseBody).userId)
    },
  }),

  /** Asks for an account from a phone that has none. False when there is no such account. */
  inheritAccountBeforeRegistration: rest({
    method: 'POST',
    path: '/v1/users/account-inheritance/before-registration',
    body: RequestUserPostInheritBeforeRegistrationRequestBody,
    take: isFound,
  }),

  /** Asks for an account in the place of the viewer's own. False when there is no such account. */
  inheritAccountAfterRegistration: rest({
    method: 'POST',
    path: '/v1/users/account-inheritance/after-registration',
    body: RequestUserPostInheritAfterRegistrationRequestBody,
    take: isFound,
  }),

  /** Where push messages reach this phone. */
  updateFcmToken: rest({
    method: 'PATCH',
    path: '/v1/users/fcm-token',
    body: RequestUserPatchFcmTokenRequestBody,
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

  /** With what the Korean identity check is opened. It returns to the address `callbackUrl`. */
  getNiceIDCheckPlusData: rest({
    method: 'POST',
    path: '/v1/users/niceid',
    body: RequestUserPostNiceIDRequestBody,
    answer: ResponseUserNiceIDCheckPlusResponseBody,
  }),

  /** Hands over what the check has returned with. */
  verifyNiceId: rest({
    method: 'POST',
    path: '/v1/users/niceid/verification',
    body: RequestUserPostNiceIDVerificationRequestBody,
  }),
})

function isKnown({ status, error }: RestAnswer): boolean {
  if (status === 204) return true
  if (status === 401 || status === 404) return false
  // A success with a page, such as the log-in of a Wi-Fi, is no answer of the back end.
  throw error ?? errorForStatus(status)
}

function isFound({ status, error }: RestAnswer): boolean {
  if (error && status !== 404) throw error
  return !error
}
