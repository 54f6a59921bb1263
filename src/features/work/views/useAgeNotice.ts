/*
 * Watches the age result of a work's gate and answers each outcome that bars playing with a
 * dialog. The effect asks once when mounted and again at each change of the atom, and `telling`
 * runs the handler. After a detour to identity verification the handler stays pending until the
 * result differs, while a refusal or a failure ends in closing the page.
 */
import { useEffect, useEffectEvent, useState } from 'react'

import { busy } from '../../../core/busy'
import { useApp } from '../../../core/useApp'
import { whenAtom } from '../../../core/whenAtom'
import { useTexts } from '../../../i18n/locale'
import { identityVerificationLocation } from '../../../navigation/routes'
import { push } from '../../../navigation/stack'
import { usePage } from '../../../navigation/usePage'
import { showAppDialog } from '../../../ui/layers/showAppDialog'
import type { WorkPage } from '../page/workPage'

/** Says why a work doesn't play for this viewer. Nothing else can be done here: the page closes with it. */
export function useAgeNotice({ gate, route, currentIdAtom }: WorkPage): void {
  const app = useApp()
  const page = usePage()
  const texts = useTexts()
  // React calls `busy` once and keeps its result, so every run goes through the same object.
  const [telling] = useState(busy)

  // As an effect event it sees the latest texts and route without a new subscription.
  const tell = useEffectEvent(async () => {
    const age = app.store.get(gate.ageAtom)
    const frame = { dismissOnBarrierTap: false, allowBackDismiss: false }
    if (age === 'verificationRequired') {
      const { title, description, positive_button, cancel_button } = texts.age_verification_modal
      const choice = await showAppDialog(app, {
        ...frame,
        title,
        message: description,
        primaryLabel: positive_button,
        secondaryLabel: cancel_button,
      })
      // Any answer but the primary one leaves the page.
      if (choice !== 'primary') return page.close()
      const seasonId = 'seasonId' in route ? route.seasonId : undefined
      const episodeId = app.store.get(currentIdAtom)
      await push(app, identityVerificationLocation({ workId: route.workId, seasonId, episodeId }))
      // The page asks for the age again now. What it knew before says nothing any more.
      await whenAtom(app, gate.ageAtom, (known) => known !== age)
    }
    if (age === 'accessDenied' || age === 'failed') {
      const { title, message, button_label } =
        age === 'failed' ? texts.age_verification_fail_modal : texts.age_access_denied_modal
      await showAppDialog(app, { ...frame, title, message, primaryLabel: button_label })
      page.close()
    }
  })
  useEffect(() => {
    const tellOnce = () => void telling.run(app, () => tell())
    // A Jotai subscription reports only later changes, so the present value needs its own call.
    tellOnce()
    return app.store.sub(gate.ageAtom, tellOnce)
  }, [app, gate, telling])
}
