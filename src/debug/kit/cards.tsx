/*
 * Draws the cards in which testers' pages show facts, and a long text that can be folded.
 * KeyValueCard lays its rows out inside Card; LongText stands on its own and leaves the folding to
 * Expandable.
 */
import { useState, type ReactNode } from 'react'

import { classes } from '../../ui/classes'
import { TextButton } from './controls'
import styles from './kit.module.css'

export function Card({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <section className={styles.card}>
      {title && <h2 className={styles.title}>{title}</h2>}
      {children}
    </section>
  )
}

export type Rows = readonly (readonly [label: string, value: string])[]

export function KeyValueCard({ title, rows }: { title: string; rows: Rows }) {
  return (
    <Card title={title}>
      <dl className={styles.rows}>
        {rows.map(([label, value], index) => (
          // A header may come twice.
          <div key={index} style={{ display: 'contents' }}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
    </Card>
  )
}

/** A long text begins with its first lines; another text begins anew. */
export function LongText({ text }: { text: string }) {
  // Without the key, React would keep the open or folded state of the previous text when another
  // one is passed in.
  return <Expandable key={text} text={text} />
}

function Expandable({ text }: { text: string }) {
  const isLong = isLongText(text)
  // A short text starts expanded and gets no button, so it is never cut off.
  const [isExpanded, setIsExpanded] = useState(!isLong)
  return (
    <div>
      <pre className={classes(styles.long, !isExpanded && styles.collapsed)}>{text}</pre>
      {isLong && (
        <TextButton
          label={isExpanded ? '折りたたむ' : '展開する'}
          onPressed={() => setIsExpanded(!isExpanded)}
        />
      )}
    </div>
  )
}

/**
 * 240 characters without a line break stay open and 241 fold; six line breaks make seven lines and
 * fold too.
 */
const isLongText = (text: string) => text.length > 240 || text.split('\n').length >= 7
