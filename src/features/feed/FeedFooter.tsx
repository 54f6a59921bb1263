import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { TextLink } from '../../ui/controls/TextLink'
import { LoadingFooter } from '../../ui/lists/LoadingFooter'
import { errorMessage } from '../../ui/states/ErrorView'
import styles from './FeedFooter.module.css'
import { fetchFollowingPage, followingPageAtom } from './recommendFeed'

/** Under the last slot: more clips are on their way, or could not be fetched. */
export function FeedFooter() {
  const app = useApp()
  const texts = useTexts()
  const { isLoading, error } = useAtomValue(followingPageAtom)
  if (error === undefined) return <LoadingFooter visible={isLoading} />
  return (
    <p className={styles.failure} role="alert">
      {errorMessage(texts, error)}{' '}
      <TextLink
        text={texts.empty_panel.default_message.retry_action_title}
        onTap={() => fetchFollowingPage(app)}
      />
    </p>
  )
}
