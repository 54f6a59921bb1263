/*
 * Shows the notice that came with the maintenance status, and falls back to the built-in texts for
 * whatever it lacks.
 */
import { useAtomValue } from 'jotai'

import { systemStatusAtom } from '../core/systemStatus'
import { imagePath } from '../i18n/images'
import { useTexts } from '../i18n/locale'
import { StatusPage } from './StatusPage'

export function MaintenancePage() {
  const texts = useTexts().maintain
  const status = useAtomValue(systemStatusAtom)
  // Title and message fall back separately: a title of only spaces is trimmed to nothing and
  // replaced, while its message still shows.
  const notice = status.status === 'maintenance' ? status : undefined
  return (
    <StatusPage
      picture={imagePath('maintain')}
      title={notice?.title?.trim() || texts.title}
      description={notice?.message?.trim() || texts.description}
    />
  )
}
