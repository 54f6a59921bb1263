import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react'

import { useTexts } from '../../i18n/locale'
import { charactersOf } from './characters'
import styles from './CollapsibleText.module.css'

/** A synopsis of two lines with a label that shows the rest; a tap anywhere opens and closes it. */
export function CollapsibleText({ text, lines = 2 }: { text: string; lines?: number }) {
  const labels = useTexts().show_more_button
  const characters = useMemo(() => charactersOf(text), [text])
  const box = useRef<HTMLDivElement>(null)
  const [expanded, setExpanded] = useState(false)
  /** How many characters fit beside the label; null when the whole text does. */
  const [cut, setCut] = useState<number | null>(null)

  const measure = () => {
    if (box.current) setCut(findCut(box.current, characters, labels.see_more, lines))
  }
  useLayoutEffect(measure, [characters, labels.see_more, lines])

  const onResize = useEffectEvent(measure)
  useEffect(() => {
    const observer = new ResizeObserver(() => onResize())
    const onFonts = () => onResize()
    observer.observe(box.current!)
    document.fonts?.addEventListener('loadingdone', onFonts)
    return () => {
      observer.disconnect()
      document.fonts?.removeEventListener('loadingdone', onFonts)
    }
  }, [])

  return (
    <div ref={box} className={styles.box}>
      {cut === null ? (
        <p className={styles.text}>{text}</p>
      ) : (
        <button
          type="button"
          className={styles.text}
          aria-expanded={expanded}
          onClick={() => setExpanded(!expanded)}
        >
          {expanded ? text : `${characters.slice(0, cut).join('')}...`}
          <span className={styles.label}>{expanded ? labels.close : labels.see_more}</span>
        </button>
      )}
    </div>
  )
}

/** Lays the text out unseen, in the place and style in which it will stand. */
function findCut(
  box: HTMLElement,
  characters: readonly string[],
  label: string,
  lines: number,
): number | null {
  const probe = document.createElement('p')
  probe.className = `${styles.text} ${styles.probe}`
  box.append(probe)
  const height = (content: string, ...more: Node[]) => {
    probe.replaceChildren(content, ...more)
    return probe.clientHeight
  }
  const limit = height(Array(lines).fill('x').join('\n')) + 1
  const tail = document.createElement('span')
  tail.className = styles.label!
  tail.textContent = label
  const fits = (count: number) => height(`${characters.slice(0, count).join('')}...`, tail) <= limit
  const cut = height(characters.join('')) <= limit ? null : longestFit(characters.length, fits)
  probe.remove()
  return cut
}

/** The largest count that fits, when every smaller one does too. */
export function longestFit(most: number, fits: (count: number) => boolean): number {
  let low = 0
  let high = most
  while (low < high) {
    const middle = Math.ceil((low + high) / 2)
    if (fits(middle)) low = middle
    else high = middle - 1
  }
  return low
}
