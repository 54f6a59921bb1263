import type { App } from '../../core/app'
import { sharedAnswer } from '../../core/sharedAnswer'
import { askStore } from './askStore'

const FRESH_FOR_MS = 5 * 60_000

const answer = sharedAnswer((app) => askStore(app, (store) => store.offerings()))

/** All that the store sells, for everybody who shows or looks up a price. */
export const storeOfferings = (app: App) => answer.read(app, FRESH_FOR_MS)

/** What a newcomer is offered is gone with the first purchase. */
export const forgetOfferings = answer.forget
