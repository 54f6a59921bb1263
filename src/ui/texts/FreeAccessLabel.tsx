/*
 * Shows one of two pictures in the current language. The exported components fix the picture and
 * its alternative text, and pass size and state on to a shared `Label`.
 */
import { useAtomValue } from 'jotai'

import { imagePath } from '../../i18n/images'
import { localeAtom, useTexts } from '../../i18n/locale'
import styles from './FreeAccessLabel.module.css'

const heights = { small: 14, normal: 22, large: 28 }

interface Props {
  size?: keyof typeof heights
  available?: boolean
  dimmed?: boolean
}

/** Marks what can be watched for an advertisement. */
export function FreeAfterAdLabel(props: Props) {
  // The fixed values follow the spread, so passed props can't replace them.
  return <Label {...props} image="free_after_ad" name={useTexts().free_after_ad} />
}

/** Marks what can be watched for free after a while. */
export function FreeAfterWaitLabel(props: Props) {
  return <Label {...props} image="free_after_wait" name={useTexts().free_label.free_wait} />
}

/**
 * `available={false}` changes the picture, as from `free_after_ad` to `free_after_ad_disable`,
 * while `dimmed` halves the opacity; both can apply at once.
 */
function Label({
  image,
  name,
  size = 'normal',
  available = true,
  dimmed = false,
}: Props & { image: 'free_after_ad' | 'free_after_wait'; name: string }) {
  const locale = useAtomValue(localeAtom)
  return (
    <img
      className={styles.label}
      style={{ height: heights[size], opacity: dimmed ? 0.5 : undefined }}
      src={imagePath(available ? image : `${image}_disable`, locale)}
      alt={name}
    />
  )
}
