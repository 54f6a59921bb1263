import {
  RequestUserPatchFcmTokenRequestBody,
  RequestUserPostRequestBody,
  ResponseUserGetLocationResponseBody,
  ResponseUserResponseBody,
} from '../../src/models/api/users'
import { type Account, partOf } from '../accounts'
import { answer, type Backend, type Caller, type Domain } from '../domain'
import { badInput } from '../refusal'
import { avatarUrl, isAvatar } from './avatars'

interface Profile extends RequestUserPostRequestBody {
  readonly deviceId: string
}

/** Sign-up, the viewer's own profile, and what belongs to the phone it is used on. */
export const users = ({ accounts, now, panel }: Backend): Domain => ({
  rest: {
    'HEAD /v1/users/firebaseUserId'({ viewer }) {
      viewer()
    },

    'GET /v1/users': (call) => userAnswer(call),

    async 'POST /v1/users'(call) {
      const identity = call.identity()
      const body = await call.body(RequestUserPostRequestBody)
      if (accounts.of(identity)) return userAnswer(call)
      if (!isAvatar(body.avatarId)) throw badInput('no such avatar')
      const deviceId = call.request.headers.get('device-id') ?? ''
      const account = accounts.open(identity, now())
      account.parts.profile = { ...body, deviceId } satisfies Profile
      return userAnswer(call)
    },

    async 'PATCH /v1/users/fcm-token'(call) {
      const { fcmTokenId } = await call.body(RequestUserPatchFcmTokenRequestBody)
      const account = call.viewer()
      account.parts.profile = { ...profileOf(account), fcmTokenId }
      return userAnswer(call)
    },

    'GET /v1/users/location': () =>
      answer(ResponseUserGetLocationResponseBody, { ipInfo: { country: panel.controls.country } }),
  },

  schema: /* GraphQL */ `
    extend type Mutation {
      createLoginHistory: Boolean!
    }
  `,
  resolvers: {
    Mutation: {
      createLoginHistory(_, __, { viewer }) {
        const { times } = partOf(viewer(), 'logins', () => ({ times: [] as string[] }))
        times.push(now().toISOString())
        times.splice(0, times.length - keptLogins)
        return true
      },
    },
  },
})

const keptLogins = 30

const profileOf = (account: Account) => account.parts.profile as Profile

function userAnswer({ viewer, media }: Caller): object {
  const account = viewer()
  const profile = profileOf(account)
  return answer(ResponseUserResponseBody, {
    ...profile,
    avatarUrl: avatarUrl(profile.avatarId, media),
    firebaseUserId: account.identityId,
    hasNewsBadge: false,
    hasNotificationBadge: false,
    id: account.id,
    invitationCode: account.invitationCode,
    isBanned: false,
    isCampaignAndNewSeasonNotificationOn: true,
    isCommentReplyNotificationOn: true,
    isNewsNotificationOn: true,
  })
}
