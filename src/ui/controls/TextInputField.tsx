import { useId, useRef, useState } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { classes } from '../classes'
import { Icon } from '../pictures/Icon'
import { limitCharacters } from '../texts/characters'
import styles from './TextInputField.module.css'

interface Props {
  /** What screen readers call it. */
  label: string
  initialText?: string
  maxLength?: number
  /** Turns the field red and stands below it. */
  errorText?: string
  onChanged?: (text: string) => void
  onCleared?: () => void
  /** Called with the text when the field is left. */
  onEditingDone?: (text: string) => void
}

/** One outlined line of text. */
export function TextInputField({
  label,
  initialText = '',
  maxLength = 20,
  errorText,
  onChanged,
  onCleared,
  onEditingDone,
}: Props) {
  const errorId = useId()
  const clearLabel = useTexts().pickup.delete
  const input = useRef<HTMLInputElement>(null)
  const [text, setText] = useState(initialText)

  function change(typed: string) {
    setText(typed)
    onChanged?.(typed)
  }
  return (
    <div className={styles.field}>
      <div className={classes(styles.outline, errorText && styles.wrong)}>
        <input
          ref={input}
          className={styles.input}
          value={text}
          aria-label={label}
          aria-invalid={Boolean(errorText)}
          aria-describedby={errorText ? errorId : undefined}
          onChange={(event) => {
            // Japanese is typed in more letters than it ends up with.
            const composing = (event.nativeEvent as InputEvent).isComposing
            change(composing ? event.target.value : limitCharacters(event.target.value, maxLength))
          }}
          onCompositionEnd={(event) =>
            change(limitCharacters(event.currentTarget.value, maxLength))
          }
          enterKeyHint="done"
          onKeyDown={(event) => {
            // WebKit tells of the Enter that ends a Japanese conversion only after it, as key 229.
            const isTyping = event.nativeEvent.isComposing || event.keyCode === 229
            if (event.key === 'Enter' && !isTyping) event.currentTarget.blur()
          }}
          onBlur={() => onEditingDone?.(limitCharacters(text, maxLength))}
        />
        {text && (
          <button
            type="button"
            className={styles.clear}
            aria-label={clearLabel}
            // Keeps the focus in the field.
            onPointerDown={(event) => event.preventDefault()}
            onClick={() => {
              setText('')
              input.current?.focus()
              onCleared?.()
            }}
          >
            <Icon tinted path={imagePath('clear')} size={20} />
          </button>
        )}
      </div>
      {errorText && (
        <p id={errorId} className={styles.error} role="alert">
          {errorText}
        </p>
      )}
    </div>
  )
}
