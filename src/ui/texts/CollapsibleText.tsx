import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { flushSync } from 'react-dom'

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
  const [cut, setCut] = useState<number | null>()
  const width = useRef<number>(undefined)

  const measure = useEffectEvent(() => {
    if (box.current) setCut(findCut(box.current, characters, labels.see_more, lines))
  })
  useLayoutEffect(() => {
    // With the page's own layout, before it is painted.
    const frame = requestAnimationFrame(() => flushSync(() => measure()))
    return () => cancelAnimationFrame(frame)
  }, [characters, labels.see_more, lines])

  const onResize = useEffectEvent((current: number) => {
    // The width is 0 while another page covers this one.
    if (current === 0 || current === width.current) return
    if (width.current !== undefined) measure()
    width.current = current
  })
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => onResize(entry!.contentRect.width))
    const follow = () => measure()
    observer.observe(box.current!)
    document.fonts?.addEventListener('loadingdone', follow)
    return () => {
      observer.disconnect()
      document.fonts?.removeEventListener('loadingdone', follow)
    }
  }, [])

  return (
    // Marks between its phrases would move what has been measured.
    <div ref={box} className={styles.box} data-as-written>
      {cut == null ? (
        // Laid out once it is known how much of it shows.
        <p className={styles.text}>{cut === null && text}</p>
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

/** Lays the text out once, unseen, in the place and style in which it will stand. */
function findCut(
  box: HTMLElement,
  characters: readonly string[],
  label: string,
  lines: number,
): number | null {
  const probe = document.createElement('p')
  probe.className = `${styles.text} ${styles.probe}`
  const text = document.createTextNode(characters.join(''))
  const tail = document.createElement('span')
  tail.className = styles.tail!
  tail.textContent = '...'
  const labelled = document.createElement('span')
  labelled.className = styles.label!
  labelled.textContent = label
  tail.append(labelled)
  probe.append(text, tail)
  box.append(probe)

  const lineHeight = parseFloat(getComputedStyle(probe).lineHeight)
  const { top, right, height } = probe.getBoundingClientRect()
  const tailWidth = tail.getBoundingClientRect().width
  const range = document.createRange()
  range.setStart(text, 0)
  function fits(count: number) {
    range.setEnd(text, characters.slice(0, count).join('').length)
    const end = [...range.getClientRects()].at(-1)
    if (!end) return true
    const line = Math.floor(((end.top + end.bottom) / 2 - top) / lineHeight)
    return line < lines - 1 || (line === lines - 1 && end.right + tailWidth <= right)
  }
  const isShort = height <= lines * lineHeight + 1
  const cut = isShort ? null : longestFit(characters.length, fits)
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
