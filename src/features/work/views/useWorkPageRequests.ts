import { detach } from '../../../core/detach'
import { useRequests } from '../../../core/requests'
import { useApp } from '../../../core/useApp'
import type { WorkPage } from '../page/workPage'
import { keepInOrder } from './keepInOrder'

/** Does what the open work asks of its page. While another page lies above, the requests wait. */
export function useWorkPageRequests(page: WorkPage): void {
  const app = useApp()
  useRequests(page.requests, (request) => {
    if (request.kind === 'episodeTransitionRestricted')
      detach(app, 'Keeping episodes in order', keepInOrder(app, page, request))
  })
}
