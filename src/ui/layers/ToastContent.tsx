/*
 * Lays out one notice: an optional picture, a title and an optional subtitle. `showToast` builds
 * it as the content of a toast; a missing picture or subtitle leaves no empty element behind.
 */
import { Icon } from '../pictures/Icon'
import { Lines } from '../texts/Lines'
import styles from './ToastContent.module.css'

/** The light chip of the notices. */
export function ToastContent({
  title,
  subtitle,
  iconPath,
}: {
  title: string
  subtitle?: string
  iconPath?: string
}) {
  return (
    <div className={styles.chip}>
      {iconPath && <Icon path={iconPath} size={20} />}
      <div className={styles.texts}>
        <p className={styles.title}>
          <Lines text={title} />
        </p>
        {subtitle && (
          <p className={styles.subtitle}>
            <Lines text={subtitle} />
          </p>
        )}
      </div>
    </div>
  )
}
