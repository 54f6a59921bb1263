import { perApp, type App } from '../../core/app'
import { RecommendFeedRemoteDataSource } from '../../net/sources/recommendFeed'

const runningReports = perApp(() => new Set<Promise<boolean>>())

/** Tells the back end, which leaves the clip out until all were seen. False when that failed. */
export async function reportSeen(app: App, creativeId: string): Promise<boolean> {
  const running = runningReports(app)
  const report = RecommendFeedRemoteDataSource.updateFeedViewStatus(app, {
    body: { creativeId },
  }).then(
    () => true,
    () => false,
  )
  running.add(report)
  const isReported = await report
  running.delete(report)
  return isReported
}

/** Lets all clips come again, those on their way to be reported included. False when that failed. */
export async function forgetSeen(app: App): Promise<boolean> {
  await Promise.all(runningReports(app))
  return RecommendFeedRemoteDataSource.resetFeedRecycle(app).then(
    () => true,
    () => false,
  )
}
