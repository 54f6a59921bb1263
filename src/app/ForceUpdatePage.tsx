/*
 * Tells the viewer to take the newer release, and asks the platform to fetch it from the store
 * when the button is pressed. The button shows its loading state for as long as that request runs.
 */
import { useAtomValue } from 'jotai'

import { askPort } from '../core/askPort'
import { busy } from '../core/busy'
import { useApp } from '../core/useApp'
import { imagePath } from '../i18n/images'
import { useTexts } from '../i18n/locale'
import { PrimaryButton } from '../ui/controls/Button'
import { StatusPage } from './StatusPage'

const PATIENCE_MS = 15_000
/**
 * Outside the component, so the busy state is shared by every mount of the page and isn't lost
 * when it is drawn anew.
 */
const updating = busy()

export function ForceUpdatePage() {
  const app = useApp()
  const texts = useTexts().force_update
  const isUpdating = useAtomValue(updating.atom)

  function update() {
    const { storeOrigin, packageName } = app.environment
    const lead = () =>
      app.platform.release.update(`${storeOrigin}/store/apps/details?id=${packageName}`)
    return updating.run(app, () =>
      askPort(app, 'The newer release', lead, { within: PATIENCE_MS, or: undefined }),
    )
  }

  return (
    <StatusPage
      picture={imagePath('force_update')}
      title={texts.title}
      description={texts.description}
    >
      <PrimaryButton
        expanded
        label={texts.update_now}
        state={isUpdating ? 'loading' : 'enabled'}
        onPressed={update}
      />
    </StatusPage>
  )
}
