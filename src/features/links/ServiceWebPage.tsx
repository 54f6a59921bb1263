import { useApp } from '../../core/useApp'
import type { WebPageEntry } from '../../navigation/routes'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { viewerHeaders } from './viewerHeaders'

/** A page of the service's front end, which is told who looks at it. */
export function ServiceWebPage({ entry: { title, url } }: { entry: WebPageEntry }) {
  const app = useApp()
  return <WebPageScreen url={url} title={title} headers={() => viewerHeaders(app)} />
}
