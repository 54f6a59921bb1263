import { AppError } from '../../core/appError'
import type { VideoError } from '../../platform/video'

/** Such a failure goes away by itself. */
export function isConnectionLost(error: unknown): boolean {
  return error instanceof AppError && (error.kind === 'NoConnection' || error.kind === 'Timeout')
}

const lostOrTooSlow = [2001, 2002]

export function isVideoConnectionLost({ httpStatus, errorCode }: VideoError): boolean {
  return httpStatus === undefined && lostOrTooSlow.includes(errorCode)
}
