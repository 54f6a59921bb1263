/*
 * Opens, reads, changes and removes viewers' accounts. The profile lives as one part of the
 * account and is replaced as a whole by each change, with the fields that a request doesn't carry
 * copied from the old one. Sign-up and change share the checks of avatar, gender and name, and
 * most routes answer with the same full description of the user.
 */
import { int, optional, record, type RecordOf, text } from '../../src/models/record'
import { type Accounts, partOf } from '../accounts'
import type { Account } from '../data/tables'
import type { Backend, Caller, Domain } from '../domain'
import { badInput, Refusal } from '../refusal'
import { isForbiddenName, isReadableName, isSameName, nameOf } from '../rules/nicknames'
import { avatarUrl, isAvatar } from './avatars'
import { hasUnreadNews } from './news'

const GivenProfile = record({ avatarId: text, birthday: optional(text), name: text, sex: int })
const Newcomer = record({
  avatarId: text,
  birthday: optional(text),
  fcmTokenId: optional(text),
  name: text,
  sex: int,
})

interface Profile extends RecordOf<typeof Newcomer> {
  readonly deviceId: string
}

/** Sign-up, the viewer's own profile, and what belongs to the phone it is used on. */
export const users = ({ accounts, now, panel }: Backend): Domain => ({
  rest: {
    'HEAD /v1/users/firebaseUserId'({ viewer }) {
      // Sends nothing back; the lookup of the viewer is the whole check.
      viewer()
    },

    'GET /v1/users': (call) => userAnswer(call),

    async 'POST /v1/users'(call) {
      const identity = call.identity()
      const body = await call.body(Newcomer)
      // Signing up again with the same identity returns the existing account unchanged, even if
      // the new body differs.
      if (accounts.of(identity)) return userAnswer(call)
      const refusal = refusalOf(body)
      if (refusal) return refusal
      const deviceId = call.request.headers.get('device-id') ?? ''
      const account = accounts.open(identity, now())
      // The profile must be in place before the answer is built, because the answer reads it.
      account.parts.profile = { ...body, deviceId } satisfies Profile
      return userAnswer(call)
    },

    async 'PATCH /v1/users'(call) {
      const account = call.viewer()
      const body = await call.body(GivenProfile)
      const refusal = refusalOf(body, nameOf(account))
      if (refusal) return refusal
      const { avatarId, birthday, name, sex } = body
      // Skipped for an unchanged name, so a viewer can change avatar or gender without their name
      // being compared with everybody's.
      if (name !== nameOf(account)) refuseTakenName(name, account, accounts)
      const profile = profileOf(account)
      // Spreading the old profile keeps the device id and the push token. A birthday that is left
      // out keeps its old value, so it can be replaced here but not removed.
      account.parts.profile = {
        ...profile,
        avatarId,
        birthday: birthday ?? profile.birthday,
        name,
        sex,
      } satisfies Profile
      return userAnswer(call)
    },

    'GET /v1/users/check-name/:userName'({ viewer, param }) {
      const name = param('userName')
      // A forbidden word gives a response, a taken name throws, and a free name gives no body.
      return refusalOfName(name) ?? refuseTakenName(name, viewer(), accounts)
    },

    /** Whoever asks again hears that there is no such account: that confirms it. */
    'DELETE /v1/users/me'({ viewer }) {
      accounts.remove(viewer())
    },

    async 'PATCH /v1/users/fcm-token'(call) {
      const { fcmTokenId } = await call.body(record({ fcmTokenId: text }))
      const account = call.viewer()
      const profile = profileOf(account)
      // Without the header the device id from before stays.
      const deviceId = call.request.headers.get('device-id') ?? profile.deviceId
      account.parts.profile = { ...profile, deviceId, fcmTokenId } satisfies Profile
      return userAnswer(call)
    },

    'GET /v1/users/location': ({ request }) => ({
      ipInfo: { country: panel.countryOf(request) },
    }),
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
        // Drops the oldest entries. With 31 times one is removed; with 12 the count is -18, which
        // splice treats as 0, so nothing goes.
        times.splice(0, times.length - keptLogins)
        return true
      },
    },
  },
})

const keptLogins = 30

/**
 * Holds only for accounts that went through sign-up, since that is where the profile is written.
 */
const profileOf = (account: Account) => account.parts.profile as Profile

/** What speaks against the profile, if anything does. Whoever has a name may keep it. */
function refusalOf({ avatarId, name, sex }: RecordOf<typeof GivenProfile>, ownName?: string) {
  if (!isAvatar(avatarId)) throw badInput('no such avatar')
  if (sex < 1 || sex > 4) throw badInput('no such gender')
  // A name that the viewer already has skips the name rules; at sign-up there is no own name, so
  // they apply to each newcomer.
  return name === ownName ? undefined : refusalOfName(name)
}

/**
 * Refuses in two ways: an unreadable name throws, a forbidden one comes back as a plain-text
 * response. Callers must therefore return what they get from here.
 */
function refusalOfName(name: string): Response | undefined {
  if (!isReadableName(name)) throw badInput('no name')
  // Clients know this very text.
  if (isForbiddenName(name)) return new Response('name contains forbidden words', { status: 400 })
  return undefined
}

function refuseTakenName(name: string, viewer: Account, accounts: Accounts) {
  // The viewer's own account is left out, so changing to another spelling of the same name is no
  // conflict.
  if (accounts.find((one) => one !== viewer && isSameName(nameOf(one), name)))
    throw new Refusal(409, 'NAME_TAKEN', 'Somebody else is called so.')
}

function userAnswer({ viewer, media }: Caller): object {
  const account = viewer()
  const profile = profileOf(account)
  // The whole stored profile goes out, so a field added to it also appears in this answer.
  return {
    ...profile,
    avatarUrl: avatarUrl(profile.avatarId, media),
    firebaseUserId: account.identityId,
    hasNewsBadge: hasUnreadNews(account),
    hasNotificationBadge: false,
    id: account.id,
    invitationCode: account.invitationCode,
    isBanned: false,
    isCampaignAndNewSeasonNotificationOn: true,
    isCommentReplyNotificationOn: true,
    isNewsNotificationOn: true,
  }
}
