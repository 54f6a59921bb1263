import type { App } from '../../../core/app'
import type { PageLife } from '../../../navigation/perPage'
import { close, stackAtom } from '../../../navigation/stack'

/** Whatever stands open over the page from below, such as its list of episodes. */
export function closeSheets(app: App, { life }: { readonly life: PageLife }): void {
  for (const { id, name } of app.store.get(stackAtom))
    if (id > life.id && name === 'sheet') close(app, id)
}
