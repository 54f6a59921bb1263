/*
 * Hands the app down the React tree by a context, and throws outside a provider.
 */
import { createContext, useContext } from 'react'

import type { App } from './app'

export const AppContext = createContext<App | null>(null)

export function useApp(): App {
  const app = useContext(AppContext)
  if (!app) throw new Error('useApp needs an AppProvider above it')
  return app
}
