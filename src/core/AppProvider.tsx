/*
 * Hands the App to the components below through context and makes its store the one that jotai's
 * hooks use there.
 */
import { Provider } from 'jotai'
import type { ReactNode } from 'react'

import type { App } from './app'
import { AppContext } from './useApp'

export function AppProvider({ app, children }: { app: App; children: ReactNode }) {
  return (
    <AppContext value={app}>
      <Provider store={app.store}>{children}</Provider>
    </AppContext>
  )
}
