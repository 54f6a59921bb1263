import type { CSSProperties } from 'react'

import { classes } from '../classes'
import { builtInIcons } from './builtInIcons'
import styles from './Icon.module.css'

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
    return <img className={classes(styles.icon, className)} style={box} src={source} alt="" />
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

function isVectorImage(path: string): boolean {
  return path.toLowerCase().endsWith('.svg')
}
