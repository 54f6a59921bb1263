import { Icon } from '../pictures/Icon'
import { Pressable, type PressableProps } from './Pressable'

interface Props extends Omit<PressableProps, 'children' | 'feedback' | 'aria-label'> {
  /** Address of the picture: `imagePath('close')`. */
  path: string
  /** What screen readers call it. */
  label: string
  size?: number
  /** Draws a vector picture in the colour of the text around it. */
  tinted?: boolean
}

/** A picture that can be tapped; the area that a finger hits is larger than a small one. */
export function IconButton({ path, label, size, tinted, ...button }: Props) {
  return (
    <Pressable feedback="icon" aria-label={label} {...button}>
      <Icon path={path} size={size} tinted={tinted} />
    </Pressable>
  )
}
