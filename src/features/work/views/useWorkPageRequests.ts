import { useRequests } from '../../../core/requests'
import { useApp } from '../../../core/useApp'
import type { WorkPage } from '../page/workPage'
import { showTransitionNotice } from './TransitionNotice'

/** Does what the open work asks of its page. While another page lies above, the requests wait. */
export function useWorkPageRequests({ requests, playback, video }: WorkPage): void {
  const app = useApp()
  useRequests(requests, (request) => {
    if (request.kind !== 'episodeTransitionRestricted') return
    showTransitionNotice(app, () => {
      if (request.wasPlaying && !video.state().isPlaying) playback.togglePlay()
    })
  })
}
