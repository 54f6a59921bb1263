import type { ComponentType } from 'react'

import type { App } from '../../core/app'
import { open } from '../../navigation/open'
import { page } from '../../navigation/pages'
import { route } from '../../navigation/route'

/** One route for all pages to which no link leads. */
const toolLocation = route<{ name: string; view: ComponentType }>({ path: '/debug/:name' })

export const toolPage = page(toolLocation, ({ view: View }) => <View />)

/** Opens a page for testers; the name is for the logs. */
export function openTool(app: App, name: string, view: ComponentType): void {
  open(app, toolLocation({ name, view }))
}
