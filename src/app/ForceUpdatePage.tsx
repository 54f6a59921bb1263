import { useApp } from '../core/useApp'
import { imagePath } from '../i18n/images'
import { useTexts } from '../i18n/locale'
import { PrimaryButton } from '../ui/controls/Button'
import { StatusPage } from './StatusPage'

export function ForceUpdatePage() {
  const { platform, environment } = useApp()
  const texts = useTexts().force_update
  const storePage = `${environment.storeOrigin}/store/apps/details?id=${environment.packageName}`
  return (
    <StatusPage
      picture={imagePath('force_update')}
      title={texts.title}
      description={texts.description}
    >
      <PrimaryButton
        expanded
        label={texts.update_now}
        onPressed={() => platform.applicationLinks.open(storePage)}
      />
    </StatusPage>
  )
}
