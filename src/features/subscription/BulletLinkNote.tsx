/*
 * Sets a tappable link inside a sentence that comes in three parts. The gaps around the link are
 * worked out from the text that follows each one, so callers pass the parts without caring for
 * spaces.
 */
import { gapBefore } from '../../i18n/sentence'
import { TextLink } from '../../ui/controls/TextLink'
import styles from './BulletLinkNote.module.css'

interface Props {
  before: string
  link: string
  after: string
  onLinkTap: () => void
}

/** A note with a link in its middle. */
export function BulletLinkNote({ before, link, after, onLinkTap }: Props) {
  return (
    <div className={styles.note}>
      <span aria-hidden>・</span>
      <p>
        {before + gapBefore(link)}
        <TextLink text={link} className={styles.link} onTap={onLinkTap} />
        {gapBefore(after) + after}
      </p>
    </div>
  )
}
