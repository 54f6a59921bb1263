/*
 * Draws a coloured ribbon with the environment's name, hidden from screen readers, or nothing
 * where the environment has no banner.
 */
import { useApp } from '../core/useApp'
import styles from './EnvironmentBanner.module.css'

export function EnvironmentBanner() {
  const { banner } = useApp().environment
  if (!banner) return null
  return (
    <div className={styles.corner} aria-hidden>
      <span className={styles.ribbon} style={{ background: banner.colour }}>
        {banner.name}
      </span>
    </div>
  )
}
