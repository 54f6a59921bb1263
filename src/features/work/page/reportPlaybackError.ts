import { perApp, type App } from '../../../core/app'
import type { VideoError } from '../../../platform/video'
import { playbackErrorReport, type PlaybackErrorContext } from './playbackError'

const MOST_REMEMBERED = 100

const reported = perApp(() => new Set<string>())

/** A failure of the player goes to the crash reports once, however often it comes again. */
export function reportPlaybackError(
  app: App,
  failure: VideoError,
  context: PlaybackErrorContext,
): void {
  const report = playbackErrorReport(failure, context)
  const known = reported(app)
  if (!report || known.has(report.fingerprint)) return
  known.add(report.fingerprint)
  const [oldest] = known
  if (known.size > MOST_REMEMBERED) known.delete(oldest!)
  const { error, lines: information, isFatal: fatal } = report
  const send = async () =>
    app.platform.crashReports.record({ error, stack: error.stack, information, fatal })
  // What could not be sent is told again when it comes again.
  send().catch(() => known.delete(report.fingerprint))
}
