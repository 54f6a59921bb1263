import { useTexts } from '../../i18n/locale'
import styles from './SectionHeaderBar.module.css'

/** Heads a part of a long list, with its number of entries. */
export function SectionHeaderBar({ title, count }: { title: string; count: number }) {
  const texts = useTexts()
  return (
    <div className={styles.bar}>
      <h2 className={styles.title}>{title}</h2>
      <span role="status">{texts.section_bar.contents_count({ count })}</span>
    </div>
  )
}
