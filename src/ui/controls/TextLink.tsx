import { classes } from '../classes'
import styles from './TextLink.module.css'
import { usePreventMultiTap } from './usePreventMultiTap'

interface Props {
  text: string
  onTap: () => unknown
  /** Its font, colour or weight, where they differ from the text around it. */
  className?: string
}

/** Underlined words that lead somewhere, by themselves or within a sentence, where they may wrap. */
export function TextLink({ text, onTap, className }: Props) {
  const guard = usePreventMultiTap()
  return (
    // A button could not wrap in the middle of a sentence.
    <span
      role="link"
      tabIndex={0}
      className={classes(styles.link, className)}
      onClick={(event) => {
        // The label of a field around it would take the tap for itself.
        event.preventDefault()
        guard(onTap)
      }}
      onKeyDown={(event) => {
        if (event.key === 'Enter') guard(onTap)
      }}
    >
      {text}
    </span>
  )
}
