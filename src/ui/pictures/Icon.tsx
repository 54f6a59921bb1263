import { useState, type CSSProperties } from 'react'

import { classes } from '../classes'
import { builtInIcons } from './builtInIcons'
import styles from './Icon.module.css'
import { SecondChance } from './SecondChance'

interface Props {
  /** Address of the picture: `imagePath('close')`. */
  path: string
  size?: number
  /** Draws a vector picture in the colour of the text around it. */
  tinted?: boolean
  className?: string
}

/** A picture that only decorates: what it stands for is said by the control or text beside it. */
export function Icon({ path, size = 24, tinted = false, className }: Props) {
  const box: CSSProperties = { width: size, height: size }
  const source = builtInIcons.get(path) ?? path
  if (!tinted || !isVectorImage(path)) {
    return <Picture key={source} source={source} className={className} box={box} />
  }
  const mask = `url("${source}") center / contain no-repeat`
  return (
    <span
      aria-hidden
      className={classes(styles.icon, styles.tinted, className)}
      style={{ ...box, mask, WebkitMask: mask }}
    />
  )
}

/** Leaves its place empty while it is lost. */
function Picture({
  source,
  className,
  box,
}: {
  source: string
  className?: string
  box: CSSProperties
}) {
  const [isLost, setIsLost] = useState(false)
  const names = classes(styles.icon, className)
  if (!isLost)
    return <img className={names} style={box} src={source} alt="" onError={() => setIsLost(true)} />
  return (
    <span className={classes(names, styles.lost)} style={box}>
      <SecondChance onTaken={() => setIsLost(false)} />
    </span>
  )
}

function isVectorImage(path: string): boolean {
  return path.toLowerCase().endsWith('.svg')
}
