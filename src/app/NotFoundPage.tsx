import { useApp } from '../core/useApp'
import { pop } from '../navigation/stack'
import { openStartPage } from '../navigation/startPage'
import { MessagePanel } from '../ui/states/MessagePanel'

/** For a route without a page, to which nothing should lead: offers the way back. */
export function NotFoundPage() {
  const app = useApp()
  return <MessagePanel action={{ onTap: () => pop(app) || openStartPage(app) }} />
}
