import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { isKoreaForcedAtom, storedCountryCode } from '../../../core/country'
import { UserRemoteDataSource } from '../../../net/sources/user'

export type AgeVerificationResult =
  | 'success'
  /** The viewer has not passed the identity check yet. */
  | 'verificationRequired'
  | 'accessDenied'
  | 'failed'

const LEAST_AGE = 19

/** Works rated 19+ are open to everybody outside Korea, and there to adults only. */
export async function verifyAge(
  app: App,
  { isKorea19 }: { readonly isKorea19: boolean },
): Promise<AgeVerificationResult> {
  if (!isKorea19) return 'success'
  const isKorea = app.store.get(isKoreaForcedAtom) || (await storedCountryCode(app)) === 'KR'
  if (!isKorea) return 'success'
  try {
    const { koreaAge } = await UserRemoteDataSource.getUserVerification(app)
    if (koreaAge === undefined) return 'verificationRequired'
    return koreaAge >= LEAST_AGE ? 'success' : 'accessDenied'
  } catch (error) {
    if (error instanceof AppError) return 'failed'
    throw error
  }
}
