/*
 * Swaps a wanted location for the one to show: a blocking status wins over everything, and a
 * ranking becomes the home with a request in its arguments.
 */
import type { SystemStatusInfo } from '../core/systemStatus'
import type { Location } from './route'
import {
  forceUpdateLocation,
  maintenanceLocation,
  rankingLocation,
  workListLocation,
} from './routes'

let rankingRequests = 0

/** Where a navigation really leads. */
export function redirect(
  location: Location,
  { status, hasRankings }: { status: SystemStatusInfo['status']; hasRankings: () => boolean },
): Location {
  if (status === 'forceUpdate') return forceUpdateLocation()
  if (status === 'maintenance') return maintenanceLocation()
  if (!isRanking(location)) return location
  if (!hasRankings()) return workListLocation()
  // Counted across the module, so asking for the same ranking again gives '2' after '1', a new
  // request.
  rankingRequests += 1
  return workListLocation({ ranking: { ...location.args, key: `${rankingRequests}` } })
}

function isRanking(location: Location): location is ReturnType<typeof rankingLocation> {
  return location.route === rankingLocation
}
