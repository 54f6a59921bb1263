import type { CSSProperties, ReactNode } from 'react'

import styles from './Skeleton.module.css'

/** Stands in for content that is still loading: blocks in any layout, under one sweep of light. */
export function SkeletonShimmer({ children }: { children: ReactNode }) {
  return (
    <div className={styles.shimmer} aria-busy="true">
      {children}
    </div>
  )
}

/** Without a width it takes all that there is, without a height as much as its hidden children need. */
export function SkeletonBlock({
  width = '100%',
  height,
  radius,
  children,
}: {
  width?: CSSProperties['width']
  height?: number
  radius: number
  children?: ReactNode
}) {
  return (
    <div className={styles.block} style={{ width, height, borderRadius: radius }}>
      {children}
    </div>
  )
}
