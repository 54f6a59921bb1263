import { kept } from '../../core/kept'

/* What a start must know before anybody is asked. */

/** False, or absent, on a phone that has to welcome its viewer. */
export const hasSignedUp = kept('isSignUp', 'flag')
export const agreedTosVersion = kept('agreedTosVersionCode', 'number')
/** From the order to delete the account until it is known what has become of it. */
export const isDeletingAccount = kept('isDeletingAccount', 'flag')
/** The back end has deleted it, and the phone is still to be wiped. */
export const isAccountDeleted = kept('isAccountDeleted', 'flag')
