import { record, text } from '../../src/models/record'
import type { Accounts } from '../accounts'
import type { Account } from '../data/tables'
import type { Backend, Domain } from '../domain'
import type { Login } from '../identity'
import { notFound, Refusal } from '../refusal'

const GivenLogin = record({ providerName: text, providerSub: text })
/** Names the account that the viewer wants on this phone. */
const Wish = record({ inheritedUserId: text })

/**
 * How a viewer's account follows them to another phone. Nothing here lets anybody into an account: only
 * a sign-in by its own login does.
 */
export const transfer = ({ accounts, now }: Backend): Domain => ({
  rest: {
    /** From now on the account is found by its viewer's login. */
    async 'PATCH /v1/users/providers'({ identity, viewer, body }) {
      const account = viewer()
      const { providerName, providerSub } = await body(GivenLogin)
      const { login } = identity()
      if (!login || login.providerName !== providerName || login.providerSub !== providerSub)
        throw new Refusal(403, 'FORBIDDEN', 'This is not the login of the viewer.')
      account.parts.login = login
    },

    'GET /v1/users/:providerName/:providerSub'({ param }) {
      const found = accounts.find(({ parts }) => {
        const login = parts.login as Login | undefined
        return (
          login?.providerName === param('providerName') &&
          login.providerSub === param('providerSub')
        )
      })
      if (!found) throw notFound('login')
      return { userId: found.id }
    },

    async 'POST /v1/users/account-inheritance/before-registration'({ body }) {
      const { inheritedUserId } = await body(Wish)
      findAccount(accounts, inheritedUserId)
    },

    async 'POST /v1/users/account-inheritance/after-registration'({ viewer, body, request }) {
      const own = viewer()
      const { inheritedUserId } = await body(Wish)
      const phone = request.headers.get('device-id') ?? ''
      accounts.leave(own, findAccount(accounts, inheritedUserId), phone, now())
    },
  },
})

function findAccount(accounts: Accounts, id: string): Account {
  const account = accounts.byId(id)
  if (!account) throw notFound('account')
  return account
}
