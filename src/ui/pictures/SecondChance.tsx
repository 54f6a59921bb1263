import { useEffect, useEffectEvent, useRef } from 'react'

import styles from './SecondChance.module.css'

/** Invisible in the place of a lost picture: calls `onTaken` when it is worth another try. */
export function SecondChance({ onTaken }: { onTaken: () => void }) {
  const place = useRef<HTMLSpanElement>(null)
  const wasAway = useRef(false)
  const take = useEffectEvent(onTaken)

  useEffect(() => {
    const retry = () => take()
    const observer = new IntersectionObserver((entries) => {
      if (!entries.at(-1)!.isIntersecting) wasAway.current = true
      else if (wasAway.current) retry()
    })
    observer.observe(place.current!)
    window.addEventListener('online', retry)
    return () => {
      // Another page covers this one.
      wasAway.current = true
      observer.disconnect()
      window.removeEventListener('online', retry)
    }
  }, [])

  return <span ref={place} className={styles.place} />
}
