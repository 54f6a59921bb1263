import { useTexts } from '../../i18n/locale'
import styles from './SectionHeaderBar.module.css'

/** Heads a part of a long list, with its number of entries. */
export function SectionHeaderBar({ title, count }: { title: string; count: number }) {
  const texts = useTexts()
  return (
    <div className={styles.bar}>
      <h3 className={styles.title}>{title}</h3>
      <span>{texts.section_bar.contents_count({ count })}</span>
    </div>
  )
}
