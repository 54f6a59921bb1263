/*
 * A checkbox whose state belongs to the caller, beside a sentence pieced together from translated
 * parts, with `gapBefore` giving the gap in front of a part. Two of the parts are links that push
 * their page on the stack.
 */
import { useId, type Ref } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { gapBefore } from '../../i18n/sentence'
import type { Location } from '../../navigation/route'
import { privacyPolicyLocation, serviceTermsLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import styles from './TermsConsent.module.css'

interface Props {
  /**
   * Reaches the whole row, which `WelcomePage` shakes when consent is missing.
   */
  ref?: Ref<HTMLDivElement>
  hasAgreed: boolean
  onChange: (hasAgreed: boolean) => void
}

/** The whole line ticks the box, but its links open what they name. */
export function TermsConsent({ ref, hasAgreed, onChange }: Props) {
  // Ties the label to the box, so that a tap on the plain words toggles it.
  const id = useId()
  const { terms_of_service, and, privacy_policy, agree } = useTexts().welcome
  return (
    <div ref={ref} className={styles.row}>
      <input
        id={id}
        type="checkbox"
        className={styles.box}
        checked={hasAgreed}
        onChange={(event) => onChange(event.target.checked)}
      />
      <label htmlFor={id} className={styles.sentence}>
        <PageLink text={terms_of_service} to={serviceTermsLocation()} />
        {gapBefore(and) + and + gapBefore(privacy_policy)}
        <PageLink text={privacy_policy} to={privacyPolicyLocation()} />
        {gapBefore(agree) + agree}
      </label>
    </div>
  )
}

/**
 * A button inside a label keeps its click to itself, so opening a page doesn't tick the box. Its
 * type keeps it from submitting a form around it.
 */
function PageLink({ text, to }: { text: string; to: Location }) {
  const app = useApp()
  return (
    <button type="button" className={styles.link} onClick={() => void push(app, to)}>
      {text}
    </button>
  )
}
