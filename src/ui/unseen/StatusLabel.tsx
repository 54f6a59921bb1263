import { useTexts } from '../../i18n/locale'
import styles from './StatusLabel.module.css'

/** A small red label: 0 to 2 say what is new, 3 to 7 that it can't be bought; others are nothing. */
export function StatusLabel({ code }: { code: number }) {
  const { tag_icon: tag, status_icon: status } = useTexts()
  const news = [tag.new_work, tag.new_season, tag.new_episodes]
  const text = news[code] ?? (code >= 3 && code <= 7 ? status.not_possible : undefined)
  return text === undefined ? null : <span className={styles.label}>{text}</span>
}
