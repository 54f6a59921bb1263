import { useAtomValue } from 'jotai'

import { systemStatusAtom } from '../core/systemStatus'
import { imagePath } from '../i18n/images'
import { useTexts } from '../i18n/locale'
import { StatusPage } from './StatusPage'

export function MaintenancePage() {
  const texts = useTexts().maintain
  const status = useAtomValue(systemStatusAtom)
  const told = status.status === 'maintenance' ? status : undefined
  return (
    <StatusPage
      picture={imagePath('maintain')}
      title={told?.title ?? texts.title}
      description={told?.message ?? texts.description}
    />
  )
}
