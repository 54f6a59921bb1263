import type { VideoError } from '../../platform/video'

const lostOrTooSlow = [2001, 2002]

/** Such a failure goes away by itself. */
export function isVideoConnectionLost({ httpStatus, errorCode }: VideoError): boolean {
  return httpStatus === undefined && lostOrTooSlow.includes(errorCode)
}
