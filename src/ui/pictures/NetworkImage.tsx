import {
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type ReactNode,
} from 'react'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { classes } from '../classes'
import { useFirstSight } from '../useFirstSight'
import { reportImageFailure } from './imageFailure'
import { ImagePlaceholder } from './ImagePlaceholder'
import styles from './NetworkImage.module.css'
import { SecondChance } from './SecondChance'

interface Props {
  url: string
  /** Empty when a text beside the picture says the same. */
  alt?: string
  width?: CSSProperties['width']
  height?: CSSProperties['height']
  fit?: 'cover' | 'contain'
  /** Loads it at once and not only when it comes near the screen. */
  eager?: boolean
  /** Milliseconds; 0 shows it at once. */
  fadeIn?: number
  /** In the place of the plain box that the picture fades in from; null for none at all. */
  placeholder?: ReactNode
  /** Shown when there is no picture. */
  errorView?: ReactNode
  onLoaded?: (image: HTMLImageElement) => void
  /** Also called for an empty address. */
  onError?: () => void
  /** Logs a failure for the testers. */
  report?: (app: App, url: string) => Promise<void>
  className?: string
}

/**
 * A picture of the service. It fills the box that its class or its size gives it, never changes that
 * box while it loads, and never fails a screen. A picture that was lost is tried again later.
 */
export function NetworkImage({ width, height, className, ...image }: Props) {
  const isCovered = image.placeholder === undefined && image.fit !== 'contain'
  return (
    <span
      className={classes(styles.box, isCovered && styles.covered, className)}
      style={{ width, height }}
    >
      <Picture key={image.url} {...image} />
    </span>
  )
}

/** A picture that has been `loaded` still fades in over its placeholder until it is `shown`. */
type State = 'loading' | 'loaded' | 'shown' | 'failed' | 'retrying'

function Picture({
  url,
  alt = '',
  fit = 'cover',
  eager,
  fadeIn = 200,
  placeholder,
  errorView = placeholder === undefined ? <ImagePlaceholder /> : placeholder,
  onLoaded,
  onError,
  report = reportImageFailure,
}: Props) {
  const app = useApp()
  const [state, setState] = useState<State>('loading')
  const image = useRef<HTMLImageElement>(null)

  // Before anything is painted: whoever fits the box to the picture does so in time.
  const showCached = useEffectEvent(() => {
    if (!image.current?.complete || image.current.naturalWidth === 0) return
    setState('shown')
    onLoaded?.(image.current)
  })
  useLayoutEffect(() => showCached(), [])

  if (!url) return <NoPicture onNoticed={onError}>{errorView}</NoPicture>
  if (state === 'failed')
    return (
      <>
        {errorView}
        <SecondChance onTaken={() => setState('retrying')} />
      </>
    )
  const isLoaded = state === 'loaded' || state === 'shown'
  const duration = state === 'shown' ? 0 : fadeIn
  const style: CSSProperties = { objectFit: fit, transitionDuration: `${duration}ms` }
  return (
    <>
      {(state === 'loading' || state === 'loaded') && placeholder}
      {state === 'retrying' && errorView}
      <img
        ref={image}
        className={classes(styles.picture, isLoaded && styles.loaded)}
        style={style}
        src={url}
        alt={alt}
        loading={eager ? 'eager' : 'lazy'}
        decoding="async"
        onLoad={(event) => {
          if (state === 'shown') return
          setState('loaded')
          // Not when the transition ends: a hidden picture has none.
          if (placeholder)
            app.clock.after(fadeIn, () => setState((now) => (now === 'loaded' ? 'shown' : now)))
          onLoaded?.(event.currentTarget)
        }}
        onError={() => {
          setState('failed')
          detach(app, 'The report of a picture', report(app, url))
          onError?.()
        }}
      />
    </>
  )
}

function NoPicture({ onNoticed, children }: { onNoticed?: () => void; children: ReactNode }) {
  useFirstSight(() => onNoticed?.())
  return children
}
