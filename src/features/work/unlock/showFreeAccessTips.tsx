/*
 * Opens a bottom sheet with a title, a picture and a text on one of two free ways. The way picks
 * both the label and the component drawn inside. The label is read from the store once, at the
 * opening, whereas the components read their texts through hooks.
 */
import { useAtomValue } from 'jotai'

import type { App } from '../../../core/app'
import { imagePath } from '../../../i18n/images'
import { localeAtom, textsOf, useTexts } from '../../../i18n/locale'
import { gapBefore } from '../../../i18n/sentence'
import { showBottomSheet } from '../../../ui/layers/showBottomSheet'
import { Lines } from '../../../ui/texts/Lines'
import styles from './showFreeAccessTips.module.css'

/** Explains how a season goes on for free: after a while, or for an advertisement. */
export function showFreeAccessTips(app: App, way: 'wait' | 'ad'): void {
  const texts = textsOf(app.store)
  showBottomSheet(app, {
    label: way === 'wait' ? texts.free_label.free_wait : texts.free_after_ad,
    closeButton: true,
    content: () => (way === 'wait' ? <WaitTips /> : <AdTips />),
  })
}

function WaitTips() {
  const texts = useTexts()
  // Subscribes to the locale, so the picture is chosen again when the language changes.
  const locale = useAtomValue(localeAtom)
  return (
    <div className={styles.tips}>
      <h2>
        <Lines text={texts.work_detail_free_after_wait_tips_title} />
      </h2>
      <img src={imagePath('tips_free_after_wait_a_pattern', locale)} alt="" />
      <p className={styles.bright}>
        <Lines text={texts.work_detail_free_after_wait_tips_message} />
      </p>
    </div>
  )
}

function AdTips() {
  const texts = useTexts()
  // This piece and the next continue the sentence begun by message 2, this one in bold. Both are
  // kept in variables because each is used twice: to work out the gap before it, and as the text
  // itself. JSX drops the line breaks between the pieces, so without those gaps nothing would part
  // them.
  const often = texts.work_detail_free_after_ad_tips_message_3
  const end = texts.work_detail_free_after_ad_tips_message_4
  const locale = useAtomValue(localeAtom)
  return (
    <div className={styles.tips}>
      <h2>
        <Lines text={texts.work_detail_free_after_ad_tips_title} />
      </h2>
      <img src={imagePath('tips_free_after_ad_a_pattern', locale)} alt="" />
      <p>{texts.work_detail_free_after_ad_tips_message_1}</p>
      <p>
        {texts.work_detail_free_after_ad_tips_message_2}
        {gapBefore(often)}
        <b>{often}</b>
        {gapBefore(end)}
        {end}
      </p>
      <p>{texts.work_detail_free_after_ad_tips_message_5}</p>
    </div>
  )
}
