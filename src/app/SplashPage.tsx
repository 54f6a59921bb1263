import { useEffect } from 'react'

import { useApp } from '../core/useApp'
import { openStartPage } from '../navigation/startPage'
import { LoadingPage } from './LoadingPage'

/** The place to go when the app should choose its first page anew. */
export function SplashPage() {
  const app = useApp()
  useEffect(() => openStartPage(app), [app])
  return <LoadingPage />
}
