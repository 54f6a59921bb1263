import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { LoadingFooter } from '../../ui/lists/LoadingFooter'
import { fetchFollowingPage, followingPageAtom } from './recommendFeed'

/** Under the last slot: more clips are on their way, or could not be fetched. */
export function FeedFooter() {
  const app = useApp()
  const { isLoading, error } = useAtomValue(followingPageAtom)
  return <LoadingFooter visible={isLoading} error={error} onRetry={() => fetchFollowingPage(app)} />
}
