import type { App } from '../../core/app'
import { findFailure } from '../pictures/imageFailure'
import { NetworkImage } from '../pictures/NetworkImage'
import { LoadingView } from '../states/LoadingView'

/** A picture that may be absent: an indicator while it loads, and nothing when there is none. */
export function DownloadedImage({ url, className }: { url: string; className?: string }) {
  return (
    <NetworkImage
      eager
      url={url}
      className={className}
      fit="contain"
      fadeIn={0}
      placeholder={<LoadingView />}
      errorView={null}
      report={logLostConnection}
    />
  )
}

async function logLostConnection(app: App, url: string) {
  const { status, reason } = await findFailure(app, url)
  if (status === undefined) app.logger.warning(`Failure download image.HTTP. erro:${reason}`)
}
