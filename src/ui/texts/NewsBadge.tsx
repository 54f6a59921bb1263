import { imagePath } from '../../i18n/images'
import { useSpokenNames } from '../../i18n/spokenNames'
import { Icon } from '../pictures/Icon'

/** Marks what leads to news that nobody has read. */
export function NewsBadge({ className }: { className?: string }) {
  return (
    <span role="img" aria-label={useSpokenNames().unreadNews} className={className}>
      <Icon path={imagePath('new_notification')} size={12} />
    </span>
  )
}
