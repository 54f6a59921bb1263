import type { ReactNode } from 'react'

import { useApp } from '../../core/useApp'
import { rememberAspectRatio, useAspectRatio } from './imageAspectRatio'
import { NetworkImage } from './NetworkImage'

interface Props {
  url: string
  alt?: string
  placeholder?: ReactNode
  onError?: () => void
  className?: string
}

/** As wide as its place and as high as the picture asks; the second time it keeps the room free. */
export function AspectRatioImage({ url, alt, placeholder = null, onError, className }: Props) {
  const app = useApp()
  const ratio = useAspectRatio(url)
  return (
    <div className={className} style={{ aspectRatio: ratio, overflow: 'hidden' }}>
      <NetworkImage
        eager={ratio === undefined}
        url={url}
        alt={alt}
        height="100%"
        placeholder={placeholder}
        onError={onError}
        onLoaded={(image) => rememberAspectRatio(app, url, image)}
      />
    </div>
  )
}
