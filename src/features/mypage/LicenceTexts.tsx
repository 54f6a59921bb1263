import styles from './LicenceTexts.module.css'

export interface LicenceParagraph {
  readonly text: string
  /** -1 is a heading in the middle. */
  readonly indent: number
}

/** The licences of one package, as the content of a bottom sheet in the colour of the pages. */
export function LicenceTexts({
  packageName,
  licences,
}: {
  packageName: string
  licences: readonly (readonly LicenceParagraph[])[]
}) {
  return (
    <div className={styles.texts}>
      <h2 className={styles.name}>{packageName}</h2>
      {licences.map((paragraphs, index) => (
        <div key={index} className={styles.licence}>
          {paragraphs.map(({ text, indent }, line) => (
            <p
              key={line}
              className={indent === -1 ? styles.heading : styles.paragraph}
              style={{ marginLeft: indent > 0 ? 16 * indent : undefined }}
            >
              {text}
            </p>
          ))}
        </div>
      ))}
    </div>
  )
}
